// Counts the coins of a won level: fifty, and one for each bomb of its firework.
import type { FieldAction } from '../field/actions.ts';

export const LEVEL_PAYS = 50;

export function bonusMoneyGame(firework: readonly FieldAction[]): number {
  const blows = firework.flatMap((action) => (action.actionType === 'long_match' ? action.blows : []));
  return LEVEL_PAYS + blows.filter(({ tile, gone }) => gone && tile.isBomber).length;
}
