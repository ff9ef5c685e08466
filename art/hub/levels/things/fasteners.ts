// Two edges of cloth and what holds them together.
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const steps = (count: number, draw: (y: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(((i + 0.5) / count) * 190 - 95, i));

/** Each fastener runs along the y axis, from -95 to 95. */
const fasteners = {
  hooks: () =>
    layers(
      rect([-34, -95, 34, 190], 0, '#2c2f3a'),
      rect([0, -95, 34, 190], 0, '#4b5163'),
      steps(19, (y) =>
        layers(
          [-27, -18, -9].map((x) =>
            path(d`M${x} ${y + 3}V${y - 2}q3 -4 5 1`, { stroke: '#c9d2e0', strokeWidth: 1.8 }),
          ),
        ),
      ),
      steps(15, (y, i) =>
        layers(
          [8, 17, 26].map((x) => circle(x + (i % 2) * 3, y, 4, { stroke: '#a9b4c8', strokeWidth: 1.6 })),
        ),
      ),
    ),
  zip: () =>
    layers(
      rect([-20, -95, 40, 190], 0, '#2c2f3a'),
      steps(17, (y, i) => rect([i % 2 ? -12 : -2, y - 4, 14, 8], 2, '#e8b84a')),
      at(
        0,
        -10,
        layers(
          path('M-13 -16H13L9 14H-9Z', downward('#fff0a0', '#d9962a')),
          rect([-6, 8, 12, 40], 5, downward('#fff0a0', '#d9962a')),
        ),
      ),
    ),
  buttons: () =>
    layers(
      path('M16 -95V95', { stroke: '#1f6a5a', strokeWidth: 3 }),
      steps(3, (y) =>
        layers(
          circle(0, y, 19, downward('#fffaf0', '#e0cda8')),
          [-1, 1].flatMap((side) => [-1, 1].map((up) => circle(side * 5, y + up * 5, 2.6, '#5a3a2a'))),
        ),
      ),
    ),
  laces: () =>
    layers(
      rect([-14, -95, 28, 190], 0, '#1f5a4a'),
      steps(4, (y) =>
        path(d`M-26 ${y - 18}L26 ${y + 18}M26 ${y - 18}L-26 ${y + 18}`, {
          stroke: '#fff6e2',
          strokeWidth: 7,
        }),
      ),
      steps(4, (y) =>
        layers(
          [-26, 26].map((x) => circle(x, y - 20, 6, { fill: '#2c2f3a', stroke: '#e8b84a', strokeWidth: 3 })),
        ),
      ),
    ),
};

export const fastened: Draw<[name: keyof typeof fasteners]> = (width, height, name) =>
  layers(
    rect([0, 0, width, height], 0, downward('#3fb89a', '#2c9a80')),
    Array.from({ length: 32 }, (_, i) =>
      path(`M${i * 8} 0V${height}`, { stroke: '#1f6a5a', strokeWidth: 1.5, strokeOpacity: 0.25 }),
    ),
    [-52, 52].map((x) =>
      path(`M${width / 2 + x} 0V${height}`, { stroke: '#fff0c4', strokeWidth: 2.4, strokeDasharray: '7 5' }),
    ),
    at(width / 2, height / 2, glossy(layers(fasteners[name]()), { box: [-60, -95, 120, 190], outline: 1.8 })),
  );
