// The nest on the field: the way to the bird houses.
import { withIconShowAndHide } from '../module.ts';

export class Nests extends withIconShowAndHide(({ farm }) => farm.nests) {
  birdIn(): void {
    this.view.birdIn();
  }

  birdOut(): void {
    this.view.birdOut();
  }

  actionTap(): void {
    const { bird, popup } = this.game;
    if (!popup.popupHarvests.state.active && !popup.popupUpgrades.state.active) bird.open();
  }
}
