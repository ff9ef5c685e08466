// Three aliens want to board their saucer. The player drags a sheep out of the queue, then lights their rays.
import type Phaser from 'phaser';
import type { Puzzle } from './puzzle.ts';

const QUEUE = [84, 168, 252];
const SHEEP = { x: 336, y: 408 };
/** The `x` beyond which the sheep has left the queue. */
const GONE = 420;
/** Each ray's frame, x and y. The first three fall on the aliens, the last one on the sheep. */
const RAYS = [
  [1, 72, 282],
  [3, 160, 296],
  [2, 251, 296],
  [0, 330, 282],
] as const;
const BUTTONS = [44, 152, 260, 368];
const FADE = 400;

export const visitors: Puzzle = (level) => {
  level.put('lvl9Grass', 46, 388);
  const aliens = QUEUE.map((x) => level.film('lvl9Alien', x, 380, { name: 'alien', to: 19 }));
  const sheep = level.film('lvl9Sheep', SHEEP.x, SHEEP.y, { name: 'sheep', to: 25 });
  const rays = RAYS.map(([frame, x, y]) => ({
    light: level.put('lvl9Rays', x, y, frame).setAlpha(0),
    isLit: false,
  }));
  const saucer = level.put('lvl9Ufo', 114, 186);
  const buttons = BUTTONS.map((x, i) => {
    const button = level.control(level.put('lvlBtnRound', x, 610, 0));
    level.tap(button, () => push(i), { name: `lvlBtnRound${i + 1}` });
    return { button, isDown: false };
  });
  let isSheepThere = true;
  level.drag(sheep, { drops: leaveOrStay });

  return {
    completeLevel() {
      sheep.disableInteractive();
      const board = () => {
        for (const i of rays.keys()) shine(i, i < 3);
        level.later(FADE, () => level.rightAnswer());
      };
      level.move(sheep, 1000, { x: GONE, y: SHEEP.y, onEnd: board });
    },
    showSolution() {
      for (const alien of aliens) {
        level.move(alien, 1500, { y: 350 });
        level.move(alien, 1500, { alpha: 0, delay: 500 });
      }
      level.later(1500, () => {
        for (const { light } of rays) light.destroy();
        level.move(saucer, 500, {
          x: 150,
          onEnd: () => level.move(saucer, 1000, { x: -1000 }),
        });
      });
    },
  };

  function leaveOrStay(): void {
    if (sheep.x <= GONE) {
      sheep.setPosition(SHEEP.x, SHEEP.y);
      level.wrongAnswer();
      return;
    }
    sheep.disableInteractive();
    isSheepThere = false;
    for (const i of rays.keys()) shine(i, false);
    for (const i of buttons.keys()) press(i, false);
  }

  function push(i: number): void {
    press(i, !buttons[i]!.isDown);
    if (isSheepThere) confuse();
    else shine(i, buttons[i]!.isDown);
    if (!isSheepThere && areAliensLit()) level.rightAnswer();
  }

  /** Switches rays on and off at random, but never shows all three aliens in the light. */
  function confuse(): void {
    for (const [i, { isLit }] of rays.entries()) if (Math.random() < 0.5) shine(i, !isLit);
    if (areAliensLit()) fade(rays[1]!.light, 0);
  }

  function press(i: number, isDown: boolean): void {
    buttons[i]!.isDown = isDown;
    buttons[i]!.button.setFrame(isDown ? '1' : '0');
  }

  function shine(i: number, isLit: boolean): void {
    rays[i]!.isLit = isLit;
    fade(rays[i]!.light, isLit ? 1 : 0);
  }

  function fade(light: Phaser.GameObjects.Sprite, alpha: number): void {
    level.host.tweens.killTweensOf(light);
    level.move(light, FADE, { alpha });
  }

  function areAliensLit(): boolean {
    return rays.slice(0, 3).every(({ isLit }) => isLit);
  }
};
