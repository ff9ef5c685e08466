// The screen of the daily rewards.
import { Module, shell } from '../module.ts';
import { DayRewards } from './day-rewards.ts';
import { DayRibbons } from './day-ribbons.ts';

export class Day extends Module {
  readonly dayBorders = shell(this.game, 'DayBorder', ({ day }) => day.dayBorders);
  readonly dayPatterns = shell(this.game, 'DayPattern', ({ day }) => day.dayPatterns);
  readonly dayRewards = new DayRewards(this.game);
  readonly dayRibbons = new DayRibbons(this.game);

  showDay(): void {
    this.dayBorders.showDayBorder();
    this.dayPatterns.showDayPattern();
    this.dayRewards.open();
    this.dayRibbons.showDayRibbon();
  }

  hideDay(): void {
    this.dayBorders.hideDayBorder();
    this.dayPatterns.hideDayPattern();
    this.dayRewards.hideDayReward();
    this.dayRibbons.hideDayRibbon();
  }
}
