// A bar of metal about to drop into a dish of mercury.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { tone } from '../../../kit/colour.ts';
import { across, at, downward, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const metals = { gold: '#ffc22a', silver: '#dfe6f0', copper: '#d8743f', lead: '#7d8496' };

const bar = (colour: string) =>
  glossy(
    layers(
      path('M-34 -16H34L43 0H-43Z', across(tone(colour, 0.14), tone(colour, 0.04))),
      path('M-43 0H43L55 38H-55Z', downward(colour, tone(colour, -0.12))),
    ),
  );

/** The face of a bar, which doesn't like the look of the mercury. */
const worried = (colour: string) =>
  thingFace({
    lid: colour,
    mood: 'scared',
    change: { look: [0, 1], pupils: 0.8 },
    brow: '#5a3a5e',
    line: 4.6,
    lips: 15,
  });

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

export const overMercury = (metal: keyof typeof metals): string =>
  layers(dish(), at(0, -50, bar(metals[metal])), at(0, -32, worried(metals[metal]), { scale: 0.55 }));
