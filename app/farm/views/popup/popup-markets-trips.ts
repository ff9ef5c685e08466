// The popup for a full cart: it tells how many seeds the harvest brings, and sends the cart to the market.
import { pulse } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, say, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { INK, ON_GREEN, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/** Where the stall and its stars hang over a paper. */
export const UNDER_THE_STALL = {
  above: [-110, -267],
  stars: [
    [212, -100, -30, 1.3, 0.9, 0],
    [114, -156, -15, 0.9, 0.5, 300],
    [438, -66, 45, 0.9, 0.5, 400],
    [10, -36, -5, 0.5, 0.3, 100],
    [370, -138, 25, 0.5, 0.3, 200],
  ],
} as const;

export const popupMarketsTrips = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupMarketsTrips']>(screen, layer, {
    name: 'MarketsTrip',
    keeps: ['updateMarketsTrip'],
    spot: 'popupMarketsTrips',
    middle: [245, 281],
    sheets: ['marketTrip'],
    build(group) {
      const texts = screen.language.texts.game.popup.popupMarketsTrips;
      paper(group, { ...UNDER_THE_STALL, name: 'popupMarketsTrip', title: [243, -15, 60, texts.title] });
      const { go, seeds } = build(group, {
        seeds: words(365, 322, 40, { edge: [INK, 4], room: 100 }),
        go: button(
          243,
          440,
          ['popupCommonAtlas', 'popupMarketsTripButton'],
          'marketGo',
          () => screen.farm.popup.popupMarketsTrips.actionGo(),
          { label: words(2, -6, 36, { text: texts.go, edge: ON_GREEN, room: 266 }) },
        ),
      });
      return {
        updateMarketsTrip: (state) => void say(seeds, `+${state.seeds.short}`),
        showGo: () => void pulse(go, { delay: 250, ease: 'Linear' }),
      };
    },
  });
