// Wall sockets of four countries.
import { circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const hole = '#2a2d3a';

const faces = {
  britain: () =>
    layers(
      rect([-7, -34, 14, 26], 2, hole),
      [-38, 14].map((x) => rect([x, 14, 24, 12], 2, hole)),
    ),
  america: () =>
    layers(
      [-34, 34].map((y) =>
        layers(
          path(`M-26 ${y - 18}A32 32 0 0 1 26 ${y - 18}V${y + 18}A32 32 0 0 1 -26 ${y + 18}Z`, '#e3e8f0'),
          rect([-13, y - 16, 5, 17], 1, hole),
          rect([9, y - 15, 5, 14], 1, hole),
          path(`M-6 ${y + 17}V${y + 11}A6 6 0 0 1 6 ${y + 11}V${y + 17}Z`, hole),
        ),
      ),
    ),
  germany: () =>
    layers(
      circle(0, 0, 46, '#c6cfdd'),
      circle(0, 0, 41, downward('#aeb9cb', '#e9edf4')),
      [-18, 18].map((x) => circle(x, 0, 6, hole)),
      [-1, 1].map((side) => rect([-6, side * 37 - 6, 12, 12], 2, '#d9962a')),
    ),
  italy: () =>
    layers(
      rect([-17, -44, 34, 88], 15, '#d9e0ea'),
      [-26, 0, 26].map((y) => circle(0, y, 6, hole)),
    ),
};

export const socket = (country: keyof typeof faces): string =>
  glossy(
    layers(
      rect([-68, -70, 136, 140], 14, downward('#ffffff', '#d6dde8')),
      rect([-58, -60, 116, 120], 9, '#f4f6fa'),
      faces[country](),
    ),
  );
