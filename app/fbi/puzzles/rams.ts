// Two rams butt each other. The player parts them by pulling both at once, with two fingers.
import type { Puzzle } from './puzzle.ts';

/** Beyond this distance the rams are parted. It can't be reached by pulling one alone. */
const APART = 200;
const [FAR_LEFT, FAR_RIGHT] = [75, 315];
const FIELD = { top: 160, bottom: 350 };

export const rams: Puzzle = (level) => {
  level.put('lvl6Grass', 46, 190);
  const butting = { name: 'ram', to: 19 };
  const left = level.film('lvl6RamL', 146, 288, butting);
  const right = level.film('lvl6RamR', 255, 288, butting);
  /** True from the first touch until the first finger lets go: that moment decides for both rams. */
  let isPulled = false;
  const pull = () => {
    isPulled = true;
  };
  level.drag(
    left,
    { begins: pull, drops: () => judge(left, 146) },
    { within: { left: FAR_LEFT, right: 330, ...FIELD } },
  );
  level.drag(
    right,
    { begins: pull, drops: () => judge(right, 255) },
    { within: { left: 50, right: FAR_RIGHT, ...FIELD } },
  );
  return {
    completeLevel() {
      level.move(left, 1000, { x: FAR_LEFT });
      level.move(right, 1000, { x: FAR_RIGHT, onEnd: () => level.rightAnswer() });
    },
  };

  function judge(ram: typeof left, home: number): void {
    const areApart = right.x - left.x > APART;
    if (!areApart) ram.setPosition(home, 288);
    if (!isPulled) return;
    isPulled = false;
    if (areApart) level.rightAnswer();
    else level.wrongAnswer();
  }
};
