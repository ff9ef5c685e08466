// A fruit in all the places where it might grow, from the ground to the top of a tree.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { thing } from '../../../kit/package-art.ts';
import { bush, tree } from '../../../kit/scenery/plants.ts';
import { cloud } from '../../../kit/scenery/sky.ts';
import { at, downward, ellipse, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { cutGround } from './soil.ts';
import { cardPart, wholeCard } from './specimen.ts';

const GROUND = 108;
const fruits = (name: string, size: number, places: readonly Point[]) =>
  places.map(([x, y]) =>
    layers(
      at(x - size / 2, y - size / 2, thing(name, size)),
      at(x, y + size * 0.12, thingFace({ lid: '#f2a83a', blush: false, line: 4.6 }), {
        scale: size * 0.0066,
      }),
    ),
  );

const herb = () =>
  cardPart(
    path(
      'M125 108C112 92 96 84 84 84M125 108C138 92 154 84 166 84M125 108V70M125 104C116 86 106 72 98 62M125 104C134 86 144 72 152 62',
      {
        stroke: '#4c9a32',
        strokeWidth: 4,
      },
    ),
    [
      [82, 84, -20],
      [98, 60, 30],
      [125, 62, 90],
      [152, 60, 150],
      [168, 84, 200],
      [108, 82, 20],
      [142, 82, 160],
    ].map(([x, y, turn]) => ellipse(x!, y!, 14, 9, downward('#8fd650', '#4fae38'), turn)),
  );

const ways = {
  underground: (name: string) =>
    layers(
      herb(),
      path(
        'M125 108Q118 124 96 130M125 108Q124 130 125 146M125 108Q134 124 156 130M125 108Q108 118 70 122M125 108Q146 118 182 122',
        {
          stroke: '#e8c79a',
          strokeWidth: 3,
        },
      ),
      fruits(name, 36, [
        [68, 130],
        [98, 146],
        [152, 146],
        [184, 130],
        [125, 156],
      ]),
    ),
  tree: (name: string) =>
    layers(
      tree(125, 112, 118, '#58b548', { seed: 4 }),
      fruits(name, 32, [
        [98, 46],
        [128, 26],
        [152, 50],
        [122, 60],
      ]),
    ),
  bush: (name: string) =>
    layers(
      bush(125, 114, 150, '#4fae3c', { height: 0.58, seed: 6 }),
      fruits(name, 32, [
        [84, 84],
        [114, 62],
        [146, 74],
        [168, 94],
        [116, 96],
      ]),
    ),
  vine: (name: string) =>
    layers(
      cardPart(rect([121, 8, 8, 108], 3, downward('#c98b55', '#94603a'))),
      path('M125 110C96 98 150 84 126 70C100 56 150 46 126 32C112 24 132 14 138 8', {
        stroke: '#4c9a32',
        strokeWidth: 5,
      }),
      cardPart(
        [
          [100, 96],
          [150, 84],
          [102, 62],
          [150, 46],
          [108, 24],
          [146, 12],
        ].map(([x, y], i) => ellipse(x!, y!, 13, 8, downward('#8fd650', '#4fae38'), i % 2 ? -24 : 24)),
      ),
      fruits(name, 32, [
        [78, 84],
        [174, 66],
        [80, 42],
        [174, 28],
      ]),
    ),
  /** A tuft of long leaves, and one fruit on the stalk in the middle. */
  rosette: (name: string) => {
    const blade = (turn: number, length: number) =>
      at(
        125,
        112,
        path(
          `M-7 0C-9 ${-length * 0.5} -3 ${-length * 0.85} 0 ${-length}C3 ${-length * 0.85} 9 ${-length * 0.5} 7 0Z`,
          downward('#7cc860', '#3f9450'),
        ),
        { turn },
      );
    const spread = [-78, 78, -62, 62, -46, 46];
    return layers(
      cardPart(spread.map((turn) => blade(turn, 82))),
      cardPart(path('M121 112V84H129V112Z', '#4fae38')),
      fruits(name, 74, [[126, 50]]),
      cardPart([-30, 30, -14, 14].map((turn) => blade(turn, 46))),
    );
  },
};

interface Growth {
  fruit: string;
  way: keyof typeof ways;
}

export const whereItGrows = wholeCard(({ fruit, way }: Growth) =>
  layers(cutGround(GROUND), cloud(6, 10, 62, 2), cloud(186, 18, 58, 5), ways[way](fruit)),
);
