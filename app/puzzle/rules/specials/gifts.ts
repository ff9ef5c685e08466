// Specials that some levels give at fixed cells: for a lesson, or as a treat.
import type { Placed, SpecialKind } from './create-special.ts';

const at = (hero: number, col: number, row: number): Placed => ({ hero, cell: { col, row } });

/** Specials that lie on the field when a level opens, by level. They reach across the whole row. */
export const START_GIFTS: Readonly<Record<number, readonly Placed[]>> = {
  5: [at(11, 2, 5), at(11, 4, 5)],
  8: [at(11, 2, 1)],
  14: [at(10, 1, 3)],
};

export interface Gift {
  kind: SpecialKind | Placed;
  count: number;
}

/** Replaces the special that a move has earned: levels 1 and 2 give none, level 3 what its lesson needs. */
export function giftFor(
  level: number,
  doneMoves: number,
  kind: SpecialKind,
  count: number,
): Gift | undefined {
  if (level === 1 || level === 2) return undefined;
  if (level !== 3) return { kind, count };
  if (doneMoves === 1) return { kind: at(12, 3, 2), count };
  if (doneMoves === 2) return undefined;
  if (doneMoves === 3) return { kind: at(49, 3, 3), count: 15 };
  if (doneMoves !== 4) return { kind, count };
  return kind === 'converter' ? { kind: at(260, 3, 4), count: 15 } : { kind: at(41, 1, 5), count: 10 };
}
