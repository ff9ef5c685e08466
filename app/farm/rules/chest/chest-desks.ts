import { type Amount, NOTHING } from '../amount.ts';
import { Module } from '../module.ts';

export class ChestDesks extends Module {
  readonly state = {
    ...this.game.saved.chest.chestDesks,
    active: true,
    coinsEnable: true,
    coinsPrice: NOTHING as Amount,
    diamondsPrice: 0,
  };

  init(): void {}

  keysIncrease(): void {
    this.state.keys += 1;
  }

  timerCommonDecrease(_milliseconds: number): void {}

  timerGoldDecrease(_milliseconds: number): void {}

  hide(): void {
    this.state.active = false;
    this.game.stage.chest.chestDesks.hide();
  }
}
