// The nest on the field: the way to the bird houses.
import { Module } from '../module.ts';

export class Nests extends Module {
  private get view() {
    return this.game.stage.farm.nests;
  }

  birdIn(): void {
    this.view.birdIn();
  }

  birdOut(): void {
    this.view.birdOut();
  }

  iconShow(): void {
    this.view.iconShow();
  }

  iconHide(): void {
    this.view.iconHide();
  }

  actionTap(): void {
    const { bird, popup } = this.game;
    if (!popup.popupHarvests.state.active && !popup.popupUpgrades.state.active) bird.open();
  }
}
