// What chains earn: a long one a bomb, and many pieces together a converter.
import type { Blow } from '../field/actions.ts';
import type { SpecialKind } from './create-special.ts';

export const FULL_CHARGE = 35;
const LONG_CHAIN = 7;

/** Obstacles don't count, nor do pieces that a blocker has saved. */
const counts = ({ gone, tile }: Blow): boolean => gone && tile.cdData.type !== 'nearer';

export class Rewards {
  /** Pieces since the last converter. */
  cumulateTiles = 0;

  /** What this match has earned, and how many pieces it took. */
  earn(blows: readonly Blow[]): { kinds: SpecialKind[]; count: number } {
    const count = blows.filter(counts).length;
    this.cumulateTiles += count;
    const kinds: SpecialKind[] = [];
    if (this.cumulateTiles >= FULL_CHARGE) {
      kinds.push('converter');
      this.cumulateTiles = 0;
    }
    if (count >= LONG_CHAIN) kinds.push('random_bomb');
    return { kinds, count };
  }
}
