// Two banners of the harvest: one while the cart is being filled, and one when it comes home with seeds.
import { slide, stars } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { ON_GREEN, ON_RED } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const ON_VIOLET = ['#4a2a9a', 5] as const;

export const popupHarvests = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupHarvests']>(screen, layer, {
    name: 'Harvest',
    spot: 'popupHarvests',
    middle: [244, 47],
    // The harvest leads to the market: its sheet is loaded now, so that the market is there at once.
    sheets: ['harvest', 'marketTrip'],
    letsTapsThrough: true,
    build(group) {
      const { title } = screen.language.texts.game.popup.popupHarvests;
      build(group, {
        banner: picture(0, 0, 'popupCommonAtlas', 'popupHarvestDecoration'),
        title: words(244, 41, 30, { text: title, edge: ON_GREEN, room: 296 }),
      });
      stars(
        group,
        ['popupCommonAtlas', 'popupHarvestStar'],
        [
          [190, 100, -30, 1.3, 0.9, 0],
          [80, 0, -15, 0.9, 0.5, 300],
          [430, 60, 45, 0.9, 0.5, 400],
          [10, 82, -5, 0.5, 0.3, 100],
          [476, -2, 25, 0.5, 0.3, 200],
        ],
      );
      return {};
    },
  });

export const popupCollectSeeds = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupCollectSeeds']>(screen, layer, {
    name: 'CollectSeed',
    spot: 'popupCollectSeeds',
    middle: [252, 51],
    sheets: ['harvest'],
    letsTapsThrough: true,
    build(group) {
      const texts = screen.language.texts.game.popup.popupCollectSeeds;
      // The flag slides out from under the banner.
      const flag = screen.add.container(125, 10);
      group.add(flag);
      const { income } = build(flag, {
        cloth: picture(0, 0, 'popupCommonAtlas', 'popupCollectSeedFlag'),
        income: words(128, 118, 48, { edge: ON_VIOLET, room: 200 }),
        hint: words(128, 163, 20, { text: texts.hint, edge: ON_VIOLET, room: [180, 40] }),
      });
      slide(flag, { y: 64 }, { ms: 150, beyond: 16, back: 400, ease: 'Linear' });
      build(group, {
        banner: picture(0, 0, 'popupCommonAtlas', 'popupCollectSeedDecoration'),
        title: words(252, 44, 40, { text: texts.title, edge: ON_RED, room: 350 }),
      });
      stars(
        group,
        ['popupCommonAtlas', 'popupCollectSeedStar'],
        [
          [310, -40, -30, 1.3, 0.9, 0],
          [50, 0, -15, 0.9, 0.5, 300],
          [460, 80, 45, 0.9, 0.5, 400],
          [110, 90, -5, 0.5, 0.3, 100],
          [410, 140, 25, 0.5, 0.3, 200],
        ],
      );
      return { updateCollectSeed: ({ bonus }) => void say(income, `${bonus.short}%`) };
    },
  });
