// Matches show 8 − 1 = 0. One match, moved from the 8 to the 0, makes it 9 − 1 = 8.
import type { Puzzle } from './puzzle.ts';

const PLACE = { x: 435, y: 291 };
/** How far beside the match a finger may touch it: a finger is wider, and the matches beside it are wrong. */
const MARGIN = 20;
/** Where the match may be dropped to find its place. */
const NEAR = { left: 416, right: 456, top: 251, bottom: 341 };

export const matchSum: Puzzle = (level) => {
  level.say(level.text('Q'), 30);
  const sum = level.tap(level.put('lvl24Matches', 50, 240), () => level.wrongAnswer());
  const loose = level.put('lvl24Match', 53, 316).setOrigin(0.5);
  level.drag(loose, { drops: () => isNear() && layDown(1500) }, { margin: MARGIN });
  return { completeLevel: () => layDown(1000) };

  function isNear(): boolean {
    const { x, y } = loose;
    return x > NEAR.left && x < NEAR.right && y > NEAR.top && y < NEAR.bottom;
  }

  function layDown(milliseconds: number): void {
    sum.disableInteractive();
    loose.disableInteractive();
    level.move(loose, 1000, { ...PLACE, angle: 90 });
    level.later(milliseconds, () => level.rightAnswer());
  }
};
