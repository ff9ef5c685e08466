// A locked door. Its key lies behind the flower pot, which can be dragged away.
import type { Puzzle } from './puzzle.ts';

/** How far beside the key a finger may touch it: no further than the flower pot hides it. */
const MARGIN = 12;

export const door: Puzzle = (level) => {
  const wrong = () => level.wrongAnswer();
  level.tap(level.put('lvl22Mat', 152, 478), wrong);
  const entrance = level.tap(level.put('lvl22Door', 132, 186, 0), wrong);
  level.tap(level.put('lvl22Ring', 316, 322), wrong);
  const key = level.put('lvl22Key', 72, 464);
  const pot = level.drag(level.put('lvl22Flow', 60, 390));
  level.drag(key, { drops: () => level.meets(key, entrance) && unlock() }, { margin: MARGIN });
  return {
    completeLevel() {
      const takeKey = () => level.move(key, 1000, { x: 156, y: 378, onEnd: unlock });
      level.move(pot, 1000, { x: 60, y: 320, onEnd: takeKey });
    },
    showSolution: () => level.later(1000, () => entrance.setFrame('1')),
  };

  function unlock(): void {
    key.destroy();
    level.rightAnswer();
  }
};
