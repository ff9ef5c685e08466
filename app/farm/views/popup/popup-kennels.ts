// The popup with the coins that the kennel kept while the player was away.
import { popOut } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button, plated, videoOffer } from '../pieces/button.ts';
import { INK, ON_GREEN, ON_YELLOW, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export const popupKennels = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupKennels']>(screen, layer, {
    name: 'Kennel',
    keeps: ['updateKennel'],
    spot: 'popupKennels',
    middle: [239, 277],
    sheets: ['kennel'],
    leaveUnseen: () => screen.farm.popup.popupKennels.actionCollect(),
    build(group) {
      const texts = screen.language.texts.game.popup.popupKennels;
      const { popupKennels: kennel } = screen.farm.popup;
      paper(group, {
        name: 'popupKennel',
        above: [-140, -357],
        title: [240, 8, 42, texts.title],
        stars: [
          [330, -237, -30, 1.3, 0.9, 0],
          [80, -197, -15, 0.9, 0.5, 300],
          [290, -77, -5, 0.5, 0.3, 200],
        ],
      });
      const { collect, income, loading, multiply } = build(group, {
        hint: words(236, 116, 30, { text: texts.hint, colour: INK, room: [380, 80] }),
        income: words(290, 219, 60, { colour: INK, room: 220 }),
        loading: words(240, 338, 30, { text: texts.adsLoad, colour: INK, room: 380 }),
        multiply: plated(238, 342, ['popupCommonAtlas', 'popupKennelButtonYellow'], {
          icon: picture(-105, -37, 'popupCommonAtlas', 'popupKennelIcon', { scale: 0.6 }),
          label: words(38, -7, 44, { text: texts.multiply, edge: ON_YELLOW, room: 134 }),
        }),
        collect: button(
          238,
          448,
          ['popupCommonAtlas', 'popupKennelButtonGreen'],
          'collect',
          () => kennel.actionCollect(),
          { label: words(1, -6, 36, { text: texts.collect, edge: ON_GREEN, room: 180 }) },
        ),
      });
      const offer = videoOffer(multiply, 'multiply', () => kennel.actionMultiply(), {
        loading,
        others: [collect],
      });
      return {
        updateKennel: (state) => void say(income, state.income.short),
        showMultiply: offer.show,
        adEnded: offer.wait,
        hideButtons() {
          popOut(multiply, { peak: 1.2 });
          popOut(collect, { peak: 1.2, delay: 150 });
        },
      };
    },
  });
