// The choice of how many levels of a plot are bought at once.
import { withShowAndHide } from '../module.ts';

export type UpgradeTarget = 'one' | 'ten' | 'range' | 'max';

/** `state.active` is true while the upgrades are open. */
export class PopupUpgrades extends withShowAndHide('Upgrade', ({ popup }) => popup.popupUpgrades) {
  readonly state = { active: true, target: 'one' as UpgradeTarget };

  actionTapToChange(target: UpgradeTarget): void {
    if (target !== this.state.target) {
      this.state.target = target;
      this.game.farm.plots.plotUpgrades.targetChange();
    }
    this.game.audio.playSound('upgradesChangeTarget');
  }
}
