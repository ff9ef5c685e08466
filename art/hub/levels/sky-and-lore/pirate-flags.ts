// A skull and bones on cloth of any colour.
import { tone } from '../../../kit/colour.ts';
import { flatThing } from '../../../kit/package-art.ts';
import { across, at, circle, clipped, layers, path, rect } from '../../../kit/svg.ts';
import { openSea } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const CLOTH = 'M0 6C22 -6 40 16 64 8C84 2 98 6 116 2V72C98 78 84 74 64 80C40 88 22 66 0 78Z';

export const pirateFlag = before<string>(
  openSea,
  (size, colour) => {
    const folds = across(
      [0, '#fff', 0.22],
      [0.25, '#1a0a26', 0.2],
      [0.5, '#fff', 0.18],
      [0.78, '#1a0a26', 0.2],
      [1, '#fff', 0.12],
    );
    return modelled(
      size,
      layers(
        rect([-9, -8, 9, 114], 4, across('#e0a768', '#8f5228')),
        circle(-4.5, -10, 7, '#ffc83a'),
        path(CLOTH, { fill: colour, stroke: tone(colour, -0.1), strokeWidth: 1 }),
        clipped(path(CLOTH, '#000'), at(28, 10, flatThing('skull-and-crossbones', 62))),
        path(CLOTH, folds),
      ),
      { canvas: [-16, -18, 136, 126] },
    );
  },
  { size: 0.78, foot: 1.04, middle: 0.47 },
);
