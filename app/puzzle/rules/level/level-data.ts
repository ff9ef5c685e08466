// Reads a level's record: tells its goals, and draws the colour of the next piece.
import type { Random } from '../../../kit/rules/chance.ts';
import type { Goal, LevelRecord } from './record.ts';
import { getByWeights } from './weights.ts';

export class LevelData {
  constructor(
    readonly cdData: LevelRecord,
    readonly random: Random,
  ) {}

  get goalsList(): readonly Goal[] {
    return this.cdData.goals.list;
  }

  getGoal(cid: number): Goal | undefined {
    return this.goalsList.find((goal) => Number(goal.cid) === cid);
  }

  getGoalCount(cid: number): number {
    return Number(this.getGoal(cid)?.count ?? 0);
  }

  getRndPieceCID(): number {
    return Number(getByWeights(this.cdData.assort, this.random));
  }
}
