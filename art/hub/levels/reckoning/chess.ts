// Chessmen, alone and on a corner of the board.
import { singleEye } from '../../../kit/animals/face.ts';
import { thingFace } from '../../../kit/animals/on-things.ts';
import { posed } from '../../../kit/animals/pose.ts';
import { lit } from '../../../kit/colour.ts';
import { clayThing } from '../../../kit/package-art.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export type Chessman = 'king' | 'queen' | 'rook' | 'bishop' | 'knight' | 'pawn';
const ivory = '#f6e3bd';

/** Where the chessmen's faces sit and how large they are; a knight is seen from the side. */
const faces: Partial<Record<Chessman, readonly [x: number, y: number, scale: number]>> = {
  queen: [0, 20, 0.9],
  rook: [0, 4, 0.9],
  bishop: [0, -14, 0.64],
};

const facing = { lid: ivory, iris: '#8a5a2c', brow: '#a5835a' };

/** The package's bishop has a zigzag for a foot. */
function bishop(): string {
  const turned = downward(lit(ivory, 0.03), ivory, lit(ivory, -0.12));
  return toy(
    layers(
      path(
        'M-46 70V54Q-46 47 -38 45C-18 40 -15 30 -14 16H14C15 30 18 40 38 45Q46 47 46 54V70Q46 74 40 74H-40Q-46 74 -46 70Z',
        turned,
      ),
      path('M-46 57H46', { stroke: '#c9a77c', strokeWidth: 3 }),
      rect([-34, 9, 68, 13], 6, turned),
      circle(0, -60, 9, turned),
      path('M0 -56C36 -40 48 -8 26 11H-26C-48 -8 -36 -40 0 -56Z', turned),
      path('M9 -50L19 -36', { stroke: '#a5835a', strokeWidth: 5 }),
    ),
  );
}

export const chessman = (name: Chessman): string => {
  const [x, y, scale] = faces[name] ?? [17, -21, 0.74];
  const face = faces[name]
    ? thingFace({ ...facing, mood: 'glad', change: { look: [0, -0.4] } })
    : singleEye(facing, posed('glad'));
  return layers(
    name === 'bishop' ? bishop() : at(-72, -74, clayThing(`chess-${name}`, 144, ivory)),
    at(x, y, face, { scale }),
  );
};

/** The men on the last four files: the other files are empty. x and y count from the upper left square. */
export type Position = readonly (readonly [side: 'white' | 'black', name: Chessman, x: number, y: number])[];

const square = 37;

/** The black king, large and worried, who looks at the board. */
const blackKing = () =>
  layers(
    clayThing('chess-king', 104, '#5a5278', { outline: 2.4 }),
    at(
      52,
      62,
      thingFace({
        lid: '#5a5278',
        mood: 'scared',
        iris: '#ffc61f',
        brow: '#d8d0f0',
        x: 19,
        change: { look: [1, 0] },
        line: 4.6,
      }),
      { scale: 0.5 },
    ),
  );

/** The upper right corner of the board, and the black king beside it. */
export function position(pieces: Position): string {
  const squares = Array.from({ length: 20 }, (_, i) => {
    const [x, y] = [i % 4, Math.floor(i / 4)];
    return rect([x * square, y * square, square, square], 0, (x + y) % 2 ? '#b3764a' : '#f5dcae');
  });
  const men = pieces.map(([side, name, x, y]) =>
    at(
      x * square + 2,
      y * square + 1,
      clayThing(`chess-${name}`, square - 3, side === 'white' ? '#fff6e6' : '#4a4360', { outline: 1.6 }),
    ),
  );
  const frame = path(`M-4 200V-4H${4 * square + 4}V200`, { stroke: '#6e3f26', strokeWidth: 9 });
  return layers(at(-32, -70, layers(squares, frame, men)), at(-131, -44, blackKing()));
}
