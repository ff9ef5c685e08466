// Six numbered nails have to be hit in an order that the board shows only at first.
import type Phaser from 'phaser';
import { oneOf, whole } from '../../kit/rules/chance.ts';
import type { Puzzle } from './puzzle.ts';

const ORDERS = [
  [43, 10, 2, 20, 45, 11],
  [10, 2, 43, 45, 11, 20],
  [2, 43, 20, 11, 10, 45],
  [20, 45, 11, 43, 10, 2],
  [20, 2, 43, 45, 11, 10],
  [10, 20, 2, 45, 43, 11],
];
/** Each nail's x, y and number. */
const NAILS = [
  [210, 300, 10],
  [308, 300, 11],
  [120, 208, 2],
  [232, 194, 20],
  [326, 200, 43],
  [100, 292, 45],
] as const;
const DRIVEN_IN = 6;
const SHOWN_FOR = 6500;

export const nails: Puzzle = (level) => {
  const order = oneOf(Math.random, ORDERS);
  const written = order.join(', ');
  level.say(`${level.text('Q')}\n${written}`, 30);
  level.later(SHOWN_FOR, () => !isSolved && level.say(level.text('Q')));
  let isSolved = false;
  let driven = 0;
  level.put('lvl7Desk', 66, 420);
  const standing = new Set(
    NAILS.map(([x, y, number], i) => {
      const nail = level.put('lvl7Nails', x, y, i);
      return level.tap(nail, () => hit(nail, number), { name: `lvl7Nail${i + 1}` });
    }),
  );
  return {
    secret: written,
    completeLevel() {
      for (const nail of standing) nail.destroy();
      const missing = order.length - driven;
      for (let i = 1; i <= missing; i++) level.later(i * 150, driveIn);
      level.later(1000, () => level.rightAnswer());
    },
    showSolution() {
      isSolved = true;
      level.say(`${level.text('S')}\n${written}`);
    },
  };

  function hit(nail: Phaser.GameObjects.Sprite, number: number): void {
    if (number !== order[driven]) {
      level.wrongAnswer();
      return;
    }
    standing.delete(nail);
    nail.destroy();
    driveIn();
    if (driven === order.length) level.rightAnswer();
  }

  function driveIn(): void {
    driven += 1;
    level.put('lvl7Nails', 20 + 60 * driven, 370 + whole(Math.random, 0, 40), DRIVEN_IN);
  }
};
