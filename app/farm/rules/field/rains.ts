import { Module } from '../module.ts';

/** Shows the falling rain. How long it lasts and what it brings is up to `uiClouds`. */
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
