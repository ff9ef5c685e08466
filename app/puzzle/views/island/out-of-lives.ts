// The window when no life is left: it sells five lives, or five hours in which lives don't count.
import type Phaser from 'phaser';
import { fitLine } from '../../../kit/screen/fit-line.ts';
import type { State } from '../../../kit/screen/state.ts';
import type { Goods } from '../../rules/story/trades.ts';
import { languageGame, texts } from '../../session.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import type { Purse } from './plates.ts';
import { onPaper, rimmed } from './words.ts';

/** The greatest width of a line of words. */
const ROOM = 390;
const WIDE = { fontSize: 25, width: 320, height: 58 };

export function openOutOfLives(state: State, purse: Purse): void {
  const { add } = state;
  const window = new GameWindow(state, 'outOfLives', {
    title: texts.lives,
    share: 0.65,
    lower: 6,
    sheets: ['outOfLives'],
    build: (put) => {
      const heart = add.image(0, -70, 'ui02', 'hardNullIcon').setScale(0.72);
      const count = rimmed(state, 0, -78, 0, 50, { rim: '#3c3860' });
      const message = onPaper(state, 0, 6, texts.noLives, 22, 2 * ROOM);
      const after = ['ui02', 'iconMoney_small'] as const;
      const lives = button(state, 'lives5', texts.lives5, () => trade('lives5'), {
        ...WIDE,
        after,
        before: ['main', 'iconLifePlus_small'],
      }).setY(58);
      const hours = button(state, 'lives5hours', texts.lives5hours, () => trade('lives5hours'), {
        ...WIDE,
        after,
        before: ['main', 'iconLifeUnlimite_small'],
      }).setY(120);
      const best = add.image(179, 104, 'main', languageGame === 'ru' ? 'bestPay' : 'bestPay_EN');
      put(add.nineslice(0, -54, 'ui02', 'panelSteps', 430, 162), heart, count, message, lives, hours, best);

      /**
       * Buys an offer. When the coins don't suffice, a tap on `lives5` leaves only that offer, and a tap on
       * `lives5hours` leaves none.
       */
      const trade = (goods: Goods) => {
        if (!window.isOpen) return;
        const gone: Phaser.GameObjects.GameObject[] =
          goods === 'lives5' ? [hours, best] : [lives, hours, best];
        for (const thing of gone) thing.destroy();
        if (!purse.buy(goods)) return;
        lives.destroy();
        if (goods === 'lives5') count.setText('5');
        else {
          count.setText('');
          put(add.image(0, -69, 'main', 'iconLifeUnlimite_big').setScale(0.9));
        }
        fitLine(message.setText(goods === 'lives5' ? texts.livesAreBack : texts.livesWithoutEnd), ROOM);
        put(
          button(state, 'continue', texts.goOnPlaying, () => window.close(), {
            fontSize: 25,
            height: 60,
          }).setY(88),
        );
      };
    },
  });
}
