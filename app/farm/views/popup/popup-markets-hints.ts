// The popup that tells what the player has to do before the market opens.
import { pulse } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { INK, ON_GREEN, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { UNDER_THE_STALL } from './popup-markets-trips.ts';

export const popupMarketsHints = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupMarketsHints']>(screen, layer, {
    name: 'MarketsHint',
    spot: 'popupMarketsHints',
    middle: [245, 281],
    sheets: ['marketLocked'],
    leaveUnseen: () => screen.farm.popup.popupMarketsHints.actionOk(),
    build(group) {
      const texts = screen.language.texts.game.popup.popupMarketsHints;
      paper(group, { ...UNDER_THE_STALL, name: 'popupMarketsHint', title: [243, -15, 60, texts.title] });
      const { ok } = build(group, {
        hint: words(243, 130, 30, { text: texts.hint, colour: INK, room: [400, 76] }),
        mark: words(243, 384, 22, { text: texts.mark, colour: INK, room: [400, 56] }),
        ok: button(
          243,
          460,
          ['popupCommonAtlas', 'popupMarketsHintButton'],
          'marketOk',
          () => screen.farm.popup.popupMarketsHints.actionOk(),
          { label: words(2, -5, 40, { text: texts.ok, edge: ON_GREEN, room: 180 }) },
        ),
      });
      return { showOk: () => void pulse(ok, { delay: 250, ease: 'Linear' }) };
    },
  });
