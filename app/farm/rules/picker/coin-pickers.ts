// Coins that fly to the wallet.
import { withShowAndHide } from '../module.ts';

export class CoinPickers extends withShowAndHide('CoinPicker', ({ picker }) => picker.coinPickers) {
  readonly state = { active: true };

  launchCoinPicker(plot: number): void {
    this.view.launchCoinPicker(plot);
  }

  launchCoinPickerForLevelBar(): void {
    this.view.launchCoinPickerForLevelBar();
  }

  launchCoinPickerForKennelWithDelay(): void {
    this.view.launchCoinPickerForKennelWithDelay();
  }

  actionArrive(): void {
    this.game.ui.uiIndicators.toggleCoin();
    this.game.audio.playSound('pickersCoinArrive');
  }
}
