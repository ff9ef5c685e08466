// A cat with two fishing rods. The player has to pull both at once, at the moment when both fish bite.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { isHeld, letGo } from '../../kit/screen/touch.ts';
import type { Puzzle } from './puzzle.ts';

type Part = readonly [key: string, x: number, y: number];
type Side = 'left' | 'right';

/** `glance`: the first and last frame in which the cat looks to that side. */
const RODS: Record<Side, { line: Part; float: Part; handle: number; glance: readonly [number, number] }> = {
  left: { line: ['lvl30LineL', 54, 268], float: ['lvl30FloatL', 146, 373], handle: 126, glance: [9, 17] },
  right: { line: ['lvl30LineR', 342, 276], float: ['lvl30FloatR', 327, 373], handle: 308, glance: [0, 8] },
};

/** Which floats go down, one row after the other. */
const BITES: readonly (readonly Side[])[] = [['left'], ['right'], ['left', 'right']];
const BOTH = 2;
const BITES_EVERY = 3000;
const AT_REST = 350;
/** A rod counts as pulled once its handle is higher than this. */
const PULLED = 320;
const GLINTS = [
  [250, 410, 100],
  [172, 440, 400],
  [94, 394, 200],
  [382, 392, 500],
  [350, 446, 300],
] as const;

export const fishing: Puzzle = (level) => {
  level.put('lvl30River', 74, 280);
  const rods = { left: rod('left'), right: rod('right') };
  level.put('lvl30RiverMask', 74, 414);
  const cat = level.put('lvl30Cat', 154, 246);
  const handles = { left: handle('left'), right: handle('right') };
  for (const [x, y, delay] of GLINTS) {
    const glint = level.put('lvl30Blink', x, y).setVisible(false);
    level.later(delay, () => play(glint.setVisible(true), { name: 'blink', to: 7 }));
  }
  let turn = -1;
  let isCaught = false;
  const biting = level.every(BITES_EVERY, () => {
    turn = (turn + 1) % BITES.length;
    for (const side of BITES[turn]!) bite(side);
  });
  return { completeLevel: land };

  function rod(side: Side): Phaser.GameObjects.Sprite[] {
    const { line, float } = RODS[side];
    return [level.put(...line), level.put(...float)];
  }

  function handle(side: Side): Phaser.GameObjects.Sprite {
    const { handle: x } = RODS[side];
    const grip = level.put('lvl30FloatDrag', x, AT_REST);
    const moves = () => grip.y < PULLED && pull(side);
    const within = { left: x, right: x, bottom: AT_REST };
    return level.drag(grip, { moves }, { name: `lvl30FloatDrag${side}`, within });
  }

  function bite(side: Side): void {
    for (const part of rods[side]) level.move(part, 300, { y: part.y + 18, yoyo: true });
  }

  function pull(side: Side): void {
    const areBothHeld = isHeld(handles.left) && isHeld(handles.right);
    if (areBothHeld && turn === BOTH) {
      land();
      return;
    }
    release();
    if (areBothHeld) {
      tryAgain();
      return;
    }
    const [from, to] = RODS[side].glance;
    play(cat, { name: 'cat', from, to, once: true });
    level.later(700, () => !isCaught && tryAgain());
  }

  function tryAgain(): void {
    level.wrongAnswer();
    for (const grip of Object.values(handles)) grip.setInteractive();
  }

  function release(): void {
    for (const grip of Object.values(handles)) {
      letGo(grip);
      grip.disableInteractive().setY(AT_REST);
    }
  }

  function land(): void {
    if (isCaught) return;
    isCaught = true;
    biting.remove();
    release();
    play(cat, { name: 'cat', from: 18, to: 21, once: true });
    for (const part of [...rods.left, ...rods.right]) {
      level.host.tweens.killTweensOf(part);
      level.move(part, 1000, { y: part.y - 100 });
    }
    level.later(2000, () => level.rightAnswer());
  }
};
