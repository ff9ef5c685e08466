// Greets a player who was away for a while with the coins that wait on the plots.
import { pop, pulse } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button, plated, videoOffer } from '../pieces/button.ts';
import { INK, ON_GREEN, ON_YELLOW, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export const popupOfflines = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupOfflines']>(screen, layer, {
    name: 'Offline',
    keeps: ['updateOffline'],
    spot: 'popupOfflines',
    middle: [235, 265],
    sheets: ['welcomeBack'],
    build(group) {
      const texts = screen.language.texts.game.popup.popupOfflines;
      const { popupOfflines: welcome } = screen.farm.popup;
      paper(group, {
        name: 'popupOffline',
        above: [-135, -356],
        title: [232, 46, 48, texts.title],
        stars: [
          [330, -140, -30, 1.3, 0.9, 0],
          [40, -130, -15, 0.9, 0.5, 300],
          [110, -260, -5, 0.5, 0.3, 200],
        ],
      });
      const { proceed, income, loading, multiply } = build(group, {
        income: words(290, 203, 56, { colour: INK, room: 230 }),
        hint: words(232, 296, 40, { text: texts.hint, colour: INK, room: 380 }),
        loading: words(232, 385, 30, { text: texts.adsLoad, colour: INK, room: 380 }),
        proceed: button(
          232,
          390,
          ['popupCommonAtlas', 'popupOfflineButtonGreen'],
          'continue',
          () => welcome.actionContinue(),
          { label: words(2, -7, 40, { text: texts.continue, edge: ON_GREEN, room: 230 }) },
        ),
        multiply: plated(232, 390, ['popupCommonAtlas', 'popupOfflineButtonYellow'], {
          icon: picture(-105, -37, 'popupCommonAtlas', 'popupOfflineIcon', { scale: 0.6 }),
          label: words(38, -7, 44, { text: texts.multiply, edge: ON_YELLOW, room: 134 }),
        }),
      });
      const offer = videoOffer(multiply, 'multiply', () => welcome.actionMultiply(), { loading });
      proceed.setVisible(false);
      return {
        updateOffline: ({ amountIncome }) => void say(income, amountIncome.short),
        showMultiply: offer.show,
        adEnded: offer.wait,
        hideMultiply: () => void multiply.setVisible(false),
        showContinue(animated) {
          loading.setVisible(false);
          multiply.setVisible(false);
          proceed.setVisible(true);
          if (animated) pop(proceed);
          else pulse(proceed, { delay: 250, ease: 'Linear' });
        },
      };
    },
  });
