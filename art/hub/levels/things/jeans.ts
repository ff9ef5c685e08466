// The pocket of a pair of jeans, and what looks out of its small one.
import { gold } from '../../../kit/colour.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, define, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

/** Things that stick out of the small pocket above y = 0, some 40 wide. */
const contents = {
  watch: () =>
    layers(
      path('M2 -66C14 -84 40 -78 62 -92', { stroke: gold[2], strokeWidth: 5, strokeDasharray: '1 8' }),
      circle(0, -58, 8, { stroke: gold[2], strokeWidth: 5 }),
      circle(0, -20, 32, downward(gold[0], gold[2])),
      circle(0, -20, 25, '#fffaf0'),
      path('M0 -42V-37M-22 -20H-17M22 -20H17', { stroke: '#3b2148', strokeWidth: 3 }),
      path('M0 -20V-34M0 -20L11 -26', { stroke: '#3b2148', strokeWidth: 4 }),
    ),
  coins: () =>
    [
      [-14, -12, -12],
      [16, -10, 14],
      [0, -26, 2],
    ].map(([x = 0, y = 0, turn = 0]) =>
      at(
        x,
        y,
        layers(
          circle(0, 0, 21, downward(gold[0], gold[2])),
          circle(0, 0, 15, { stroke: '#b8741a', strokeWidth: 2.5 }),
          path('M0 -8V8', { stroke: '#b8741a', strokeWidth: 4 }),
        ),
        { turn },
      ),
    ),
  key: () =>
    layers(
      path('M-5 -30H5V20H-5Z', downward('#e8edf5', '#98a3b8')),
      circle(0, -44, 17, { stroke: '#a9b4c8', strokeWidth: 10 }),
      path('M-12 -55A17 17 0 0 1 8 -59', { stroke: '#fff', strokeWidth: 3 }),
    ),
  matches: () =>
    layers(
      [-18, -6, 6, 18].map((x, i) =>
        layers(
          rect([x - 3, -46 - (i % 2) * 8, 6, 50], 1, '#f0cf98'),
          circle(x, -47 - (i % 2) * 8, 6, '#e8402f'),
        ),
      ),
      rect([-29, -24, 58, 50], 3, downward('#ffd23f', '#e89a1f')),
    ),
};

/** Slanting threads, dark and pale. */
const denim = () =>
  define(
    'pattern',
    'width="8" height="8" patternUnits="userSpaceOnUse" patternTransform="rotate(32)"',
    layers(rect([0, 0, 8, 8], 0, '#3a6cae'), rect([0, 0, 8, 3], 0, '#4274b6')),
  );

const seam = (line: string) => path(line, { stroke: '#f2a63c', strokeWidth: 2.6, strokeDasharray: '7 4' });
const rivet = (x: number, y: number) =>
  layers(circle(x, y, 5.5, '#a8622a'), circle(x - 1, y - 1, 3, '#f0b878'));

export const inPocket: Draw<[what: keyof typeof contents]> = (width, height, what) => {
  const cloth = denim();
  const pocket = 'M-46 10H46V62Q46 70 38 72L0 82L-38 72Q-46 70 -46 62Z';
  return layers(
    rect([0, 0, width, height], 0, cloth),
    rect([0, 0, width, 24], 0, { fill: '#1f3f78', fillOpacity: 0.45 }),
    seam(`M0 28H${width}M0 6H${width}`),
    path(`M0 ${height}V60C70 66 190 66 ${width} 44`, {
      stroke: '#1f3f78',
      strokeWidth: 3,
      strokeOpacity: 0.25,
    }),
    at(
      width / 2,
      height / 2 + 4,
      layers(
        glossy(layers(contents[what]())),
        glossy(path(pocket, cloth), { outline: 1.6, light: 0.25 }),
        seam('M-40 17H40'),
        seam('M-40 17V60L-36 67L0 76L36 67L40 60V17'),
        rivet(-40, 15),
        rivet(40, 15),
      ),
    ),
  );
};
