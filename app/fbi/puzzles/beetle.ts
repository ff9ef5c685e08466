// A beetle has to leave the board. Taps don't help: it falls off when the phone is held face down.
import { faceDown, watchTilt } from './pieces/tilt-watch.ts';
import type { Puzzle } from './puzzle.ts';

export const beetle: Puzzle = (level) => {
  const bug = level.film('lvl15Beetle', 253, 361, { name: 'beetle', to: 2 }).setOrigin(0.5);
  level.tap(level.desk, () => level.wrongAnswer());
  level.tap(bug, () => level.wrongAnswer());
  const stopWatching = watchTilt(level, { when: faceDown, onTilt: run });
  return {
    completeLevel() {
      stopWatching();
      run();
    },
  };

  function run(): void {
    level.move(bug, 500, {
      scale: 1.5,
      onEnd() {
        const y = -1.2 * bug.displayHeight;
        level.move(bug, 1000, { y, ease: 'Sine.easeIn', onEnd: () => level.rightAnswer() });
      },
    });
  }
};
