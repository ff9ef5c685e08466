// A dog guards its bone. It gives the bone away for a heart, which the player drags down from the top bar.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import type { Puzzle } from './puzzle.ts';

export const dog: Puzzle = (level) => {
  const guard = level.film('lvl29Dog', 100, 220, { name: 'dog', to: 5 });
  let heart: Phaser.GameObjects.Image | null = null;
  let isFed = false;
  const wish = level.later(4000, lendHeart);
  return {
    completeLevel() {
      level.later(3000, () => level.rightAnswer());
      if (isFed) return;
      if (!heart) lendHeart();
      const gift = heart!.disableInteractive();
      const [x, y] = [195 + gift.width / 2, 505 + gift.height / 2];
      level.move(gift, 1000, { x, y, onEnd: dropBone });
    },
  };

  function lendHeart(): void {
    wish.remove();
    level.tap(guard, () => level.wrongAnswer());
    const twin = level.host.borrow('gameUiHeart1').setVisible(level.host.purse.lifes > 0);
    heart = level.drag(twin, { drops: () => level.meets(twin, guard) && dropBone() });
  }

  function dropBone(): void {
    isFed = true;
    heart?.destroy();
    guard.disableInteractive();
    play(guard, { name: 'dog', from: 6, to: 17, once: true });
    guard.once('animationcomplete', () => {
      play(guard, { name: 'dog', from: 18, to: 24 });
      const bone = level.put('lvl29BoneMask', 114, 420);
      level.tap(bone, () => {
        bone.disableInteractive();
        level.rightAnswer();
      });
    });
  }
};
