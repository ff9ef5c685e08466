// The counter with the two chests. The button under each tells what it costs just now.
import { stars } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { CHEST_SHEETS } from '../../assets.ts';
import type { ChestPrices } from '../../rules/chest/chest-desks.ts';
import type { Stage } from '../../rules/stage.ts';
import type { ChestType } from '../../rules/tables/chests.ts';
import { countdown } from '../../texts/sentences.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { INK, ON_PINK } from '../pieces/paper.ts';
import { atOnce, type Layer, vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { type Face, type Price, priceOf, writePrice } from './price.ts';

type Prices = ChestPrices & { timerCommon: number; timerGold: number };

const BAYS = {
  common: { middle: 164, chest: [164, 644], clock: 154, edge: ['#5D657B', 4], wobbles: 2000 },
  gold: { middle: 418, chest: [420, 648], clock: 409, edge: ['#C77600', 4], wobbles: 2500 },
} as const;

const FACES: Readonly<Record<Price['in'], Face>> = {
  ads: { sign: [-58, -25, 'ads'], words: [23, -6, 30, 74] },
  key: { sign: [-51, -20, 'key'], words: [12, -6, 30, 60] },
  coin: { sign: [-60, -19, 'coin'], words: [17, -5, 26, 88] },
  diamond: { sign: [-53, -18, 'diamond'], words: [16, -6, 30, 66] },
  nothing: { words: [0, -6, 30, 128] },
};
const RUSSIAN_ADS: Face = { sign: [-64, -25, 'ads'], words: [23, -5, 24, 84] };

/** Both chests squash now and then, out of step. */
const WOBBLE = [
  { scaleX: 0.45, scaleY: 0.55 },
  { scaleX: 0.55, scaleY: 0.45 },
  { scaleX: 0.5, scaleY: 0.5 },
].map((shape) => ({ ...shape, duration: 150, ease: 'Linear' }));
const WOBBLES_EVERY = 2000;

export const chestDesks = (screen: Screen, layer: Layer) =>
  visitor<Stage['chest']['chestDesks']>(screen, layer, {
    name: '',
    keeps: ['updateTime'],
    spot: 'chestDesks',
    middle: [292, 846],
    sheets: CHEST_SHEETS,
    arrive: atOnce,
    leave: vanish,
    build(group, prices: Prices, isVideoReady: boolean) {
      const { open, title } = screen.language.texts.game.chest.chestDesks;
      build(group, {
        counter: picture(0, 0, 'chestAtlas', 'desk'),
        title: words(300, 290, 38, { text: title, edge: ON_PINK, room: 400 }),
      });
      const { timerCommon, timerGold } = prices;
      const common =
        isVideoReady && !timerCommon ? ({ in: 'ads', text: open } as const) : priceOf('common', prices);
      const gold = timerGold ? priceOf('gold', prices) : ({ in: 'nothing', text: open } as const);
      const tellCommon = bay(screen, group, 'common', common);
      const tellGold = bay(screen, group, 'gold', gold);
      strewStars(group);
      return {
        updateTime(left) {
          tellCommon(left.common);
          tellGold(left.gold);
        },
      };
    },
  });

/** Draws a chest with its button. Returns a function that shows the time until the chest is free. */
function bay(screen: Screen, group: Layer, kind: ChestType, price: Price): (left: string) => void {
  const { language, tweens } = screen;
  const texts = language.texts.game.chest.chestDesks;
  const { chestDesks } = screen.farm.chest;
  const {
    middle,
    chest: [x, y],
    clock: clockX,
    edge,
    wobbles,
  } = BAYS[kind];
  const get = () => chestDesks.actionTapGet(kind);
  const { chest, clock, open, plate, time } = build(group, {
    info: button(middle, 394, ['chestAtlas', 'info'], `${kind}Info`, () => chestDesks.actionTapInfo(kind)),
    label: words(middle, 458, 36, { text: texts[kind], edge, spacing: -6, room: [208, 78] }),
    chest: picture(x, y, 'chestAtlas', kind, { by: 'foot', scale: 0.5 }),
    plate: picture(middle - 96, 656, 'chestAtlas', 'time', { isHidden: true }),
    clock: picture(clockX, 660, 'chestAtlas', 'clock', { isHidden: true }),
    time: words(middle, 704, 16, { colour: INK, spacing: -4, room: [176, 39] }),
    open: button(middle, 751, ['chestAtlas', 'button'], `${kind}Open`, get),
  });
  tap(chest, `${kind}Chest`, get);
  tweens.chain({ targets: chest, tweens: WOBBLE, delay: wobbles, loop: -1, loopDelay: WOBBLES_EVERY - 450 });
  const isRussianVideo = price.in === 'ads' && language.languageCode === 'ru';
  writePrice(open, price, isRussianVideo ? RUSSIAN_ADS : FACES[price.in]);
  return (left) => {
    for (const part of [plate, clock]) part.setVisible(left !== '');
    say(time, left && `${texts.free}\n${countdown(language, left)}`);
  };
}

const strewStars = (group: Layer) =>
  stars(
    group,
    ['chestAtlas', 'star'],
    [
      [100, 222, 60, 1, 0.7, 100],
      [344, 356, 35, 0.9, 0.6, 200],
      [332, 44, 45, 0.6, 0.3, 300],
      [108, 594, 60, 0.8, 0.5, 100],
      [170, 540, 35, 0.7, 0.4, 200],
      [212, 630, 45, 0.4, 0.2, 300],
      [370, 600, 35, 0.8, 0.5, 100],
      [410, 538, 45, 0.7, 0.4, 200],
      [454, 638, 60, 0.5, 0.3, 300],
      [474, 574, 60, 0.4, 0.2, 300],
    ],
  );
