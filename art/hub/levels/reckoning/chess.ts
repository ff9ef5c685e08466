// Chessmen, alone and on a corner of the board.
import { clayThing } from '../../../kit/package-art.ts';
import { at, layers, path, rect } from '../../../kit/svg.ts';

export type Chessman = 'king' | 'queen' | 'rook' | 'bishop' | 'knight' | 'pawn';
const ivory = '#f6e3bd';

export const chessman = (name: Chessman): string => at(-72, -74, clayThing(`chess-${name}`, 144, ivory));

/** Squares count from the upper left one of the last four files: the rest of the board is empty. */
export type Position = readonly (readonly [side: 'white' | 'black', name: Chessman, x: number, y: number])[];

const square = 37;

/** The upper right corner of the board fills the card. */
export function position(pieces: Position): string {
  const squares = Array.from({ length: 35 }, (_, i) => {
    const [x, y] = [(i % 7) - 3, Math.floor(i / 7)];
    return rect([x * square, y * square, square, square], 0, (x + y) % 2 ? '#b3764a' : '#f5dcae');
  });
  const men = pieces.map(([side, name, x, y]) =>
    at(
      x * square + 2,
      y * square + 1,
      clayThing(`chess-${name}`, square - 3, side === 'white' ? '#fff6e6' : '#4a4360', { outline: 1.6 }),
    ),
  );
  const frame = path(`M-120 -4H${4 * square + 4}V200`, { stroke: '#6e3f26', strokeWidth: 9 });
  return at(-32, -74, layers(squares, frame, men));
}
