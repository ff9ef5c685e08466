// Six squares of card in one piece: some fold into a cube.
import { colours, tone } from '../../../kit/colour.ts';
import { at, layers, type Point, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const side = 40;

export function net(squares: readonly Point[]): string {
  const reach = (axis: 0 | 1) => (Math.max(...squares.map((square) => square[axis])) + 1) * side;
  const has = (x: number, y: number) => squares.some((square) => square[0] === x && square[1] === y);
  const folds = squares.map(([x, y]) =>
    [
      has(x + 1, y) && `M${(x + 1) * side} ${y * side}v${side}`,
      has(x, y + 1) && `M${x * side} ${(y + 1) * side}h${side}`,
    ]
      .filter(Boolean)
      .join(''),
  );
  return at(
    -reach(0) / 2,
    -reach(1) / 2,
    layers(
      toy(
        layers(
          squares.map(([x, y]) => rect([x * side, y * side, side + 0.5, side + 0.5], 0, colours.yellow)),
        ),
        {
          box: [0, 0, reach(0), reach(1)],
        },
      ),
      path(folds.join(''), { stroke: tone(colours.yellow, -0.25), strokeWidth: 2.4, strokeDasharray: '5 5' }),
    ),
  );
}
