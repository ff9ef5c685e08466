// A boy and his rooster have overslept. Taps don't wake them, but shaking the phone does.
import { watchShakes } from './pieces/shake-watch.ts';
import type { Puzzle } from './puzzle.ts';

export const sleeper: Puzzle = (level) => {
  const boy = level.put('lvl4Boy', 176, 254, 0);
  const snores = level.film('lvl4Zzz', 200, 204, { name: 'ZZZ', from: 1, to: 2, rate: 2 });
  const watch = watchShakes(level, { onShake: () => level.rightAnswer() });
  level.tap(boy, () => {
    watch.rest(2000);
    level.wrongAnswer();
  });
  return {
    completeLevel() {
      watch.stop();
      level.rightAnswer();
    },
    showSolution() {
      level.later(500, () => {
        snores.destroy();
        boy.setFrame('1');
      });
    },
  };
};
