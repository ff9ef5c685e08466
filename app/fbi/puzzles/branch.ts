// Of two apples on a branch only the left one may fall: the player holds the other while shaking the phone.
import { held } from './pieces/held.ts';
import { watchShakes } from './pieces/shake-watch.ts';
import type { Puzzle } from './puzzle.ts';

const LEFT = { x: 145, y: 365 };
const RIGHT = { x: 308, y: 330 };
const FALL = { y: 900, ease: 'Sine.easeIn' };

export const branch: Puzzle = (level) => {
  const left = level.put('lvl16Apple', LEFT.x, LEFT.y, 0);
  const right = level.put('lvl16Apple', RIGHT.x, RIGHT.y, 1);
  level.put('lvl16Branch', 62, 240);
  level.tap(left, () => level.wrongAnswer(), { name: 'lvl16Apple1' });
  const isHeld = held(right, 'lvl16Apple2');
  const watch = watchShakes(level, { onShake: () => (isHeld() ? fallLeft() : fallAll()) });
  return {
    completeLevel() {
      watch.stop();
      fallLeft();
    },
  };

  function fallLeft(): void {
    level.move(left, 1000, { ...FALL, onEnd: () => level.rightAnswer() });
  }

  function fallAll(): void {
    const hangAgain = () => {
      left.setPosition(LEFT.x, LEFT.y);
      level.wrongAnswer();
      watch.rest(1500);
    };
    level.move(left, 1000, { ...FALL, onEnd: hangAgain });
    level.move(right, 1000, { ...FALL, onEnd: () => right.setPosition(RIGHT.x, RIGHT.y) });
  }
};
