// How many strokes make 5+5+5=550 right? One, which turns the first plus into a 4.
import { numberPicker } from './pieces/number-picker.ts';
import type { Puzzle } from './puzzle.ts';

export const sum: Puzzle = (level) => {
  level.put('lvl14Task', 150, 200);
  const picker = numberPicker(level, { start: 10, right: 1 });
  return {
    completeLevel: () => level.rightAnswer(),
    showSolution() {
      picker.tell();
      level.later(1000, () => {
        level.film('lvl14Stroke', 146, 178, { name: 'stroke', to: 4, once: true });
      });
    },
  };
};
