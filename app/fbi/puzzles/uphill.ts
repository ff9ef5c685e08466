// A truck with a rock on it has to get up a hill. The player drags the rock off and tips the phone.
import { tiltedRight, watchTilt } from './pieces/tilt-watch.ts';
import type { Puzzle } from './puzzle.ts';

const HALFWAY = { x: 100, y: 246 };
const TOP = { x: 166, y: 200 };

export const uphill: Puzzle = (level) => {
  level.put('lvl25Soil', 70, 280);
  const truck = level.put('lvl25Truk', 50, 258);
  const rock = level.put('lvl25Rock', 60, 280);
  let isTilted = false;
  let isFree = false;
  let isHalfway = false;
  level.drag(rock, {
    begins: () => level.host.tweens.killTweensOf(rock),
    drops() {
      rock.disableInteractive();
      isFree = true;
      drive();
    },
  });
  const stopWatching = watchTilt(level, {
    when: tiltedRight,
    onTilt() {
      isTilted = true;
      drive();
    },
  });
  return {
    completeLevel() {
      stopWatching();
      rock.disableInteractive();
      level.move(rock, 1000, { x: 28, y: 220, onEnd: driveUp });
    },
  };

  /** The first help brings the truck halfway, the second one up, even if it comes while the truck drives. */
  function drive(): void {
    if (isTilted && isFree) {
      if (isHalfway) driveUp();
      return;
    }
    if (isTilted) level.move(rock, 1000, { x: 110, y: 268 });
    const arrive = () => {
      isHalfway = true;
      if (isTilted && isFree) driveUp();
    };
    level.move(truck, 1000, { ...HALFWAY, onEnd: arrive });
  }

  function driveUp(): void {
    level.move(truck, 1000, { ...TOP, onEnd: () => level.rightAnswer() });
  }
};
