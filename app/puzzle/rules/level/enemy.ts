// The enemy of a level throws a blocker every few moves. Nothing drives it away.
import { oneOf, type Random } from '../../../kit/rules/chance.ts';
import type { FieldData } from '../field/field-data.ts';
import { BlockerData } from '../field/front-tile.ts';
import { type EnemySpec, own } from './record.ts';

export class EnemyData {
  private skippedMoves = 0;

  constructor(private readonly ownData: EnemySpec) {}

  madeMove(field: FieldData, random: Random): void {
    const thrown = this.ownData.b ?? this.ownData.blocker;
    if (!thrown) return;
    this.skippedMoves += 1;
    if (this.skippedMoves < Number(thrown.m)) return;
    this.skippedMoves = 0;
    const targets = field.tiles.filter((tile) => !tile.hasBlocker() && !tile.cdData.disturbing);
    if (targets.length === 0) return;
    const { cid, hp = 1 } = own(thrown);
    const frontTileData = oneOf(random, targets);
    const blocker = new BlockerData({ cid, hp: Number(hp) });
    frontTileData.blocker = blocker;
    field.actionsStack.addAction({ actionType: 'throw_blocker', frontTileData, blocker });
  }
}
