// The banner over the harvest, while the cart is being filled.
import { stars } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, words } from '../pieces/build.ts';
import { ON_GREEN } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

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
