// The window of a start booster: it sells three of them, or shows one that the player has just got.
import type { State } from '../../../kit/screen/state.ts';
import { GOODS, type Goods } from '../../rules/story/trades.ts';
import { texts } from '../../session.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import { coinPlate, type Purse } from './plates.ts';
import { onPaper } from './words.ts';

const PRICES: readonly Goods[] = ['bust1', 'bust2', 'bust3'];

interface BoosterPlan {
  kind: number;
  title: string;
  caption: string;
  /** The player's coins; only given, and shown, when the booster is for sale. */
  purse?: Purse;
  /** Called by the button; returns whether the window closes. */
  act: () => boolean;
  onClose?: () => void;
}

function openBooster(state: State, { kind, title, caption, purse, act, onClose }: BoosterPlan): void {
  const { add } = state;
  const window = new GameWindow(state, 'booster', {
    title,
    share: 0.6,
    lower: 4,
    dimmer: 0.7,
    sheets: ['boosterOffer', 'boosterRays'],
    build: (put) => {
      const rays = add.image(0, -60, 'ui02', 'rays').setScale(0.8);
      state.tweens.add({ targets: rays, angle: 360, duration: 25_000, repeat: -1 });
      put(rays, add.image(0, -62, 'ui02', `iconBuster${kind + 1}`).setScale(1.36));
      if (purse) put(add.image(74, -18, 'ui02', 'label_x3'));
      put(
        onPaper(state, 0, 48, texts.boosters[kind]![1]!, 23),
        button(state, 'boosterTake', caption, () => window.fullOpen && act() && window.close(), {
          fontSize: 29,
          width: 220,
          height: 62,
          after: purse && ['ui02', 'iconMoney_small'],
        }).setY(124),
      );
    },
    onClose: () => {
      coins?.destroy();
      onClose?.();
    },
  });
  const coins = purse && coinPlate(state, purse);
}

/** Offers three start boosters of one kind for coins. */
export const offerBooster = (state: State, kind: number, purse: Purse, onBought: () => void) =>
  openBooster(state, {
    kind,
    title: texts.boosters[kind]![0]!,
    caption: String(GOODS[PRICES[kind]!].price),
    purse,
    act: () => {
      const isBought = purse.buy(PRICES[kind]!);
      if (isBought) onBought();
      return isBought;
    },
  });

/** Shows the start booster that has opened with the next level. */
export const showNewBooster = (state: State, kind: number, onClose?: () => void) =>
  openBooster(state, {
    kind,
    title: texts.boosterOpen,
    caption: texts.boosterThanks,
    act: () => true,
    onClose,
  });
