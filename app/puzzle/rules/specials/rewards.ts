// Counts what chains earn: a long chain earns a bomb, and many pieces together earn a converter.
import type { Blow } from '../field/actions.ts';
import type { SpecialKind } from './create-special.ts';

export const FULL_CHARGE = 35;
const LONG_CHAIN = 7;

/** Obstacles don't count, nor do pieces that a blocker has saved. */
const counts = ({ gone, tile }: Blow): boolean => gone && tile.cdData.type !== 'nearer';

export class Rewards {
  /** Pieces collected since the last converter. */
  cumulateTiles = 0;
  /** Pieces collected since `take` was last called. */
  private cumulateFirstTiles = 0;

  collect(blows: readonly Blow[]): void {
    const count = blows.filter(counts).length;
    this.cumulateTiles += count;
    this.cumulateFirstTiles += count;
  }

  /**
   * Hands over what has been earned, and by how many pieces. Not called after the last move: its reward waits
   * for a player who buys more moves.
   */
  take(): { kinds: SpecialKind[]; count: number } {
    const count = this.cumulateFirstTiles;
    this.cumulateFirstTiles = 0;
    const kinds: SpecialKind[] = [];
    if (this.cumulateTiles >= FULL_CHARGE) {
      kinds.push('converter');
      this.cumulateTiles = 0;
    }
    if (count >= LONG_CHAIN) kinds.push('random_bomb');
    return { kinds, count };
  }
}
