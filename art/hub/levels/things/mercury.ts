// Something small about to drop into a dish of mercury.
import { gold } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, circle, downward, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const goldRing = layers(
  circle(45, 45, 33, { stroke: gold[2], strokeWidth: 15 }),
  circle(45, 45, 33, { stroke: gold[1], strokeWidth: 10 }),
  path('M17 32A31 31 0 0 1 45 14', { stroke: gold[0], strokeWidth: 5 }),
);

const dish = () =>
  layers(
    glossy(path('M-94 16H94C94 58 66 78 0 78C-66 78 -94 58 -94 16Z', downward('#f2fbff', '#b5dcf0'))),
    path(
      'M-82 40Q0 24 82 40C76 60 54 71 0 71C-54 71 -76 60 -82 40Z',
      downward('#eef1f6', [0.3, '#aab3c2'], '#6d778a'),
    ),
    path('M-66 41Q-10 31 44 36Q0 38 -66 41Z', '#fff'),
    path('M-64 50Q-54 60 -30 64', { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.8 }),
  );

export const overMercury = (name: string): string =>
  layers(dish(), at(-42, -80, name === 'gold ring' ? finished(goldRing, { size: 84 }) : thing(name, 84)));
