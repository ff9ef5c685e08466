// The wallet: coins, gems (`diamonds`), seeds and the profit per second. They change here and nowhere else.
import { type Amount, amountOf, exact, NOTHING, timesTenths } from '../amount.ts';
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';

/** The `spend...` methods don't check the balance: compare it with the price before. */
export class UiIndicators extends withShowAndHide('Indicator', ({ ui }) => ui.uiIndicators) {
  readonly state = { ...this.game.saved.ui.uiIndicators, active: true };
  private readonly seedPanel = new FarmPanel(this.game, {
    sound: 'seed',
    hide: () => this.game.popup.popupSeeds.hideSeed(),
  });

  addCurrentIndicators(): void {
    this.view.updateData(this.state);
  }

  addCoins(coins: Amount): void {
    this.state.coinsTotal = sum(this.state.coinsTotal, coins);
    this.changeCoins(sum(this.state.coins, coins));
    this.game.task.taskAims.eventDispatch('earnCoins', coins);
    this.checkPlots();
  }

  spendCoins(coins: Amount): void {
    this.changeCoins(amountOf(exact(this.state.coins) - exact(coins)));
    this.game.task.taskAims.eventDispatch('spendCoins', coins);
    this.checkPlots();
  }

  /** Multiplies the coins. The gain doesn't count as earned, neither for tasks nor in `coinsTotal`. */
  multiplyCoinsByFloatFactor(factor: number): void {
    this.changeCoins(amountOf(timesTenths(exact(this.state.coins), factor)));
    this.checkPlots();
  }

  addDiamonds(diamonds: number): void {
    this.state.diamonds += diamonds;
    this.view.updateData(this.state);
    this.game.task.taskAims.eventDispatch('earnDiamonds', diamonds);
  }

  spendDiamonds(diamonds: number): void {
    this.state.diamonds -= diamonds;
    this.view.updateData(this.state);
    this.game.task.taskAims.eventDispatch('spendDiamonds', diamonds);
  }

  addSeeds(seeds: Amount): void {
    this.state.seeds = sum(this.state.seeds, seeds);
    this.view.updateData(this.state);
    this.game.task.taskAims.eventDispatch('earnSeeds', Number(seeds.long));
    this.game.popup.popupSeeds.recountTotal();
  }

  spendSeeds(seeds: Amount): void {
    this.changeSeeds(exact(this.state.seeds) - exact(seeds));
  }

  multiplySeedsByFloatFactor(factor: number): void {
    this.changeSeeds(timesTenths(exact(this.state.seeds), factor));
  }

  setProfitPerSec(profit: Amount): void {
    this.state.profitPerSec = profit;
    this.view.updateData(this.state);
  }

  /** Called when the farm is sold: gems and seeds stay. */
  cleanIndicators(): void {
    Object.assign(this.state, { coins: NOTHING, coinsTotal: NOTHING, profitPerSec: NOTHING });
    this.view.updateData(this.state);
  }

  // The next three are called when a flying coin, gem or seed has arrived.

  toggleCoin(): void {
    this.view.toggleCoin();
  }

  toggleDiamond(): void {
    this.view.toggleDiamond();
  }

  toggleSeed(): void {
    this.view.toggleSeed();
  }

  actionIndicatorTap(kind: 'diamond' | 'seed'): void {
    const { tutorial, ui, popup } = this.game;
    if (ui.uiCloses.state.active || !tutorial.tutorialSteps.state.complete) return;
    if (kind === 'diamond') ui.uiShops.openShopPopup();
    else this.seedPanel.open(() => popup.popupSeeds.open());
  }

  private changeCoins(coins: Amount): void {
    this.state.coins = coins;
    this.view.updateData(this.state);
  }

  private changeSeeds(seeds: bigint): void {
    this.state.seeds = amountOf(seeds);
    this.view.updateData(this.state);
    this.game.popup.popupSeeds.recountTotal();
  }

  private checkPlots(): void {
    this.game.farm.plots.plotArables.checkAvailable();
  }
}

const sum = (a: Amount, b: Amount): Amount => amountOf(exact(a) + exact(b));
