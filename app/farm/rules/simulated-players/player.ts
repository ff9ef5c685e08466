// Simulated players for tests: they show how far somebody gets on the farm in an hour, a week and a month.
import { seededRandom } from '../../../kit/rules/chance.ts';
import { exact } from '../amount.ts';
import type { Game } from '../game.ts';
import { TestFarm } from '../test-farm.ts';
import { DAY, MINUTE } from '../time-display.ts';
import { incomeOf, plotsOf, type Wish, wishesOf } from './wishes.ts';

const HABITS = {
  /** Misses nothing, and buys what pays back soonest. */
  steady: { plots: 9, rounds: 6, tasks: 3, weighs: true },
  /** Buys like the steady player, but looks at the farm less often. */
  casual: { plots: 9, rounds: 2, tasks: 2, weighs: true },
  /** Collects one plot at a time, and buys without weighing price against gain. */
  newcomer: { plots: 1, rounds: 1, tasks: 0, weighs: false },
};

export type Habit = keyof typeof HABITS;

export class Player {
  /** Minutes of play until each plot was first opened. */
  readonly opened: number[] = [];
  /** Trips to the market. */
  trips = 0;
  private farm: TestFarm;
  private played = 0;
  private readonly options = { fps: 10, random: seededRandom(1) };
  private readonly habit;

  constructor(habit: Habit) {
    this.habit = HABITS[habit];
    this.farm = new TestFarm(this.options).start();
    this.farm.recordsCalls = false;
  }

  get game(): Game {
    return this.farm.game;
  }

  get minutes(): number {
    return this.played / MINUTE;
  }

  playUntil(over: () => boolean): this {
    while (!over()) {
      if (this.isLearning) this.learn();
      else this.farmOn();
      this.spend();
      this.sell();
    }
    return this;
  }

  /** Closes the page, and comes back after `away` milliseconds. */
  leave(away: number): this {
    this.farm = this.farm.return(away, this.options);
    this.farm.recordsCalls = false;
    this.pass(1000);
    if (this.game.popup.popupOfflines.state.active) this.game.ui.uiCloses.actionClose();
    return this;
  }

  // ---- time

  private get isLearning(): boolean {
    return !this.game.tutorial.tutorialSteps.state.complete;
  }

  private pass(milliseconds: number): void {
    this.farm.play(milliseconds);
    this.played += milliseconds;
  }

  /** Plays a second of the tutorial. This takes frames: the tutorial checks its steps at each one. */
  private learn(): void {
    this.pass(1000);
    this.celebrate();
    if (this.game.tutorial.tutorialSteps.state.step === 7)
      this.visit(() => this.game.ui.uiClouds.actionIconTap());
    this.collect();
  }

  /** Plays half a minute without frames, so that a month takes only seconds. */
  private farmOn(): void {
    const span = MINUTE / 2 / this.habit.rounds;
    for (let round = 0; round < this.habit.rounds; round++) {
      this.game.farm.plots.plotWidgets.rewindTime(span);
      this.farm.wait(span);
      this.played += span;
      this.celebrate();
      this.collect();
    }
  }

  // ---- on the field

  /** Closes the panels of a new level, without taking time to read them. */
  private celebrate(): void {
    const { popup, ui } = this.game;
    if (!popup.popupLevels.state.active) return;
    popup.popupLevels.actionTapOk();
    this.pass(4500);
    ui.uiCloses.actionClose();
  }

  private collect(): void {
    const waiting = plotsOf(this.game)
      .map(([widget]) => widget)
      .filter(({ coins }) => coins.long !== '0')
      .sort((one, other) => Number(exact(other.coins) - exact(one.coins)));
    for (const { plotNumber } of waiting.slice(0, this.habit.plots)) {
      this.game.farm.plots.plotUnits.actionUnitTap(plotNumber);
    }
  }

  private spend(): void {
    for (let wishes = this.choose(); wishes.length; wishes = this.choose()) {
      for (const wish of wishes) wish.buy();
    }
    for (const [{ plotNumber }] of plotsOf(this.game)) this.opened[plotNumber] ??= this.minutes;
  }

  /** Returns what to buy next. Whatever costs less than a hundredth of the coins is bought at once. */
  private choose(): Wish[] {
    const coins = Number(this.game.ui.uiIndicators.state.coins.long);
    const income = Math.max(1, incomeOf(this.game));
    const wishes = wishesOf(this.game);
    const bargains = wishes.filter(({ price }) => price < coins / 100);
    if (bargains.length) return bargains;
    const payable = (wish: Wish | undefined) => (wish && wish.price <= coins ? [wish] : []);
    const dear = wishes.find(({ dear, price }) => dear && price < Math.max(dear * income, coins));
    if (dear) return payable(dear);
    if (!this.habit.weighs) return wishes.flatMap(payable).slice(-1);
    const payoffTime = ({ price, gain }: Wish) => Math.max(0, price - coins) / income + price / gain;
    return payable(wishes.sort((one, other) => payoffTime(one) - payoffTime(other))[0]);
  }

  // ---- the market

  /** Sells the farm as soon as the market is open, if it brings at least half the seeds already owned. */
  private sell(): void {
    const { farm, popup, ui } = this.game;
    const { enable, enableTimestamp } = popup.popupMarkets.state;
    if (!enable || this.farm.now - enableTimestamp <= DAY) return;
    ui.uiMarkets.actionOpenMarket();
    if (2n * exact(popup.popupMarkets.state.seeds) < exact(ui.uiIndicators.state.seeds)) {
      ui.uiCloses.actionClose();
      return;
    }
    popup.popupMarkets.actionHarvest();
    for (const { plotNumber } of farm.plots.plotUnits.planted) {
      for (let tap = 0; tap < 3; tap++) farm.plots.plotUnits.actionUnitTap(plotNumber);
    }
    this.pass(1000);
    popup.popupMarketsTrips.actionGo();
    this.pass(10000);
    this.trips++;
    this.buyForSeeds();
  }

  /** Buys upgrades that cost no more than a tenth of the seeds. */
  private buyForSeeds(): void {
    const { offerSeeds } = this.game.shop.offers;
    const next = () => {
      offerSeeds.canBuy();
      const most = exact(this.game.ui.uiIndicators.state.seeds) / 10n;
      return offerSeeds.state.availableOffers.find(({ price }) => exact(price) <= most);
    };
    for (let offer = next(); offer; offer = next()) offerSeeds.actionBuyOffer(offer.id);
  }

  // ---- presents and tasks

  /** Takes everything that is free or can be paid, but watches no video. */
  takePresents(): this {
    const { chest, farm, social, ui } = this.game;
    if (this.isLearning) return this;
    this.visit(() => ui.uiEverydays.actionOpenEverydayPopup());
    this.visit(() => {
      ui.uiSocials.actionIconTap();
      for (const slot of [0, 1, 2]) social.socialRewards.actionRewardTap('blank', slot);
    });
    for (const type of ['gold', 'common'] as const) {
      this.visit(() => {
        ui.uiChests.actionTap();
        chest.chestDesks.actionTapGet(type);
      });
    }
    farm.decors.actionTapCat();
    this.visit(() => this.lookAtTasks());
    return this;
  }

  private visit(open: () => void): void {
    open();
    this.pass(3000);
    this.game.ui.uiCloses.actionClose();
    this.pass(500);
    this.celebrate();
  }

  private lookAtTasks(): void {
    const { task, ui } = this.game;
    ui.uiTasks.actionIconTap();
    task.taskLands.actionCloseTaskLandsPopup();
    const { aims } = task.taskAims.state;
    const done = aims.flatMap(({ status }, slot) => (status === 'complete' ? slot : []));
    for (const slot of done.slice(0, this.habit.tasks)) task.taskAims.actionTapClaim(slot);
    aims.forEach((aim, slot) => {
      if (this.isHopeless(aim.task)) task.taskAims.actionTapRefresh(slot);
    });
  }

  /** Whether a task can't be done: rain needs a video, and a kind that isn't planted can't be upgraded. */
  private isHopeless({ type, unit }: { type?: string; unit?: string }): boolean {
    const isPlanted = this.game.farm.plots.plotUnits.planted.some(({ plotType }) => plotType === unit);
    return type === 'makeItRain' || (type === 'upgradeUnit' && !isPlanted);
  }
}
