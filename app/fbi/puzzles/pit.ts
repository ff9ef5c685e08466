// How much earth is in a pit? None: it is a hole.
import { numberPicker } from './pieces/number-picker.ts';
import type { Puzzle } from './puzzle.ts';

export const pit: Puzzle = (level) => {
  level.put('lvl40Ground', 42, 344);
  level.put('lvl40Track', 44, 194);
  level.say(level.text('Q'), 26);
  const picker = numberPicker(level, { start: 10, right: 0, top: 20 });
  return { completeLevel: () => picker.solve() };
};
