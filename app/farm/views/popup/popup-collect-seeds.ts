// The banner over the cart that comes home: a flag slides out from under it, and counts the seeds.
import { slide, stars } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { ON_RED } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const ON_VIOLET = ['#4a2a9a', 5] as const;

export const popupCollectSeeds = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupCollectSeeds']>(screen, layer, {
    name: 'CollectSeed',
    keeps: ['updateCollectSeed'],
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
        hint: words(128, 163, 20, { text: texts.hint, edge: ON_VIOLET, room: [190, 40] }),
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
