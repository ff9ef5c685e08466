import { Module } from '../module.ts';

export class BirdHouses extends Module {
  readonly state = { ...this.game.saved.bird.birdHouses, active: true };

  init(): void {}

  unitSelect(): void {}

  timerDecrease(_milliseconds: number): void {}

  hide(): void {
    this.state.active = false;
    this.game.stage.bird.birdHouses.hide();
  }
}
