// Seeds that fly to the wallet.
import { withShowAndHide } from '../module.ts';

export class SeedPickers extends withShowAndHide('SeedPicker', ({ picker }) => picker.seedPickers) {
  readonly state = { active: true };

  launchSeedPickerForHarvester(): void {
    this.view.launchSeedPickerForHarvester();
  }

  launchSeedPickerForLevelBar(): void {
    this.view.launchSeedPickerForLevelBar();
  }

  /** Called when a seed leaves the cart. */
  actionDepart(): void {
    this.game.farm.harvester.toggleCart();
  }

  actionArrive(): void {
    this.game.ui.uiIndicators.toggleSeed();
    this.game.audio.playSound('pickersSeedArrive');
  }
}
