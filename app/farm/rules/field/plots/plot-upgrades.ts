// Levels of the plots, which players know as crops. Each level earns more, and milestones bring a bonus.
import { type Amount, amountOf, exact, lessPercent, NOTHING } from '../../amount.ts';
import { Module } from '../../module.ts';
import { nine, unplanted } from '../../plots.ts';
import { bonusAt, type MilestoneBonus, milestoneAt } from '../../tables/milestones.ts';
import { FirstUpgradePriceTable } from '../../tables/plots.ts';
import type { UnitKind } from '../../tables/unit-kinds.ts';
import { type Batch, batchFor, batchOf, priceFrom, whole } from './level-prices.ts';

export interface Upgrade {
  /** How far it is to the next milestone, in percent. */
  barPercent: number;
  /** Price of the levels on offer, after the discount. */
  countedPrice: Amount;
  /** Number of levels on offer; 0 if the player can't pay for them. */
  cropsForPlanted: number;
  /** The plot's level. */
  cropsPlanted: number;
  /** Price of the next single level. Below 10^9 `long` may hold a fraction; `short` isn't kept up to date. */
  currentPrice: Amount;
  enable: boolean;
  /** Price of the level after those on offer, written like `currentPrice`. */
  nextPrice: Amount;
  plotNumber: number;
  plotType: UnitKind;
}

export const newUpgrade = (plotNumber: number, plotType: UnitKind): Upgrade => ({
  barPercent: 0,
  countedPrice: NOTHING,
  cropsForPlanted: 1,
  cropsPlanted: 1,
  currentPrice: FirstUpgradePriceTable[plotNumber]!,
  enable: true,
  nextPrice: NOTHING,
  plotNumber,
  plotType,
});

const FACTORS = { multi2: 2, multi3: 3, multi5: 5 };

export class PlotUpgrades extends Module {
  readonly state = { ...this.game.saved.farm.plots.plotUpgrades, active: true };

  private get view() {
    return this.game.stage.farm.plots.plotUpgrades;
  }

  private get planted(): Upgrade[] {
    return this.state.upgrades.filter((upgrade): upgrade is Upgrade => Boolean(upgrade.plotType));
  }

  addUpgrade(plotNumber: number, plotType: UnitKind): void {
    const upgrade = newUpgrade(plotNumber, plotType);
    this.state.upgrades[plotNumber] = upgrade;
    this.view.addUpgrade(upgrade);
    this.draw();
  }

  addExistingUpgrades(): void {
    for (const upgrade of this.planted) this.view.addUpgrade(upgrade);
    this.draw();
  }

  cleanUpgrades(): void {
    this.state.cutPrices = nine(() => 0);
    this.state.upgrades = unplanted();
    this.view.cleanUpgrades();
  }

  showUpgrades(): void {
    this.targetChange();
    this.state.active = true;
    this.view.showUpgrades();
  }

  hideUpgrades(): void {
    this.state.active = false;
    this.view.hideUpgrades();
  }

  toggleUp(plotNumber: number): void {
    this.view.toggleUp(plotNumber);
  }

  /** Makes a plot's levels cheaper by `percent`. An earlier discount no longer counts. */
  addCutPrice(plotNumber: number, percent: number): void {
    this.state.cutPrices[plotNumber] = percent;
  }

  /** Gives the plot `levels` levels for free. */
  addDeliverBox(plotNumber: number, levels: number): void {
    const upgrade = this.state.upgrades[plotNumber]!;
    if (!upgrade.plotType) return;
    this.offer(upgrade, batchOf(priceFrom(upgrade.currentPrice.long), levels));
    upgrade.cropsForPlanted = levels;
    upgrade.enable = levels > 0;
    this.upgradeTap(upgrade, true);
  }

  // ---- the levels on offer

  /** Reckons the offers anew: after a new choice of how many to buy, or when coins or levels have changed. */
  targetChange(): void {
    const coins = exact(this.game.ui.uiIndicators.state.coins);
    for (const upgrade of this.planted) {
      const batch = this.wanted(upgrade, coins);
      this.offer(upgrade, batch);
      upgrade.enable =
        this.game.popup.popupUpgrades.state.target === 'max'
          ? batch.levels > 0
          : coins >= exact(upgrade.countedPrice);
      upgrade.cropsForPlanted = upgrade.enable ? batch.levels : 0;
    }
    this.draw();
  }

  private wanted({ cropsPlanted, currentPrice }: Upgrade, coins: bigint): Batch {
    const first = priceFrom(currentPrice.long);
    switch (this.game.popup.popupUpgrades.state.target) {
      case 'one':
        return { ...batchOf(first, 1), price: whole(first) };
      case 'ten':
        return batchOf(first, 10 - (cropsPlanted % 10));
      case 'range':
        return batchOf(first, (milestoneAt(cropsPlanted)?.end ?? cropsPlanted - 1) + 1 - cropsPlanted);
      case 'max':
        return batchFor(first, coins);
    }
  }

  private offer(upgrade: Upgrade, { price, next }: Batch): void {
    upgrade.countedPrice = amountOf(lessPercent(price, this.state.cutPrices[upgrade.plotNumber]!));
    upgrade.nextPrice = { long: String(next), short: upgrade.nextPrice.short };
  }

  // ---- buying

  actionUpgradeTap(plotNumber: number): void {
    const upgrade = this.state.upgrades[plotNumber]!;
    if (upgrade.plotType) this.upgradeTap(upgrade, false);
  }

  /** Called again and again while the player holds a plot's board to go on buying. */
  actionUpgradeMulti(): void {
    this.game.audio.playSound('upgradesBuyMulti');
  }

  private upgradeTap(upgrade: Upgrade, free: boolean): void {
    const { popup, task } = this.game;
    const { cropsForPlanted: bought, cropsPlanted: level, plotNumber, plotType } = upgrade;
    if (!bought) {
      if (!popup.popupFreeups.state.active) popup.popupFreeups.showPopup(plotNumber);
      return;
    }
    this.toggleUp(plotNumber);
    if (!free) this.pay(upgrade.countedPrice);
    task.taskAims.eventDispatch('upgradeUnit', bought, plotType);
    for (let reached = level + 1; reached <= level + bought; reached++) {
      const bonus = bonusAt(plotNumber, reached);
      if (bonus) this.applyBonus(upgrade, bonus);
    }
    upgrade.cropsPlanted = level + bought;
    const range = milestoneAt(upgrade.cropsPlanted);
    if (range) {
      const { start, end } = range;
      upgrade.barPercent = Math.round((100 * (upgrade.cropsPlanted - start)) / (end - start));
    }
    upgrade.currentPrice = { long: upgrade.nextPrice.long, short: upgrade.currentPrice.short };
    this.targetChange();
  }

  private pay(price: Amount): void {
    const { audio, ui, vibro } = this.game;
    ui.uiIndicators.spendCoins(price);
    audio.playSound('upgradesBuy');
    vibro.vibrate('light');
  }

  private applyBonus({ plotNumber, plotType }: Upgrade, bonus: MilestoneBonus): void {
    const { audio, farm, multiplier, popup, vibro } = this.game;
    if (bonus === 'time') farm.plots.plotWidgets.applySpeedUp(plotNumber);
    else multiplier.addWidgetMultiplier(plotNumber, FACTORS[bonus]);
    popup.popupUpnotifs.toggle(plotType, bonus);
    audio.playSound('upgradesBuyRange');
    vibro.vibrate('medium');
  }

  private draw(): void {
    this.view.updateData(this.state.upgrades);
  }
}
