import { shown } from '../module.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export class DayRibbons extends shown('DayRibbon', ({ day }) => day.dayRibbons) {
  readonly state = { active: true, type: '', unit: '' as UnitKind | '', value: '' as number | '' };
}
