// A red and a green lamp meet on a dark stage; what colour do they make together?
import type { Draw } from '../../../kit/sheet.ts';
import { between, circle, clipped, d, layers, outward, path, polygon, rect } from '../../../kit/svg.ts';

export const spotlights: Draw<[both: string]> = (w, h, both) => {
  const [y, r] = [h * 0.6, h * 0.33];
  const [left, right] = [w * 0.5 - r * 0.58, w * 0.5 + r * 0.58];
  const beam = (from: number, x: number, colour: string) =>
    path(
      polygon([
        [from - h * 0.05, -4],
        [from + h * 0.05, -4],
        [x + r * 0.96, y - r * 0.2],
        [x - r * 0.96, y - r * 0.2],
      ]),
      between([0, 0], [0, y], [0, colour, 0.75], [1, colour, 0.1]),
    );
  const pool = (x: number, colour: string) => circle(x, y, r, colour);
  return layers(
    rect([0, 0, w, h], 0, outward({ radius: 0.8 }, '#3a2d66', '#150f30')),
    path(d`M0 ${h * 0.9}H${w}`, { stroke: '#4a3b7c', strokeWidth: 2 }),
    beam(w * 0.12, left, '#ff3a3a') + beam(w * 0.88, right, '#2ee04a'),
    pool(left, '#ff2f2f') + pool(right, '#1fd63c'),
    clipped(pool(left, '#000'), pool(right, both)),
  );
};
