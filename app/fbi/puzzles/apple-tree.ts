// How many apples are on the tree? Five of the nine hide in its crown until the phone is shaken.
import { numberPicker } from './pieces/number-picker.ts';
import { watchShakes } from './pieces/shake-watch.ts';
import type { Puzzle } from './puzzle.ts';

/** Each apple's frame, x and y. */
const HIDDEN = [
  [0, 340, 228],
  [1, 130, 240],
  [2, 278, 260],
  [0, 366, 272],
  [1, 202, 322],
] as const;
const SEEN = [
  [2, 170, 466],
  [0, 156, 304],
  [1, 222, 222],
  [2, 310, 300],
] as const;
const GROUND = 466;

export const appleTree: Puzzle = (level) => {
  const hang = ([frame, x, y]: (typeof HIDDEN | typeof SEEN)[number]) =>
    level.put('lvl10Apples', x, y, frame);
  const hidden = HIDDEN.map(hang);
  level.put('lvl10Tree', 110, 190);
  const apples = [...hidden, ...SEEN.map(hang)];
  let isShaken = false;
  const picker = numberPicker(level, { start: 3, right: 9 });
  const watch = watchShakes(level, { onShake: shakeTree });
  return {
    completeLevel() {
      const wait = isShaken ? 0 : 2000;
      shakeTree();
      level.later(wait, () => level.rightAnswer());
    },
    showSolution() {
      picker.tell();
      shakeTree();
    },
  };

  function shakeTree(): void {
    watch.stop();
    if (isShaken) return;
    isShaken = true;
    for (const apple of apples) level.move(apple, 1500, { y: GROUND, ease: 'Bounce.easeOut' });
  }
};
