// A pair of scales with something in each pan.
import { flatThing } from '../../../kit/package-art.ts';
import { at, circle, downward, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

type Load = readonly [thing: string, size: number];
export type Weighing = readonly [light: Load, heavy: Load];

/** The pan with the second load hangs lower. */
export function balance([light, heavy]: Weighing): string {
  const [left, right]: [Point, Point] = [
    [-66, -62],
    [66, -34],
  ];
  const pan = ([x, y]: Point, [name, size]: Load) =>
    layers(
      path(`M${x} ${y}L${x - 34} ${y + 74}M${x} ${y}L${x + 34} ${y + 74}`, {
        stroke: '#7a5a2a',
        strokeWidth: 2.4,
      }),
      at(x - size / 2, y + 77 - size, flatThing(name, size)),
      path(
        `M${x - 42} ${y + 73}H${x + 42}Q${x + 34} ${y + 90} ${x} ${y + 90}T${x - 42} ${y + 73}Z`,
        downward('#ffe27a', '#d98212'),
      ),
    );
  return toy(
    layers(
      rect([-6, -52, 12, 120], 4, downward('#ffd23b', '#c9780f')),
      rect([-38, 62, 76, 13], 6, downward('#ffd23b', '#c9780f')),
      path(`M${left}L${right}`, { stroke: '#e39a1c', strokeWidth: 9 }),
      circle(0, -48, 9, '#ff5247'),
      pan(left, light),
      pan(right, heavy),
    ),
    { outline: 2 },
  );
}
