import { Module, shell } from '../module.ts';
import { UnitCloses } from './unit-closes.ts';
import { UnitHeaders } from './unit-headers.ts';
import { UnitLists } from './unit-lists.ts';

export class Unit extends Module {
  readonly unitCloses = new UnitCloses(this.game);
  readonly unitHeaders = new UnitHeaders(this.game);
  readonly unitLists = new UnitLists(this.game);
  readonly unitPatterns = shell(this.game, '', ({ unit }) => unit.unitPatterns);

  hide(): void {
    this.unitCloses.hide();
    this.unitHeaders.hide();
    this.unitLists.hide();
    this.unitPatterns.hide();
  }
}
