// Where is the cat? Neither on the table nor below it: the player has to tap the word CAT in the question.
import { FOR_THUMBS } from './level.ts';
import { looseWord } from './pieces/question-word.ts';
import type { Puzzle } from './puzzle.ts';

export const lostCat: Puzzle = (level) => {
  const table = level.put('lvl26Table', 252, 380).setOrigin(0.5);
  level.tap(table, () => level.wrongAnswer());
  const word = level.tap(looseWord(level), () => level.rightAnswer(), FOR_THUMBS);
  return {
    completeLevel() {
      const answer = () => level.rightAnswer();
      level.move(word, 300, { scale: 1.1, yoyo: true, repeat: 2, onEnd: answer });
    },
    showSolution() {
      word.destroy();
      level.move(table, 500, { angle: 360, yoyo: true });
    },
  };
};
