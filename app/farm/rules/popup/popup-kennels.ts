// Pays out what the kennel has collected, or twice as much for a video.
import { type Amount, NOTHING } from '../amount.ts';
import { withShowAndHide } from '../module.ts';
import { doubleUp } from './count-up.ts';
import { FarmPanel } from './farm-panel.ts';
import { RewardedOffer } from './rewarded-offer.ts';

export class PopupKennels extends withShowAndHide('Kennel', ({ popup }) => popup.popupKennels) {
  readonly state = { active: true, income: NOTHING as Amount };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'kennel',
    above: ['Key'],
    closeButton: 'none',
    hide: () => {
      this.video.withdraw();
      this.hideKennel();
    },
  });
  private readonly video = new RewardedOffer(this.game, {
    rewarded: 'openFromKennel',
    showButton: (animated) => this.view.showMultiply(animated),
    adEnded: () => this.view.adEnded(),
    // Empties the kennel, too: a player who leaves now can't double the same coins again.
    reward: () => {
      this.game.farm.kennel.recountOfflineProfitAfterMultiply();
      this.game.farm.kennel.collectIncome();
    },
    show: () => this.countUp(),
  });

  open(): void {
    this.panel.open(() => {
      this.show(this.game.farm.kennel.state.income);
      this.video.offer();
      this.showKennel();
    });
  }

  actionCollect(): void {
    if (!this.state.active) return;
    this.panel.close();
    this.game.farm.kennel.collectIncome();
    this.game.picker.coinPickers.launchCoinPickerForKennelWithDelay();
  }

  actionMultiply(): void {
    this.video.tap();
  }

  private countUp(): void {
    const { ports } = this.game;
    doubleUp(ports.timers, 'kennelDoubling', this.state.income, { show: (amount) => this.show(amount) });
    this.view.hideButtons();
    ports.timers.after(1000, () => this.actionCollect());
  }

  private show(income: Amount): void {
    this.state.income = income;
    this.view.updateKennel(this.state);
  }
}
