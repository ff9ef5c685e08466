// The popup that asks what shall grow on a plot, and shows the plot's cards.
import { pulse, slide, stars } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import type { UnitCard } from '../../rules/unit/unit-lists.ts';
import { build, picture, words } from '../pieces/build.ts';
import { unitCard } from '../pieces/unit-card.ts';
import { atOnce, type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const IN = { ms: 150, beyond: 10, back: 50, ease: 'Linear' };

export const popupPlantings = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupPlantings']>(screen, layer, {
    name: 'Planting',
    keeps: ['fillUnitsGroups'],
    spot: 'popupPlantings',
    sheets: ['planting', 'portraits'],
    arrive: atOnce,
    build(group, plot: number) {
      const [desk, cards] = [screen.add.container(0, -400), screen.add.container(41, 270)];
      group.add([desk, cards]);
      drawDesk(screen, desk);
      slide(desk, { y: 0 }, IN);
      slide(cards, { y: 150 }, IN);
      const fill = (row: readonly UnitCard[]) => {
        cards.removeAll(true);
        for (const [slot, card] of row.entries()) cards.add(cardOf(screen, card, slot, plot));
      };
      return {
        fillUnitsGroups: (units) => fill(units[plot] ?? []),
        clearUnitsGroups: () => fill([]),
      };
    },
  });

function drawDesk(screen: Screen, desk: Layer): void {
  const { title } = screen.language.texts.game.popup.popupPlantings;
  build(desk, {
    desk: picture(0, 0, 'popupCommonAtlas', 'popupPlantingDesk'),
    chick: picture(206, -126, 'popupCommonAtlas', 'popupPlantingChick'),
    title: words(252, 52, 40, { text: title, edge: ['#7B0000', 5], room: 400 }),
  });
  stars(
    desk,
    ['popupCommonAtlas', 'popupPlantingStar'],
    [
      [430, 10, -30, 1.3, 0.9, 200],
      [110, -60, 45, 1, 0.7, 300],
      [210, -190, -5, 0.7, 0.4, 100],
    ],
  );
}

function cardOf(screen: Screen, card: UnitCard, slot: number, plotNumber: number): Layer {
  const group = screen.add.container(61 + 149 * (slot % 3), 61 + 149 * Math.floor(slot / 3));
  const { status, type } = card;
  if (!type || status === 'block') {
    build(group, { lock: picture(0, 0, 'popupStatusAtlas', 'popupPlantingBlock', { by: 'middle' }) });
    return group;
  }
  unitCard(group, card);
  pulse(group, { peak: 1.2, each: 500, ease: 'Linear' });
  return tap(group.setSize(114, 114), `card${type}`, () =>
    screen.farm.popup.popupPlantings.actionPlantingUnit({ plotNumber, plotType: type }),
  );
}
