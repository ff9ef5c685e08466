import { shown } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export interface DayReward {
  id: number;
  type: 'diamond' | 'time' | 'seed' | 'coin' | 'unit';
  value: number;
  /** 1 once it was taken this month. */
  receive: number;
  unit: UnitKind | '';
}

export class DayRewards extends shown('DayReward', ({ day }) => day.dayRewards) {
  readonly state = {
    ...this.game.saved.day.dayRewards,
    active: true,
    dayRewardsList: [] as DayReward[],
    todayAvailable: false,
  };

  prepareRewards(): void {}
}
