// A ribbon that tells which reward was received.
import { withShowAndHide } from '../module.ts';
import type { DayReward } from '../tables/day-rewards.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export class DayRibbons extends withShowAndHide('DayRibbon', ({ day }) => day.dayRibbons) {
  readonly state = {
    active: true,
    type: '' as DayReward['type'] | '',
    unit: '' as UnitKind | '',
    value: '' as number | '',
  };

  announce({ type, unit, value }: DayReward): void {
    Object.assign(this.state, { type, unit, value });
    this.view.updateData(this.state);
    this.view.toggleDayRibbon();
  }
}
