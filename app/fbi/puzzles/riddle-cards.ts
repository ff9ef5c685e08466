// Four cards turn digits into a number. It counts the holes in the digits: an 8 has two, a 9 has one.
import { numberPicker } from './pieces/number-picker.ts';
import type { Puzzle } from './puzzle.ts';

const CARDS = [
  [48, 190],
  [257, 190],
  [48, 340],
  [257, 340],
] as const;

export const riddleCards: Puzzle = (level) => {
  for (const [i, [x, y]] of CARDS.entries()) level.put('lvl35Quiz', x, y, i);
  const picker = numberPicker(level, { start: 10, right: 2, top: 20 });
  return { completeLevel: () => picker.solve() };
};
