// A billiard table and a ball on its way to the cushion.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { at, circle, downward, layers, outward, type Point, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export interface Shot {
  ball: string;
  from: Point;
  /** Where the ball meets the cushion. */
  to: Point;
}

const [halfWidth, halfHeight] = [100, 56];

export function shot({ ball, from, to }: Shot): string {
  const pockets = [-1, 0, 1].flatMap((x) =>
    [-1, 1].map((y) => circle(x * halfWidth, y * halfHeight, 11, '#1d1633')),
  );
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const way = Math.hypot(dx, dy);
  const [ux, uy] = [dx / way, dy / way];
  const start: Point = [from[0] + ux * 18, from[1] + uy * 18];
  const tip: Point = [to[0] - ux * 5, to[1] - uy * 5];
  const barb = (side: number) =>
    `M${tip}L${tip[0] - ux * 11 + side * uy * 7} ${tip[1] - uy * 11 - side * ux * 7}`;
  return layers(
    toy(
      rect(
        [-halfWidth - 16, -halfHeight - 16, halfWidth * 2 + 32, halfHeight * 2 + 32],
        16,
        downward('#b8703a', '#8a4a24'),
      ),
    ),
    rect([-halfWidth, -halfHeight, halfWidth * 2, halfHeight * 2], 0, downward('#36b072', '#27935c')),
    pockets,
    path(`M${start}L${tip}${barb(1)}${barb(-1)}`, { stroke: '#fff', strokeWidth: 4 }),
    toy(circle(...from, 18, outward({ x: 0.35, y: 0.3 }, '#fff', [0.3, ball], ball)), { outline: 1.8 }),
    at(
      from[0],
      from[1] + 1,
      thingFace({ lid: ball, mood: 'glad', change: { look: [ux, uy] }, brow: false, line: 4.8 }),
      {
        scale: 0.33,
      },
    ),
  );
}
