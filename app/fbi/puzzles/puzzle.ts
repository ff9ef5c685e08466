// A puzzle is a function that puts a scene on the board and judges what the player does with it:
//
//   // A tyre has a hole. The player drags the word PATCH from the question onto the hole.
//   export const tyre: Puzzle = (level) => {
//     level.put('lvl3Wheel', 130, 250);
//     const hole = level.tap(level.put('lvl3Hole', 284, 288), () => level.wrongAnswer());
//     const word = questionWord(level, { onto: hole, onArrival: () => level.rightAnswer() });
//     return { completeLevel: () => word.fly(290, 302, () => level.rightAnswer()) };
//   };
//
// The board already shows the question. Put the lowest thing on it first: later things lie on top. Call
// `wrongAnswer` at each mistake, and `rightAnswer` once: the board then tells the solution by itself.
// `level.ts` has everything else that a puzzle can do, and `pieces/` what several puzzles share.
//
// To add a puzzle:
//
//   1. Write its function in a file of its own here, and add it to the end of the list in `all.ts`. Its place
//      in that list is its number.
//   2. Draw its pictures in `art/fbi/puzzles/`, and list them in the `all.ts` there, at the same place.
//   3. Add its question, solution and tips to the tables of all seven languages in `texts/`. English may stand
//      in until somebody translates them. The first lines of `en.ts` tell how.
//   4. Put its number into the usual order in `rules/level-order.ts`, in place of the puzzle whose level it takes.
//      If the player has to shake, turn or touch the phone with two fingers, list it in `rules/tips.ts`, too;
//      if it has sounds of its own, in `assets.ts`; if things lie below its board, in `states/level/Tips.ts`.
//   5. Add a wrong and a right way to play it to `test/fbi-puzzles.ts`; `test/fbi-puzzles-late.test.ts` plays it.
//      The replaced puzzle's ways may stay there: they rest until it is back in the usual order.
import type Phaser from 'phaser';
import type { Level } from './level.ts';

export type Puzzle = (level: Level) => Solution;

export interface Solution {
  /** Solves the puzzle, up to `rightAnswer`, for a player who bought the skip or has no phone to move. */
  completeLevel(): void;
  /** Shows the answer in the scene. Called after the applause; the next tap ends the level. */
  showSolution?(): void;
  /** Added to the solution that the farmer sells, for what changes from game to game. */
  readonly secret?: string;
  /** Called when the player taps the coins in the top bar. `counter` is the text that shows them. */
  checkOrder?(coins: number, counter: Phaser.GameObjects.Text): void;
  /** Called when the player has tapped the scarecrow who sells hearts. */
  showScare?(): void;
  /** Called in the lesson, when the farmer has explained the pump. */
  justPump?(): void;
  /** Called in the lesson, when the farmer has explained the ketchup. */
  justKetchup?(): void;
}
