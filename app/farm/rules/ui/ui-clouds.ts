import { shown } from '../module.ts';

export class UiClouds extends shown('Cloud', ({ ui }) => ui.uiClouds) {
  readonly state = { ...this.game.saved.ui.uiClouds, active: true, displayTime: '', isRaining: false };

  startTimer(): void {}

  decreaseTime(_milliseconds: number): void {}
}
