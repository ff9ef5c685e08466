// Badges that fly to the player's level: the level points that were just earned.
import { withShowAndHide } from '../module.ts';

export class LevelPickers extends withShowAndHide('LevelPicker', ({ picker }) => picker.levelPickers) {
  readonly state = { active: true };

  launchLevelPicker(plot: number): void {
    this.view.launchLevelPicker(plot);
  }

  launchLevelPickerForTaskAim(slot: number): void {
    this.view.launchLevelPickerForTaskAim(slot);
  }

  actionArrive(): void {
    this.game.ui.uiLevels.toggleBadge();
    this.game.audio.playSound('pickersLevelArrive');
  }
}
