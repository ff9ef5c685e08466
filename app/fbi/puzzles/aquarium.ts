// A fish has to go into its tank. It can't be caught, but the word FISH can be dragged out of the question.
import { whole } from '../../kit/rules/chance.ts';
import { BLACK } from '../views/lettering.ts';
import { questionWord } from './pieces/question-word.ts';
import type { Puzzle } from './puzzle.ts';

const MIDDLE = 220;

export const aquarium: Puzzle = (level) => {
  const tank = level.put('lvl18Aqua', 130, 190);
  const fish = level.put('lvl18Fish', 70, 460, 0);
  swim('right');
  level.tap(fish, () => {
    level.host.tweens.killTweensOf(fish);
    const isRight = fish.x >= MIDDLE;
    fish.x = isRight ? whole(Math.random, 80, 150) : whole(Math.random, 240, 350);
    swim(isRight ? 'left' : 'right');
  });
  const isHome = () => level.later(1000, () => level.rightAnswer());
  const word = questionWord(level, { onto: tank, onArrival: isHome });
  return {
    completeLevel: () => word.fly(256, 226, isHome),
    showSolution() {
      const swimmer = level.write(236, 250, level.text('Q2'), 34, { color: BLACK });
      level.move(swimmer, 2000, { x: 276, y: 270, yoyo: true, repeat: -1 });
    },
  };

  function swim(to: 'left' | 'right'): void {
    const isRight = to === 'right';
    fish.setFrame(isRight ? '0' : '1');
    level.move(fish, 1500, { x: isRight ? 360 : 70, onEnd: () => swim(isRight ? 'left' : 'right') });
  }
};
