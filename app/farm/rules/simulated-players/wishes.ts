// Things that a simulated player could buy, and how much they would earn.
import type { Upgrade } from '../field/plots/plot-upgrades.ts';
import type { Widget } from '../field/plots/plot-widgets.ts';
import type { Game } from '../game.ts';
import type { UpgradeOffer } from '../shop/upgrade-offers.ts';
import { milestoneAt } from '../tables/milestones.ts';
import { BaseProfitTable, CycleTimeTable } from '../tables/plots.ts';
import type { UnitKind } from '../tables/unit-kinds.ts';

export interface Wish {
  price: number;
  /** Additional coins a second. */
  gain: number;
  /** Bought for its own sake. The player saves for it if that takes at most so many seconds of income. */
  dear?: number;
  buy(): void;
}

type Plot = [Widget, Upgrade];

export const plotsOf = ({ farm }: Game): Plot[] =>
  farm.plots.plotWidgets.state.widgets.flatMap((widget, plot): Plot[] => {
    const upgrade = farm.plots.plotUpgrades.state.upgrades[plot]!;
    return widget.plotType && upgrade.plotType ? [[widget, upgrade]] : [];
  });

const rateOf = (game: Game, { plotNumber, time }: Widget): number =>
  (Number(game.multiplier.calculateProfitForWidget(plotNumber)) * 1000) / time;

export const incomeOf = (game: Game): number =>
  plotsOf(game).reduce((sum, [widget]) => sum + rateOf(game, widget), 0);

export function wishesOf(game: Game): Wish[] {
  const { step } = game.tutorial.tutorialSteps.state;
  return [
    ...(step >= 3 ? plotsOf(game).flatMap((plot) => levels(game, plot)) : []),
    ...(step >= 6 ? offers(game) : []),
    ...grounds(game),
  ];
}

function grounds(game: Game): Wish[] {
  const { commonMultipliers } = game.multiplier.state;
  const seeds = Number(game.popup.popupSeeds.state.total.long) / 100 + 1;
  const factor = commonMultipliers.reduce(
    (all, each) => all * each,
    game.multiplier.getBlanketMultiplier() * seeds,
  );
  return game.farm.plots.plotArables.state.arables.flatMap(({ planted, price }, plotNumber) => {
    if (planted) return [];
    const cards = game.unit.unitLists.state.units[plotNumber]!;
    const best = cards.reduce((one, other) => (other.multiplier > one.multiplier ? other : one));
    return {
      price: Number(price.long),
      gain:
        (1000 * factor * best.multiplier * Number(BaseProfitTable[plotNumber]!.long)) /
        CycleTimeTable[plotNumber]!,
      dear: 60,
      buy: () =>
        game.popup.popupPlantings.actionPlantingUnit({ plotNumber, plotType: best.type as UnitKind }),
    };
  });
}

/** Wishes for a plot's levels: one more and all up to the next milestone, or hundreds if they can be paid. */
function levels(game: Game, [widget, { cropsPlanted, currentPrice, plotNumber }]: Plot): Wish[] {
  const coins = Number(game.ui.uiIndicators.state.coins.long);
  const rate = rateOf(game, widget);
  const cut = 1 - game.farm.plots.plotUpgrades.state.cutPrices[plotNumber]! / 100;
  const first = Number(currentPrice.long) * cut;
  // Each level costs a tenth more than the one before; a little extra makes up for rounding.
  const priceOf = (count: number) => 1 + first * 10.0001 * (1.1 ** count - 1);
  const milestone = (milestoneAt(cropsPlanted)?.end ?? cropsPlanted) + 1;
  const wish = (target: 'one' | 'range' | 'max', count: number): Wish => {
    const reached = cropsPlanted + count;
    const passed = Math.ceil((reached + 1 - milestone) / 100);
    return {
      price: Math.min(target === 'max' ? coins : Infinity, priceOf(count)),
      gain: rate * ((2 ** Math.max(passed, 0) * reached) / cropsPlanted - 1),
      buy: () => {
        const { plotUpgrades } = game.farm.plots;
        game.popup.popupUpgrades.state.target = target;
        plotUpgrades.targetChange();
        plotUpgrades.actionUpgradeTap(plotNumber);
      },
    };
  };
  const payable = Math.floor(Math.log(coins / first / 10 + 1) / Math.log(1.1));
  if (payable > 100) return [wish('max', payable)];
  return [wish('range', milestone - cropsPlanted), wish('one', 1)];
}

function offers(game: Game): Wish[] {
  const { offerCoins } = game.shop.offers;
  offerCoins.canBuy();
  return offerCoins.state.availableOffers.map((offer) => ({
    price: Number(offer.price.long),
    gain: gainOf(game, offer),
    dear: 15,
    buy: () => offerCoins.actionBuyOffer(offer.id),
  }));
}

function gainOf(game: Game, { type, plotNumber, value }: UpgradeOffer): number {
  const plot = plotsOf(game).find(([widget]) => widget.plotNumber === plotNumber);
  const rate = plot ? rateOf(game, plot[0]) : incomeOf(game);
  if (type === 'automation') return rate / 50;
  return rate * ((value ?? 2) - 1);
}
