// The market. Its scales tell when to sell: they weigh the seeds that the player has, and those that the farm
// brings now or would bring tomorrow.
import { Bar } from '../../../kit/screen/bar.ts';
import { pulse } from '../../../kit/screen/motions.ts';
import type { Amount } from '../../rules/amount.ts';
import type { Stage } from '../../rules/stage.ts';
import { countdown } from '../../texts/sentences.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button, plated, videoOffer } from '../pieces/button.ts';
import { INK, ON_GREEN, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/** The shortest bar that can still be seen. */
const LEAST = 14;

export const popupMarkets = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupMarkets']>(screen, layer, {
    name: 'Market',
    keeps: ['updateMarket'],
    spot: 'popupMarkets',
    middle: [245, 281],
    sheets: ['market'],
    build(group) {
      const texts = screen.language.texts.game.popup.popupMarkets;
      const { harvestTractor } = screen.language.texts.game.shop.offers.offerUps;
      const { popupMarkets: market } = screen.farm.popup;
      paper(group, {
        name: 'popupMarket',
        above: [-110, -331],
        title: [243, -79, 60, texts.title],
        stars: [
          [212, -164, -30, 1.3, 0.9, 200],
          [114, -220, -15, 0.9, 0.5, 300],
          [438, -130, 45, 0.9, 0.5, 400],
          [10, -100, -5, 0.5, 0.3, 100],
          [370, -202, 25, 0.5, 0.3, 200],
        ],
      });
      const weigh = drawScales(group, texts);
      const { harvest, hint, loading, now, timer } = build(group, {
        hint: words(243, 122, 30, { colour: INK, room: [400, 66] }),
        timer: words(243, 336, 22, { colour: INK, room: 400 }),
        loading: words(243, 450, 30, { text: texts.adsLoad, colour: INK, room: 380 }),
        now: plated(243, 458, ['popupCommonAtlas', 'popupMarketButton'], {
          icon: picture(-35, -110, 'popupCommonAtlas', 'popupMarketIcon'),
          label: words(2, -6, 36, { text: texts.adsWatch, edge: ON_GREEN, room: 256 }),
        }),
        harvest: button(
          243,
          450,
          ['popupCommonAtlas', 'popupMarketButton'],
          'marketHarvest',
          () => market.actionHarvest(),
          { label: words(2, -5, 36, { text: texts.harvest, edge: ON_GREEN, room: 256 }) },
        ),
      });
      harvest.setVisible(false);
      const offer = videoOffer(now, 'marketNow', () => market.actionNow(), { loading });
      const open = () => {
        for (const part of [timer, loading, now]) part.setVisible(false);
        harvest.setVisible(true);
        pulse(harvest, { delay: 250, ease: 'Linear' });
      };
      return {
        updateMarket(state) {
          weigh(state);
          say(hint, state.softSell ? harvestTractor : texts.hint);
          say(timer, `${texts.timer} ${countdown(screen.language, state.remainingDisplayTime)}`);
        },
        showNow: offer.show,
        adEnded: offer.wait,
        showHarvest: open,
        openByTimer: open,
      };
    },
  });

type Weighed = Record<'coins' | 'seeds' | 'seedsHeld' | 'seedsTomorrow', Amount>;

/** Draws the scales. Returns a function that sets them: the heaviest row is full, others in proportion. */
function drawScales(group: Layer, texts: Record<'held' | 'now' | 'tomorrow', string>) {
  const row = (y: number, frame: string, name: string, size = 26) => {
    const { sum, weight } = build(group, {
      weight: picture(46, y, 'popupCommonAtlas', `popupMarket${frame}`, { by: 'left' }),
      name: words(60, y, 22, { text: name, by: 'left', colour: INK, room: 118 }),
      seed: picture(195, y, 'popupCommonAtlas', 'popupMarketSeed', { by: 'middle' }),
      sum: words(255, y, size, { colour: INK, room: 88 }),
    });
    const bar = new Bar(weight);
    return (text: string, part: number) => {
      say(sum, text);
      bar.length = part && Math.max(LEAST, part * bar.full);
    };
  };
  const held = row(183, 'Held', texts.held);
  const tomorrow = row(226, 'Tomorrow', texts.tomorrow);
  const now = row(284, 'Now', texts.now, 28);
  const { income } = build(group, {
    income: words(359, 284, 26, { colour: INK, room: 90 }),
    sign: picture(426, 284, 'popupCommonAtlas', 'popupMarketIncome', { by: 'middle' }),
  });
  return ({ coins, seeds, seedsHeld, seedsTomorrow }: Weighed) => {
    const heaviest = Math.max(...[seeds, seedsHeld, seedsTomorrow].map(({ long }) => Number(long)));
    const part = ({ long }: Amount) => Number(long) / (heaviest || 1);
    held(seedsHeld.short, part(seedsHeld));
    tomorrow(`+${seedsTomorrow.short}`, part(seedsTomorrow));
    now(`+${seeds.short}`, part(seeds));
    say(income, `+${coins.short}%`);
  };
}
