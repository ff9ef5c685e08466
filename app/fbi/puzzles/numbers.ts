// The player taps numbers, the largest first. The coins in the top bar are one of them.
import type Phaser from 'phaser';
import type { Thing } from './level.ts';
import type { Puzzle } from './puzzle.ts';

/** Each number with its frame, x and y; the largest first. */
const NUMBERS = [
  [17921, 2, 153, 320],
  [3471, 0, 38, 202],
  [148, 3, 38, 438],
  [26, 1, 272, 194],
  [5, 4, 276, 436],
] as const;

/** The second of two quick taps on a number comes within this time, in milliseconds. */
const DOUBLE_TAP = 1000;

export const numbers: Puzzle = (level) => {
  level.say(level.text('Q'), 30);
  const all = NUMBERS.map(([value, frame, x, y]) => {
    const number = level.put('lvl20Numb', x, y, frame);
    return level.tap(number, () => choose(value, number), { name: `lvl20Numb${value}` });
  });
  let purse: Phaser.GameObjects.Text | null = null;
  let chosen = 0;
  /** Numbers that were rightly tapped a moment ago: the second of two quick taps does nothing. */
  const fading = new Set<Thing>();
  return {
    checkOrder(coins, counter) {
      purse = counter;
      choose(coins, counter);
    },
    completeLevel() {
      all.forEach((number, i) => {
        level.move(number, 500, { alpha: 0, delay: (i + 1) * 200 });
      });
      level.later(1500, () => level.rightAnswer());
    },
  };

  function choose(value: number, thing: Thing): void {
    if (fading.has(thing)) return;
    const order = [...NUMBERS.map(([number]) => number), level.host.purse.coins].sort((a, b) => b - a);
    if (value !== order[chosen]) {
      startAgain();
      return;
    }
    fading.add(thing);
    level.later(DOUBLE_TAP, () => fading.delete(thing));
    level.move(thing, 300, { alpha: 0 });
    chosen += 1;
    if (chosen === order.length) level.rightAnswer();
  }

  function startAgain(): void {
    chosen = 0;
    for (const thing of purse ? [...all, purse] : all) level.move(thing, 500, { alpha: 1, delay: 2000 });
    level.wrongAnswer();
  }
};
