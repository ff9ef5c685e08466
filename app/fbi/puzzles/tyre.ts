// A tyre has a hole. The player drags the word PATCH from the question onto the hole.
import { questionWord } from './pieces/question-word.ts';
import type { Puzzle } from './puzzle.ts';

export const tyre: Puzzle = (level) => {
  level.put('lvl3Wheel', 130, 250);
  const hole = level.tap(level.put('lvl3Hole', 284, 288), () => level.wrongAnswer());
  const air = level.film('lvl3Air', 284, 228, { name: 'air', from: 1, to: 5, rate: 12 });
  const patch = level.put('lvl3Patch', 278, 274).setVisible(false);
  const word = questionWord(level, {
    onto: hole,
    onArrival() {
      mend();
      level.later(1000, () => level.rightAnswer());
    },
  });
  return {
    completeLevel() {
      word.fly(290, 302, () => {
        mend();
        level.rightAnswer();
      });
    },
  };

  function mend(): void {
    hole.disableInteractive();
    air.destroy();
    patch.setVisible(true);
  }
};
