// Each day on which the farm is played brings a reward. The kinds of card rewards are drawn each month.
import { withShowAndHide } from '../module.ts';
import { CardRarityTable, type DayReward, DayRewardTable } from '../tables/day-rewards.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';
import { drawKind } from '../unit/draw-kind.ts';

export class DayRewards extends withShowAndHide('DayReward', ({ day }) => day.dayRewards) {
  readonly state = {
    /** `rewardsReceived`: 1 for each day of the month on which a reward was taken. */
    ...this.game.saved.day.dayRewards,
    active: true,
    dayRewardsList: [] as DayReward[],
    todayAvailable: false,
  };

  private get today(): Date {
    return new Date(this.game.ports.now());
  }

  private get taken(): number {
    return this.state.rewardsReceived.filter((day) => day === 1).length;
  }

  prepareRewards(): void {
    const { today } = this;
    if (this.state.currentMonth !== today.getMonth()) {
      const rewardsReceived = this.state.rewardsReceived.map(() => 0);
      Object.assign(this.state, { currentMonth: today.getMonth(), rewardsReceived, units: null });
    }
    const units = this.state.units ?? this.drawUnits();
    this.state.units = units;
    const { taken } = this;
    this.state.dayRewardsList = DayRewardTable.map((reward, place) => ({
      ...reward,
      receive: place < taken ? 1 : 0,
      unit: units[place + 1] ?? '',
    }));
    this.state.todayAvailable = !this.state.rewardsReceived[today.getDate() - 1];
    const tomorrow = this.state.todayAvailable ? taken + 1 : taken;
    this.view.fillRewards(this.state.dayRewardsList, this.state.currentMonth, tomorrow);
    this.game.ui.uiEverydays.addCurrentEverydays();
  }

  /** Shows the rewards, and gives today's if it wasn't taken yet. */
  open(): void {
    const { block, ports } = this.game;
    if (this.state.todayAvailable) {
      const date = this.today.getDate();
      this.state.todayAvailable = false;
      ports.timers.after(1000, () => this.take(date));
      block.hideOverlapWithDelay(3000);
    } else {
      block.hideOverlapWithDelay(300);
    }
    this.showDayReward();
  }

  /**
   * Pays today's reward and marks the day in `rewardsReceived` in one step. There are fewer rewards than days
   * in a month: the last days bring none, but still count for the tasks.
   */
  private take(date: number): void {
    const { audio, day, task, ui } = this.game;
    const reward = this.state.dayRewardsList[this.taken];
    this.state.rewardsReceived[date - 1] = 1;
    ui.uiEverydays.addCurrentEverydays();
    if (reward) {
      reward.receive = 1;
      this.view.rewardApply(reward.id);
      this.enroll(reward);
      day.dayRibbons.announce(reward);
      audio.playSound('dayRewardApply');
    }
    task.taskAims.eventDispatch('getDayReward', 1);
  }

  private enroll({ type, unit, value }: DayReward): void {
    const { farm, popup, ui, unit: cards } = this.game;
    if (type === 'diamond') ui.uiIndicators.addDiamonds(value);
    if (type === 'time') farm.plots.plotWidgets.rewindTime(value);
    if (type === 'seed') ui.uiIndicators.multiplySeedsByFloatFactor(value);
    if (type === 'coin') ui.uiIndicators.multiplyCoinsByFloatFactor(value);
    if (!unit) return;
    cards.unitLists.addCardsByType(unit, value);
    popup.popupPlantings.refillUnitsGroups();
  }

  private drawUnits(): Record<string, UnitKind> {
    const { random } = this.game.ports;
    const places = Object.entries(CardRarityTable);
    return Object.fromEntries(places.map(([place, rare]) => [place, drawKind(random, rare).type]));
  }
}
