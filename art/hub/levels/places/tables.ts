// Table tops across the card, with squares that grow smaller towards the back.
import { lit } from '../../../kit/colour.ts';
import { downward, layers, path, polygon, rect } from '../../../kit/svg.ts';
import type { View } from './place.ts';

/** Where table tops begin, as a share of the card's height. */
export const TABLE = 0.7;

/**
 * All lines that run away from us meet far behind the table. Returns the x at which such a line passes the
 * height `y`, if it reaches `x` at the card's foot.
 */
const receding = (width: number, height: number, x: number, y: number) =>
  width / 2 + (x - width / 2) * (0.72 + (0.42 * (y - height * TABLE)) / (height * (1 - TABLE)));

const rows = [0, 0.17, 0.39, 0.67, 1];
const columns = 14;

/** Path data of those squares of a table top for which `marked` is true. */
function squaresOn(
  width: number,
  height: number,
  marked: (column: number, row: number) => boolean | number,
): string {
  const down = (row: number) => height * (TABLE + (1 - TABLE) * rows[row]!);
  return rows
    .slice(1)
    .flatMap((_, row) =>
      Array.from({ length: columns }, (_, column) => {
        if (!marked(column, row)) return '';
        const [left, right] = [column, column + 1].map((edge) => (width * (edge - 2)) / (columns - 4));
        const corner = (x: number, y: number) => [receding(width, height, x, y), y] as const;
        return polygon([
          corner(left!, down(row)),
          corner(right!, down(row)),
          corner(right!, down(row + 1)),
          corner(left!, down(row + 1)),
        ]);
      }),
    )
    .join('');
}

const tableTop = (width: number, height: number, colour: string) =>
  layers(
    rect([0, height * TABLE, width, height], 0, downward(lit(colour, 0.05), lit(colour, -0.04))),
    rect([0, height * TABLE, width, 2], 0, { fill: '#fff', fillOpacity: 0.55 }),
  );

export const plainTop =
  (colour: string): View =>
  (width, height) =>
    tableTop(width, height, colour);

export const chequeredCloth =
  (colour: string): View =>
  (width, height) => {
    const pale = { fill: '#fff', fillOpacity: 0.42 };
    return layers(
      tableTop(width, height, colour),
      path(
        squaresOn(width, height, (column) => column % 2),
        pale,
      ),
      path(
        squaresOn(width, height, (_, row) => row % 2),
        pale,
      ),
    );
  };

export const chessTable: View = (width, height) =>
  layers(
    tableTop(width, height, '#f5dcae'),
    path(
      squaresOn(width, height, (column, row) => (column + row) % 2),
      '#b3764a',
    ),
  );
