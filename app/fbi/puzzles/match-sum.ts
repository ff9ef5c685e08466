// A sum of matches that is wrong by one: a match leaves the first number and crosses the last sign.
import type { Puzzle } from './puzzle.ts';

const PLACE = { x: 435, y: 291 };
/** A finger is wider than a match, and beside it lie the wrong ones. */
const MARGIN = 20;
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
