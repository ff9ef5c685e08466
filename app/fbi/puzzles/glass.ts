// A full glass has to be emptied. It runs out when the phone is held face down.
import { faceDown, watchTilt } from './pieces/tilt-watch.ts';
import type { Puzzle } from './puzzle.ts';

export const glass: Puzzle = (level) => {
  level.put('lvl27Glass', 150, 230, 1);
  const full = level.put('lvl27Glass', 150, 230, 0);
  level.tap(full, () => level.wrongAnswer());
  const stopWatching = watchTilt(level, { when: faceDown, onTilt: empty });
  return {
    completeLevel() {
      stopWatching();
      empty();
    },
  };

  function empty(): void {
    level.move(full, 1000, { alpha: 0, onEnd: () => level.rightAnswer() });
  }
};
