// A jar with two layers and a loose lid: the player holds the lid while shaking the phone, then taps the jar.
import { held } from './pieces/held.ts';
import { watchShakes } from './pieces/shake-watch.ts';
import type { Puzzle } from './puzzle.ts';

export const milkshake: Puzzle = (level) => {
  level.say(level.text('Q'), 30);
  const jar = level.put('lvl19Bulbs', 153, 238, 0);
  const isHeld = held(level.put('lvl19Top', 198, 194));
  let isMixed = false;
  level.tap(jar, () => (isMixed ? level.rightAnswer() : level.wrongAnswer()));
  const watch = watchShakes(level, {
    onShake() {
      if (isHeld()) {
        mix();
        return;
      }
      level.wrongAnswer();
      watch.rest(1500);
    },
  });
  return {
    completeLevel() {
      watch.stop();
      mix();
      level.later(1000, () => level.rightAnswer());
    },
  };

  function mix(): void {
    isMixed = true;
    jar.setFrame('1');
  }
};
