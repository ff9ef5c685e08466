// The window over a level that has run out of moves: it sells more moves, or leads back to the island.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { isRussian, runTestSystem } from '../../editions.ts';
import { GOODS, type Goods } from '../../rules/story/trades.ts';
import type { MovesOffer } from '../../screen-data.ts';
import { inLanguage, languageGame, texts } from '../../session.ts';
import { button } from '../button.ts';
import { GameWindow } from '../GameWindow.ts';
import { goalRow, sheetsOf } from './goal-row.ts';
import { coinPlate, type Purse } from './plates.ts';
import { onPaper } from './words.ts';

/** The window's sheets, loaded while the level is played: so it also opens without a connection. */
export const MOVES_SHEETS = ['fittings', 'window', 'hollows', 'outOfMoves', 'plates'];

/** The cat comes up behind the board, and lays its paw over the edge. */
const CAT = { x: -286, y: 44, sunk: 50, aside: 15, turned: 0.8, comes: 450, rises: 1000 };
/** The plate with the player's coins appears once the cat is there. Times in milliseconds. */
const PURSE = { waits: 1750, fades: 450 };
const PAW = { x: -244, y: 92, from: { x: -5, y: -15 }, ms: 300 };

const WIDE = { fontSize: 20, width: 222, height: 60 };

/** The offer for watching a video. */
const FREE = {
  moves: 3,
  frame: 'iconSteps3',
  caption: isRussian ? 'Реклама' : inLanguage(['Free(реклама)', 'Free (video)']),
};

export function openOutOfMoves(
  state: State,
  purse: Purse,
  { goals, buyMoves, giveUp, watch }: MovesOffer,
): void {
  const { add, time, tweens } = state;
  let coins: Phaser.GameObjects.Container | undefined;
  let bought = 0;
  const offer = (x: number, goods: Goods, caption: string) => [
    add.image(x, 31, 'ui02', `icon${goods.replace('s', 'S')}`).setScale(0.94),
    button(
      state,
      goods,
      caption,
      () => {
        if (!window.isOpen || !purse.buy(goods)) return;
        bought = GOODS[goods].moves!;
        window.close();
      },
      { ...WIDE, after: ['ui02', 'iconMoney_small'] },
    ).setPosition(x, 118),
  ];
  const free = (x: number, watched: () => Promise<boolean>) => {
    const play = async () => {
      if (!(await watched()) || !window.isOpen) return;
      bought = FREE.moves;
      window.close();
    };
    return [
      add.image(x, 31, 'ui02', FREE.frame).setScale(0.94),
      button(state, 'steps3', FREE.caption, () => void play(), WIDE).setPosition(x, 118),
    ];
  };
  const window = new GameWindow(state, 'outOfMoves', {
    title: texts.outOfMoves,
    share: 0.65,
    lower: 6,
    sheets: [...MOVES_SHEETS, ...sheetsOf(goals)],
    closesBeside: 'never',
    build: (put, behind) => {
      const badge = languageGame === 'ru' ? 'playerSelection' : 'playerSelection_EN';
      put(
        onPaper(state, 0, -124, texts.stillToCollect, 21),
        ...goalRow(state, goals, -70, 74),
        ...(runTestSystem ? [] : watch ? free(-114, watch) : offer(-114, 'steps5', texts.steps5)),
        ...offer(114, 'steps10', texts.steps10),
        add.image(0, 32, 'ui02', 'iconVS'),
        add.image(169, -17, 'ui02', badge),
      );
      coins = coinPlate(state, purse).setAlpha(0);
      tweens.add({ targets: coins, alpha: 1, delay: PURSE.waits, duration: PURSE.fades });
      time.delayedCall(CAT.comes, () => {
        if (!window.isOpen) return;
        const [cat, paw] = lookIn(state);
        behind.add(cat);
        put(paw);
      });
    },
    onClose: () => {
      coins?.destroy();
      if (bought) buyMoves(bought);
      else giveUp();
    },
  });
}

/** Lets a sad cat come up, and then one of its paws. */
function lookIn({ add, tweens }: State) {
  const cat = add.image(CAT.x + CAT.aside, CAT.y + CAT.sunk, 'ui02', 'catNoSteps').setRotation(CAT.turned);
  const paw = add.image(PAW.x + PAW.from.x, PAW.y + PAW.from.y, 'ui02', 'catLapa').setVisible(false);
  const ease = 'Quad.easeOut';
  tweens.add({
    targets: cat,
    x: CAT.x,
    y: CAT.y,
    rotation: 0,
    duration: CAT.rises,
    ease,
    onComplete: () => {
      paw.setVisible(true);
      tweens.add({ targets: paw, x: PAW.x, y: PAW.y, duration: PAW.ms, ease });
    },
  });
  return [cat, paw] as const;
}
