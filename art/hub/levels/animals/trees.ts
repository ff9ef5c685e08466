// Whole trees on a plain.
import { animal } from '../../../kit/animals/herd.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { acacia, foliage, palm, tree } from '../../../kit/scenery/plants.ts';
import { moon, sky, stars } from '../../../kit/scenery/sky.ts';
import { at, layers, path } from '../../../kit/svg.ts';
import { cardPart, wholeCard } from './specimen.ts';

const trees = {
  baobab: () => {
    const boughs =
      'M92 74C84 58 66 50 42 46M98 68C92 48 82 34 68 28M112 66C112 46 112 32 108 20M138 66C138 46 140 32 146 20M152 68C158 48 168 36 184 28M158 74C168 60 186 54 208 50';
    const trunk =
      'M84 168C94 144 86 110 88 84C90 66 100 62 125 62C150 62 160 66 162 84C164 110 156 144 166 168Z';
    return layers(
      cardPart(path(boughs, { stroke: '#b58562', strokeWidth: 13 }), path(trunk, '#b58562')),
      path('M106 84C102 116 106 140 100 162M126 80C128 116 124 140 126 164M146 84C146 116 144 140 152 162', {
        stroke: '#7d5440',
        strokeWidth: 3.4,
        strokeOpacity: 0.5,
      }),
      [
        [38, 42],
        [66, 22],
        [108, 13],
        [146, 13],
        [186, 22],
        [212, 44],
      ].map(([x, y], i) => foliage(x!, y!, 25, 13, '#5fae46', i + 2)),
    );
  },
  jacaranda: () => tree(125, 168, 160, '#9a6fe0', { seed: 7 }),
  acacia: () => acacia(112, 168, 196),
  palm: () => palm(112, 168, 132, { lean: 0.12 }),
};

export const onThePlain = wholeCard((name: keyof typeof trees) =>
  layers(
    sky(250, 156, '#1c2468', [0.6, '#5a5ac0'], '#e0a0b8'),
    stars([0, 0, 250, 90], 40, 3),
    moon(226, 26, 13),
    downs(250, 132, 160, 5, ['#7a6aa8', '#54487e'], { seed: 4, hills: 3 }),
    at(21, 10, contactShadow(125, 166, 110, 0.35) + trees[name](), { scale: 0.83 }),
    at(28, 74, animal('bat', 'glad', { look: [0.9, 0.1] }), { scale: 0.3 }),
  ),
);
