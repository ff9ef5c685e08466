import { Module } from '../module.ts';

/** The drops only: what they bring counts by `uiClouds`. */
export class Rains extends Module {
  readonly state = { isRaining: false };

  rainOn(): void {
    this.state.isRaining = true;
    this.game.stage.farm.rains.rainOn();
  }

  rainOff(): void {
    this.state.isRaining = false;
    this.game.stage.farm.rains.rainOff();
  }
}
