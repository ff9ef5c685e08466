// Shows the rainbow. How long it lasts and what it brings is up to `taskMegas`.
import { Module } from '../module.ts';

export class Rainbows extends Module {
  readonly state = { isRunning: false };

  rainbowOn(): void {
    this.state.isRunning = true;
    this.game.stage.farm.rainbows.rainbowOn();
  }

  rainbowOff(): void {
    this.state.isRunning = false;
    this.game.stage.farm.rainbows.rainbowOff();
  }
}
