// Which puzzle is played at which level: level 0 is the lesson, 1 to 40 are the pins of the maps.

export type PuzzleId = number;

/** The level at which the player rates the game, and its puzzle. It has no pin on any map. */
export const RATING = 777;

/** Each order begins with the lesson, and has no puzzle twice. */
const ORDERS: readonly (readonly PuzzleId[])[] = [
  Array.from({ length: 41 }, (_, id) => id),
  [
    ...[0, 31, 26, 4, 14, 39, 2, 10, 12, 34, 7, 11, 18, 1, 23, 15, 3, 33, 6, 35, 20],
    ...[8, 40, 24, 27, 28, 25, 38, 5, 22, 9, 19, 17, 36, 32, 21, 13, 29, 16, 30, 37],
  ],
  // The usual order: new puzzles come in here. The others stay as they are.
  [
    ...[0, 31, 26, 14, 39, 2, 12, 34, 7, 11, 18, 1, 23, 3, 33, 6, 35, 20, 8, 40, 24],
    ...[28, 38, 5, 22, 9, 17, 36, 13, 29, 30, 37, 4, 10, 16, 19, 15, 21, 25, 27, 32],
  ],
  [
    ...[0, 5, 8, 11, 35, 40, 1, 14, 31, 7, 20, 4, 2, 39, 34, 15, 12, 23, 26, 10, 33],
    ...[22, 18, 19, 6, 21, 27, 13, 3, 16, 32, 28, 9, 36, 38, 30, 17, 29, 25, 37, 24],
  ],
  [
    ...[0, 33, 39, 30, 5, 4, 9, 40, 13, 6, 38, 1, 25, 17, 32, 21, 29, 37, 34, 10, 18],
    ...[15, 31, 28, 19, 3, 22, 36, 12, 16, 27, 2, 35, 11, 7, 8, 23, 26, 14, 24, 20],
  ],
  [
    ...[0, 3, 12, 38, 23, 14, 28, 5, 4, 2, 32, 7, 18, 22, 29, 20, 31, 13, 39, 19, 11],
    ...[37, 6, 8, 25, 21, 34, 24, 16, 36, 10, 9, 30, 15, 26, 35, 17, 33, 1, 27, 40],
  ],
  [
    ...[0, 21, 18, 16, 28, 15, 24, 27, 29, 7, 6, 4, 19, 32, 5, 12, 34, 10, 11, 20, 37],
    ...[36, 14, 9, 31, 33, 25, 2, 26, 8, 39, 30, 35, 3, 13, 17, 23, 38, 22, 1, 40],
  ],
];

const USUAL_ORDER = 2;

/** The order with this number, 0 to 6. Any other number gives the usual one. */
export const levelOrder = (stackIndex: number): readonly PuzzleId[] =>
  ORDERS[stackIndex] ?? ORDERS[USUAL_ORDER]!;
