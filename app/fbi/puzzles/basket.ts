// An apple has to go into a basket. There are only pears, but the question has the word APPLE to drag there.
import { questionWord } from './pieces/question-word.ts';
import type { Puzzle } from './puzzle.ts';

export const basket: Puzzle = (level) => {
  const onto = level.put('lvl12Basket', 126, 240);
  level.tap(level.put('lvl12Pear', 90, 428, 0), () => level.wrongAnswer(), { name: 'lvl12Pear1' });
  level.tap(level.put('lvl12Pear', 350, 422, 1), () => level.wrongAnswer(), { name: 'lvl12Pear2' });
  const isIn = () => level.later(1000, () => level.rightAnswer());
  const word = questionWord(level, { onto, onArrival: isIn });
  return { completeLevel: () => word.fly(240, 340, isIn) };
};
