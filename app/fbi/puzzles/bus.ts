// Which way is the bus going? Both ends look alike, but its doors must be on the far side: to the left.
import { answerRow } from './pieces/answer-row.ts';
import type { Puzzle } from './puzzle.ts';

export const bus: Puzzle = (level) => {
  level.put('lvl1Grass', 80, 420);
  level.put('lvl1BusB', 87, 228);
  const nearSide = level.put('lvl1Bus', 85, 226);
  level.put('lvl1Wheel', 141, 374);
  level.put('lvl1Wheel2', 312, 372);
  answerRow(level, 1);
  return {
    completeLevel: () => level.rightAnswer(),
    showSolution: () => level.move(nearSide, 1500, { alpha: 0, delay: 500 }),
  };
};
