// The enemy of a level throws a blocker every few moves. Nothing drives it away.
import { type EnemySpec, own } from './record.ts';

export class EnemyData {
  private skippedMoves = 0;

  constructor(private readonly ownData: EnemySpec) {}

  /** What it throws after this move, if anything. */
  madeMove(): { cid: number; hp: number } | undefined {
    const thrown = this.ownData.b ?? this.ownData.blocker;
    if (!thrown) return undefined;
    this.skippedMoves += 1;
    if (this.skippedMoves < Number(thrown.m)) return undefined;
    this.skippedMoves = 0;
    const { cid, hp = 1 } = own(thrown);
    return { cid, hp: Number(hp) };
  }
}
