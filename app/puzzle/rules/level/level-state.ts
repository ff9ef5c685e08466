// The score of one play: moves, and what has been collected.
import { getObject } from '../tables/tiles.ts';
import type { LevelData } from './level-data.ts';

export class LevelState {
  /** True once the player has made a move. */
  firstMove = false;
  private readonly collected = new Map<number, number>();
  private doneMoves = 0;
  private extraMoves = 0;

  constructor(
    readonly levelData: LevelData,
    /** Called on the first move, which costs a life. */
    private readonly onFirstMove: () => void = () => {},
  ) {}

  getLeftMoves(): number {
    return Number(this.levelData.cdData.moves) + this.extraMoves - this.doneMoves;
  }

  getDoneMoves(): number {
    return this.doneMoves;
  }

  addMoves(count: number): void {
    this.extraMoves += count;
  }

  takeMoves(count: number): void {
    this.extraMoves -= count;
  }

  doMove(): void {
    if (!this.firstMove) {
      this.firstMove = true;
      this.onFirstMove();
    }
    this.doneMoves += 1;
  }

  /** Counts a thing, and what it brings. */
  collect(cid: number, count = 1): void {
    this.collected.set(cid, (this.collected.get(cid) ?? 0) + count);
    for (const [item, more] of Object.entries(getObject(cid).items ?? {})) this.collect(Number(item), more);
  }

  /** For a goal that adds up several things, returns their sum. */
  getCollectedCount(cid: number): number {
    const things = this.levelData.getGoal(cid)?.goalCIDs ?? [cid];
    return things.reduce((sum, thing) => sum + (this.collected.get(thing) ?? 0), 0);
  }

  getLeftGoalCount(cid: number): number {
    return Math.max(0, this.levelData.getGoalCount(cid) - this.getCollectedCount(cid));
  }

  /** Returns how much of each open goal is left, by its `cid`; null once all goals are reached. */
  getLeftGoals(): Map<number, number> | null {
    const left = this.levelData.goalsList
      .map(({ cid }) => [Number(cid), this.getLeftGoalCount(Number(cid))] as const)
      .filter(([, count]) => count > 0);
    return left.length > 0 ? new Map(left) : null;
  }

  get isWin(): boolean {
    return this.getLeftGoals() === null;
  }

  /** True when no moves are left. A last move that wins is no defeat. */
  get isDefeat(): boolean {
    return !this.isWin && this.getLeftMoves() <= 0;
  }
}
