// How a puzzle is written: one file, named for its joke, and one line in `all.ts`.
//
//   /** The patch hangs on the board, as a word. */
//   export const tyre: Puzzle = (level) => {
//     level.put('lvl3Wheel', 130, 250);
//     const hole = level.tap(level.put('lvl3Hole', 284, 288), () => level.wrongAnswer());
//     const word = questionWord(level, { onto: hole, onArrival: () => level.later(1000, () => level.rightAnswer()) });
//     return { completeLevel: () => word.fly(290, 302, () => level.rightAnswer()) };
//   };
//
// The board with its question stands already. The function builds the scene, lowest thing first, and lets fingers,
// shakes and time do their work; `level.ts` tells all it can do, `pieces/` what several puzzles share. Sooner or later
// it calls `rightAnswer`, once, and `wrongAnswer` as often as the player errs. What it gives back lets the game end it:
// `completeLevel` plays the player's moves and then answers, `showSolution` shows the scene as it then is; the words
// change by themselves. Its pictures are the sheet `level<number>`, its texts the keys `lvl<number>…`.
import type Phaser from 'phaser';
import type { Level } from './level.ts';

export type Puzzle = (level: Level) => Solution;

export interface Solution {
  /** The player has paid for the skip, or has no phone in his hand: the puzzle solves itself. */
  completeLevel(): void;
  /** After the applause: the scene shows its answer, while a tap is awaited that ends the level. */
  showSolution?(): void;
  /** What the farmer adds to the solution that he sells. */
  readonly secret?: string;
  /** The player has tapped his coins in the top bar. */
  checkOrder?(coins: number, counter: Phaser.GameObjects.Text): void;
  /** The player has tapped the scarecrow who sells hearts. */
  showScare?(): void;
  /** The farmer has explained the pump, or the ketchup. */
  justPump?(): void;
  justKetchup?(): void;
}
