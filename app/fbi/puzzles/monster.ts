// How many animals are under the blanket? Their feet tell: there are three.
import { answerRow } from './pieces/answer-row.ts';
import type { Puzzle } from './puzzle.ts';

export const monster: Puzzle = (level) => {
  level.put('lvl8Ani', 54, 204);
  answerRow(level, 3);
  return { completeLevel: () => level.rightAnswer() };
};
