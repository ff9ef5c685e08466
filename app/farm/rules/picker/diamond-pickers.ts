// Gems that fly to the wallet.
import { withShowAndHide } from '../module.ts';

export class DiamondPickers extends withShowAndHide('DiamondPicker', ({ picker }) => picker.diamondPickers) {
  readonly state = { active: true };

  launchDiamondPickerForLevelBar(): void {
    this.view.launchDiamondPickerForLevelBar();
  }

  launchDiamondPickerForPopupBubble(gems: number): void {
    this.view.launchDiamondPickerForPopupBubble(gems);
  }

  launchDiamondPickerForSocialReward(slot: number, gems: number): void {
    this.view.launchDiamondPickerForSocialReward(slot, gems);
  }

  launchDiamondPickerForTaskAim(slot: number): void {
    this.view.launchDiamondPickerForTaskAim(slot);
  }

  actionArrive(): void {
    this.game.ui.uiIndicators.toggleDiamond();
    this.game.audio.playSound('pickersDiamondArrive');
  }
}
