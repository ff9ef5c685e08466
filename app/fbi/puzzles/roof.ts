// Which way will a rooster's egg roll down the roof? None: roosters lay no eggs.
import { answerRow } from './pieces/answer-row.ts';
import type { Puzzle } from './puzzle.ts';

export const roof: Puzzle = (level) => {
  level.put('lvl11Desk', 78, 240);
  answerRow(level, 2);
  return { completeLevel: () => level.rightAnswer() };
};
