// A beaver has nine holes. It can be caught once the player has closed the eight others.
import type Phaser from 'phaser';
import { oneOf } from '../../kit/rules/chance.ts';
import { play } from '../../kit/screen/film.ts';
import { shake } from '../../kit/screen/motions.ts';
import type { Puzzle } from './puzzle.ts';

interface Hole {
  picture: Phaser.GameObjects.Sprite;
  /** How often the hole was tapped while the beaver was elsewhere. */
  buried: number;
}

const COLUMNS = [50, 190, 330];
const ROWS = [200, 310, 420];
const SHUT = 'hole0012';
const TAPS_TO_SHUT = 3;
const LOOKS_OUT_FOR = 3000;

export const burrows: Puzzle = (level) => {
  const open = new Set(
    ROWS.flatMap((y) => COLUMNS.map((x): Hole => ({ picture: level.put('lvl33Hole', x, y), buried: 0 }))),
  );
  [...open].forEach((hole, i) => {
    level.tap(hole.picture, () => touch(hole), { name: `lvl33Hole${i + 1}` });
  });
  let home: Hole;
  let isLeaving = false;
  let boredom: Phaser.Time.TimerEvent;
  showBeaver();
  return {
    completeLevel() {
      for (const hole of [...open]) {
        hole.picture.disableInteractive();
        if (hole !== home) shut(hole);
      }
      level.later(1000, () => level.rightAnswer());
    },
  };

  function showBeaver(): void {
    home = oneOf(Math.random, [...open]);
    isLeaving = false;
    play(home.picture, { name: 'hole', to: 5, once: true });
    boredom = level.later(LOOKS_OUT_FOR, hide);
  }

  function touch(hole: Hole): void {
    if (hole === home) {
      if (isCornered()) level.rightAnswer();
      else hide();
      return;
    }
    hole.buried += 1;
    if (hole.buried === TAPS_TO_SHUT) shut(hole);
    else shake(hole.picture, { by: 6 });
  }

  function hide(): void {
    if (isLeaving || isCornered()) return;
    isLeaving = true;
    boredom.remove();
    play(home.picture, { name: 'hole', from: 6, to: 11, once: true });
    home.picture.once('animationcomplete', showBeaver);
  }

  function shut(hole: Hole): void {
    open.delete(hole);
    hole.picture.disableInteractive().stop().setFrame(SHUT);
  }

  function isCornered(): boolean {
    return open.size === 1;
  }
};
