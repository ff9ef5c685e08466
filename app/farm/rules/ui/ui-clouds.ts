// The rain: while it falls, every plot earns a multiple. Videos add to its time; the icon counts it down.
import { countDown, leftAfter, runs, timeLeft } from '../countdown.ts';
import { withShowAndHide } from '../module.ts';
import { HOUR } from '../time-display.ts';

const BOUGHT_AT_ONCE = 4 * HOUR;
/** With so much rain left, no more is offered. */
const ENOUGH = 8 * HOUR;

export class UiClouds extends withShowAndHide('Cloud', ({ ui }) => ui.uiClouds) {
  readonly state = { ...this.game.saved.ui.uiClouds, active: true, displayTime: '', isRaining: false };

  startTimer(): void {
    const { timers } = this.game.ports;
    this.letRain();
    countDown(timers, 'rain', this.state, 'time', { over: () => this.letRain(), second: () => this.draw() });
    let isSecond = false;
    timers.every('rainSound', 2150, () => {
      if (!runs(this.state.time)) return;
      this.game.audio.playSound(isSecond ? 'cloudRainTwo' : 'cloudRainOne');
      isSecond = !isSecond;
    });
  }

  decreaseTime(milliseconds: number): void {
    this.state.time = leftAfter(this.state.time, milliseconds);
  }

  increaseTime(): void {
    this.state.time += BOUGHT_AT_ONCE;
    this.letRain();
  }

  actionIconTap(): void {
    if (this.state.time < ENOUGH) this.game.popup.popupClouds.open();
  }

  /** Lets it rain as long as there is time left. */
  private letRain(): void {
    const { rains } = this.game.farm;
    this.state.isRaining = runs(this.state.time);
    this.draw();
    if (this.state.isRaining) rains.rainOn();
    else rains.rainOff();
  }

  private draw(): void {
    this.state.displayTime = timeLeft(this.state.time);
    this.view.updateData(this.state);
  }
}
