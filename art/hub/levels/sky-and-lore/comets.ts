// The Sun, and a comet whose tail may point anywhere.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { sun } from '../../../kit/scenery/sky.ts';
import { softPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, circle, layers, outward, path } from '../../../kit/svg.ts';
import { outerSpace } from './grounds.ts';

/** `turn`: where the tail points, in degrees clockwise from the right. The Sun stands at the lower left. */
export const comet: Draw<[turn: number]> = (w, h, turn) => {
  const [sx, sy, cx, cy] = [w * 0.1, h * 0.9, w * 0.52, h * 0.46];
  const size = h / 100;
  const tail = (length: number, half: number, colour: string, strength: number) =>
    path(
      softPath([
        [-6, 0],
        [0, -half * 0.55],
        [length * 0.5, -half * 0.9],
        [length, -half * 0.7],
        [length * 0.9, 0],
        [length, half * 0.7],
        [length * 0.5, half * 0.9],
        [0, half * 0.55],
      ]),
      across([0, colour, strength], [0.5, colour, strength * 0.65], [1, colour, 0]),
    );
  const body = layers(
    tail(74, 15, '#6fc4ff', 0.8),
    tail(56, 7, '#ffffff', 0.95),
    circle(0, 0, 17, outward({}, [0, '#ffffff'], [0.5, '#bfeaff', 0.9], [1, '#6fc4ff', 0])),
    circle(0, 0, 7.5, outward({ x: 0.4, y: 0.35 }, '#ffffff', '#c9e6f5')),
  );
  return layers(
    outerSpace(w, h),
    sun(sx, sy, h * 0.16, { colour: '#ffd83f', halo: '#ff9a1e', reach: h * 0.7, rays: 0.25 }),
    circle(sx, sy, h * 0.2, outward({}, '#fffbe0', '#ffe04a', '#ffb31e')),
    at(w * 0.12, h * 0.83, thingFace({ lid: '#ffe04a', change: { look: [0.9, -0.9], brows: 0.6 } }), {
      scale: h * 0.0032,
    }),
    at(cx, cy, body, { turn, scale: size }),
  );
};
