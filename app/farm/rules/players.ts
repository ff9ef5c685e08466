// Simulated players. They tell how long the farm's numbers take to carry somebody from plot to plot.
import { exact } from './amount.ts';
import { batchOf, priceFrom } from './field/plots/level-prices.ts';
import type { Upgrade } from './field/plots/plot-upgrades.ts';
import type { Widget } from './field/plots/plot-widgets.ts';
import { Rehearsal } from './rehearsal.ts';
import type { UpgradeOffer } from './shop/upgrade-offers.ts';
import { milestoneAt } from './tables/milestones.ts';
import { BaseProfitTable, CycleTimeTable } from './tables/plots.ts';
import { UnitKindGrid } from './tables/unit-kinds.ts';
import { MINUTE } from './time-display.ts';

/** "quick" collects everything and buys what pays back soonest; "newcomer" collects one plot, and buys what he can. */
export type Habit = 'quick' | 'newcomer';

interface Wish {
  price: number;
  /** Coins a second that it brings. */
  gain: number;
  /** Wanted for itself as soon as it can be paid; he saves for it when that takes no more than so many seconds. */
  dear?: number;
  buy(): void;
}

export class Player {
  farm = new Rehearsal({ fps: 20, random: () => 0.5 });
  /** Of play, until each plot was opened. */
  readonly opened: number[] = [];
  private played = 0;

  constructor(private readonly habit: Habit) {
    this.farm.keeps = false;
    this.farm.start();
  }

  get minutes(): number {
    return this.played / MINUTE;
  }

  playUntil(over: () => boolean): this {
    while (!over()) {
      this.pass(1000);
      this.celebrate();
      this.lookAtRain();
      this.collect();
      this.spend();
    }
    return this;
  }

  /** He closes the page, and comes back after so long. */
  leave(away: number): this {
    this.farm = this.farm.return(away, { fps: 20, random: () => 0.5 });
    this.farm.keeps = false;
    this.pass(1000);
    if (this.game.popup.popupOfflines.state.active) this.game.ui.uiCloses.actionClose();
    return this;
  }

  private get game() {
    return this.farm.game;
  }

  private get coins(): number {
    return Number(this.game.ui.uiIndicators.state.coins.long);
  }

  private pass(milliseconds: number): void {
    this.farm.play(milliseconds);
    this.played += milliseconds;
  }

  // What he does each time

  /** Reading takes him no time. */
  private celebrate(): void {
    const { popup, ui } = this.game;
    if (!popup.popupLevels.state.active) return;
    popup.popupLevels.actionTapOk();
    this.pass(4500);
    ui.uiCloses.actionClose();
  }

  private lookAtRain(): void {
    const { tutorial, ui } = this.game;
    if (tutorial.tutorialSteps.state.step !== 7) return;
    ui.uiClouds.actionIconTap();
    this.pass(100);
    ui.uiCloses.actionClose();
  }

  private collect(): void {
    const waiting = this.plots
      .filter(([{ coins }]) => coins.long !== '0')
      .sort(([one], [other]) => Number(exact(other.coins) - exact(one.coins)));
    for (const [{ plotNumber }] of this.habit === 'quick' ? waiting : waiting.slice(0, 1)) {
      this.game.farm.plots.plotUnits.actionUnitTap(plotNumber);
    }
  }

  private spend(): void {
    for (let wish = this.choose(); wish && wish.price <= this.coins; wish = this.choose()) {
      wish.buy();
    }
  }

  private choose(): Wish | undefined {
    const income = Math.max(1, this.income);
    const wishes = this.wishes;
    const dear = wishes.find(({ dear, price }) => dear && price < Math.max(dear * income, this.coins));
    if (dear) return dear;
    if (this.habit === 'newcomer') return wishes.filter(({ price }) => price <= this.coins).at(-1);
    const patience = ({ price, gain }: Wish) => Math.max(0, price - this.coins) / income + price / gain;
    return wishes.sort((one, other) => patience(one) - patience(other))[0];
  }

  // What there is to buy

  private get plots(): [Widget, Upgrade][] {
    const { plotUpgrades, plotWidgets } = this.game.farm.plots;
    return plotWidgets.state.widgets.flatMap((widget, plot): [Widget, Upgrade][] => {
      const upgrade = plotUpgrades.state.upgrades[plot]!;
      return widget.plotType && upgrade.plotType ? [[widget, upgrade]] : [];
    });
  }

  private get income(): number {
    return this.plots.reduce((sum, [widget]) => sum + this.rate(widget), 0);
  }

  private rate({ plotNumber, time }: Widget): number {
    return (Number(this.game.multiplier.calculateProfitForWidget(plotNumber)) * 1000) / time;
  }

  private get wishes(): Wish[] {
    const { step } = this.game.tutorial.tutorialSteps.state;
    return [
      ...(step >= 3 ? this.plots.flatMap(([widget, upgrade]) => this.levels(widget, upgrade)) : []),
      ...(step >= 6 ? this.offers : []),
      ...this.grounds,
    ];
  }

  private get grounds(): Wish[] {
    return this.game.farm.plots.plotArables.state.arables.flatMap(({ planted, price }, plotNumber) =>
      planted
        ? []
        : {
            price: Number(price.long),
            gain: (3000 * Number(BaseProfitTable[plotNumber]!.long)) / CycleTimeTable[plotNumber]!,
            dear: 60,
            buy: () => {
              this.opened[plotNumber] = this.minutes;
              const plotType = UnitKindGrid[plotNumber]![0];
              this.game.popup.popupPlantings.actionPlantingUnit({ plotNumber, plotType });
            },
          },
    );
  }

  /** One more, and all up to the next milestone. */
  private levels(widget: Widget, { cropsPlanted, currentPrice, plotNumber }: Upgrade): Wish[] {
    const rate = this.rate(widget);
    const next = (milestoneAt(cropsPlanted)?.end ?? cropsPlanted) + 1;
    const wish = (target: 'one' | 'range', levels: number, gain: number): Wish => ({
      price: Math.max(1, Number(batchOf(priceFrom(currentPrice.long), levels).price)),
      gain,
      buy: () => {
        const { plotUpgrades } = this.game.farm.plots;
        this.game.popup.popupUpgrades.state.target = target;
        plotUpgrades.targetChange();
        plotUpgrades.actionUpgradeTap(plotNumber);
      },
    });
    return [
      wish('one', 1, rate / cropsPlanted),
      wish('range', next - cropsPlanted, (2 * rate * next) / cropsPlanted - rate),
    ];
  }

  private get offers(): Wish[] {
    const { offerCoins } = this.game.shop.offers;
    offerCoins.canBuy();
    return offerCoins.state.availableOffers.map((offer) => ({
      price: Number(offer.price.long),
      gain: this.gainOf(offer),
      dear: 15,
      buy: () => offerCoins.actionBuyOffer(offer.id),
    }));
  }

  private gainOf({ type, plotNumber, value }: UpgradeOffer): number {
    const plot = this.plots.find(([widget]) => widget.plotNumber === plotNumber);
    const rate = plot ? this.rate(plot[0]) : this.income;
    if (type === 'automation') return rate / 50;
    return rate * ((value ?? 2) - 1);
  }
}
