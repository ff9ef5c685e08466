import { oneOf, type Random, whole } from '../../../kit/rules/chance.ts';
import { PLOTS } from '../plots.ts';
import { RARITIES, type Rarity, type UnitKind, UnitKindGrid } from '../tables/unit-kinds.ts';

/** Draws a kind of this rarity, and tells where its card stands in the collection. */
export function drawKind(random: Random, rare: Rarity): { row: number; slot: number; type: UnitKind } {
  const row = oneOf(
    random,
    PLOTS.filter((plot) => RARITIES[plot] === rare),
  );
  const slot = whole(random, 0, UnitKindGrid[row].length - 1);
  return { row, slot, type: UnitKindGrid[row][slot]! };
}
