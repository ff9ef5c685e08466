// A barn burns below a full barrel. The player pulls the barrel's prop away, and tips the phone.
import { tiltedRight, watchTilt } from './pieces/tilt-watch.ts';
import type { Puzzle } from './puzzle.ts';

export const barn: Puzzle = (level) => {
  level.tap(level.put('lvl21Ambar', 242, 300), () => level.wrongAnswer());
  const fire = level.film('lvl21Fire', 257, 192, { name: 'fire', to: 7, rate: 12 });
  level.tap(fire, () => level.wrongAnswer());
  const barrel = level.put('lvl21Water', 60, 500).setOrigin(0, 1);
  const prop = level.put('lvl21Supp', 132, 326);
  let isLoose = false;
  level.drag(prop, {
    drops: () => {
      isLoose = true;
    },
  });
  const stopWatching = watchTilt(level, { when: (pull) => isLoose && tiltedRight(pull), onTilt: pour });
  return {
    completeLevel() {
      stopWatching();
      prop.disableInteractive();
      level.move(prop, 1000, { x: 444, y: 350, onEnd: pour });
    },
    showSolution: () => level.move(fire, 1000, { alpha: 0, ease: 'Sine.easeIn' }),
  };

  function pour(): void {
    level.move(barrel, 1000, { angle: 30, ease: 'Sine.easeIn', onEnd: () => level.rightAnswer() });
  }
};
