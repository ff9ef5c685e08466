// What shall grow here? The cards of one plot.
import { pulse, stars } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import type { UnitCard } from '../../rules/unit/unit-lists.ts';
import { build, picture, words } from '../pieces/build.ts';
import { visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

type Plantings = Stage['popup']['popupPlantings'];

export const popupPlantings = (screen: Screen, layer: Phaser.GameObjects.Container) =>
  visitor<Plantings>(screen, layer, {
    name: 'Planting',
    spot: 'popupPlantings',
    sheets: ['planting', 'portraits'],
    build(group, plot: number) {
      const { title } = screen.language.texts.game.popup.popupPlantings;
      build(group, {
        desk: picture(0, 0, 'popupCommonAtlas', 'popupPlantingDesk'),
        chick: picture(206, -126, 'popupCommonAtlas', 'popupPlantingChick'),
        title: words(252, 52, 40, { text: title, edge: ['#7B0000', 5] }),
      });
      stars(
        group,
        ['popupCommonAtlas', 'popupPlantingStar'],
        [
          [430, 10, -30, 1.3, 0.9, 200],
          [110, -60, 45, 1, 0.7, 300],
          [210, -190, -5, 0.7, 0.4, 100],
        ],
      );
      return {
        fillUnitsGroups(units) {
          for (const [slot, card] of units[plot]!.entries()) {
            const [x, y] = [102 + 149 * (slot % 3), 211 + 149 * Math.floor(slot / 3)];
            group.add(cardOf(screen, card, plot).setPosition(x, y));
          }
        },
        clearUnitsGroups() {},
      };
    },
  });

function cardOf(screen: Screen, { multiplier, status, type }: UnitCard, plot: number) {
  const card = screen.add.container();
  if (!type || status === 'block') {
    build(card, { lock: picture(0, 0, 'popupStatusAtlas', 'popupPlantingBlock', { by: 'middle' }) });
    return card;
  }
  const frame = `popupPlanting${status.charAt(0).toUpperCase()}${status.slice(1)}`;
  const { plate } = build(card, {
    plate: picture(0, 0, 'popupStatusAtlas', frame, { by: 'middle' }),
    unit: picture(1, -1, 'unitsAtlas', type, { by: 'middle' }),
  });
  if (status !== 'green') {
    const bonus = `+${100 * (multiplier - 1)}%`;
    build(card, {
      coin: picture(-47, 31, 'popupStatusAtlas', 'popupCoin'),
      bonus: words(15, 49, 20, { text: bonus, colour: '#76351B' }),
    });
  }
  tap(plate, `card${type}`, () =>
    screen.farm.popup.popupPlantings.actionPlantingUnit({ plotNumber: plot, plotType: type }),
  );
  pulse(card, { peak: 1.2, each: 500, ease: 'Linear' });
  return card;
}
