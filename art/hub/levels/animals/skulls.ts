// Skulls that somebody digs out of the sand.
import { chance } from '../../../kit/random.ts';
import { downs } from '../../../kit/scenery/land.ts';
import { circle, downward, ellipse, layers, mirrored, path, rect } from '../../../kit/svg.ts';
import { cardPart, wholeCard } from './specimen.ts';

const bone = () => downward('#fff8e8', '#e0c9a0');
const hollow = () => downward('#2f2028', '#6b4a44');
const both = (half: string) => half + mirrored(250, half);

const skulls = {
  /** The large hole in its forehead is where the trunk begins. */
  elephant: () =>
    layers(
      cardPart(
        both(
          path('M140 120C150 140 166 158 190 160C176 146 168 130 164 112Z', downward('#fffdf4', '#eadbb8')),
        ),
        path(
          'M125 8C164 4 196 26 194 62C192 84 176 92 172 108C168 128 150 138 125 138C100 138 82 128 78 108C74 92 58 84 56 62C54 26 86 4 125 8Z',
          bone(),
        ),
      ),
      path(
        'M98 66C98 50 110 44 125 44C140 44 152 50 152 66C152 82 138 88 125 88C112 88 98 82 98 66Z',
        hollow(),
      ),
      both(path('M176 84C182 82 186 76 187 70C180 72 174 78 172 84Z', hollow())),
      path('M125 92V132M108 98Q104 114 106 128M142 98Q146 114 144 128', {
        stroke: '#b9986c',
        strokeWidth: 3,
      }),
    ),
  horse: () =>
    layers(
      cardPart(
        path(
          'M125 10C150 10 168 22 166 46C164 66 156 84 152 110C150 138 144 158 125 158C106 158 100 138 98 110C94 84 86 66 84 46C82 22 100 10 125 10Z',
          bone(),
        ),
      ),
      both(ellipse(154, 48, 9, 12, hollow(), 10)),
      path('M125 104C134 108 136 128 132 142L125 134L118 142C114 128 116 108 125 104Z', hollow()),
      path('M125 22V96', { stroke: '#c9a878', strokeWidth: 2.6 }),
    ),
  bull: () =>
    layers(
      cardPart(
        both(
          path(
            'M150 44C176 48 200 40 204 12C220 36 208 70 172 72C160 72 152 66 148 60Z',
            downward('#fff3da', '#b99a78'),
          ),
        ),
        path(
          'M125 28C150 28 166 36 164 56C160 74 150 90 146 112C144 138 138 158 125 158C112 158 106 138 104 112C100 90 90 74 86 56C84 36 100 28 125 28Z',
          bone(),
        ),
      ),
      both(ellipse(149, 70, 8, 10, hollow(), 16)),
      path('M125 108C134 112 135 130 131 142L125 134L119 142C115 130 116 112 125 108Z', hollow()),
    ),
  ram: () =>
    layers(
      cardPart(
        both(
          path(
            'M146 34C176 4 222 20 222 62C222 96 190 108 176 90C170 78 182 66 194 72C204 62 192 42 172 52C162 58 156 60 150 58Z',
            downward('#c99a66', '#8f6238'),
          ),
        ),
        path(
          'M125 20C146 20 158 34 156 54C156 74 148 90 144 112C142 138 136 154 125 154C114 154 108 138 106 112C102 90 94 74 94 54C92 34 104 20 125 20Z',
          bone(),
        ),
      ),
      both(ellipse(146, 66, 9, 10, hollow(), 10)),
      path('M125 112C132 114 132 130 129 140L125 134L121 140C118 130 118 114 125 112Z', hollow()),
    ),
};

export const skullInTheSand = wholeCard((whose: keyof typeof skulls) => {
  const random = chance(2);
  const grains = Array.from({ length: 50 }, () =>
    circle(
      random() * 250,
      random.between(128, 176),
      random.between(0.8, 2),
      random.pick(['#d9a55e', '#fff3cf', '#b9803e']),
    ),
  );
  return layers(
    rect([0, 0, 250, 176], 0, downward('#8fd0e8', '#e8f4d8')),
    downs(250, 96, 180, 8, ['#f2c77e', '#d99a4c'], { seed: 5, hills: 3 }),
    skulls[whose](),
    downs(250, 152, 180, 4, ['#f7d08a', '#dda055'], { seed: 7, hills: 4 }),
    grains,
  );
});
