// How many wheels are there? Nine, in four heaps: equal wheels cover each other exactly.
import { answerRow } from './pieces/answer-row.ts';
import type { Puzzle } from './puzzle.ts';

/** Each wheel's heap, and its x and y when the solution is shown. */
const WHEELS = [
  [0, 24, 175],
  [1, 180, 173],
  [2, 334, 171],
  [3, 26, 313],
  [0, 180, 312],
  [1, 334, 312],
  [2, 24, 450],
  [3, 181, 451],
  [3, 336, 449],
] as const;
const HEAPS = [
  [90, 210],
  [270, 212],
  [90, 380],
  [272, 382],
] as const;

export const wheels: Puzzle = (level) => {
  const all = WHEELS.map(([heap], i) => {
    const [x, y] = HEAPS[heap];
    return level.drag(level.put('lvl2Wheels', x, y, heap), {}, { name: `lvl2Wheels${i + 1}` });
  });
  answerRow(level, 2);
  return {
    completeLevel: () => level.rightAnswer(),
    showSolution() {
      all.forEach((wheel, i) => {
        const [, x, y] = WHEELS[i]!;
        level.move(wheel, 1500, { x, y });
      });
    },
  };
};
