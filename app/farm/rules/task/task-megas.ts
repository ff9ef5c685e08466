// Each claimed task lights one of nine pins. All nine bring a rainbow: for half a day every plot earns three
// times as much.
import { countDown, leftAfter, runs, timeLeft } from '../countdown.ts';
import { withShowAndHide } from '../module.ts';
import { isOpen } from '../social/contest.ts';
import { HOUR } from '../time-display.ts';

const PINS = 9;
const RAINBOW = 12 * HOUR;

export class TaskMegas extends withShowAndHide('TaskMega', ({ task }) => task.taskMegas) {
  readonly state = {
    /** `tasksList`: 1 for each lit pin. `time`: what is left of the rainbow, in milliseconds. */
    ...this.game.saved.task.taskMegas,
    active: true,
    buttonEnable: false,
    isRainbow: false,
    multiplier: 3,
  };

  /** True once the player has lit a rainbow on this visit, and so takes part in the contest's draw. */
  isInDraw = false;

  private get lit(): number {
    return this.state.tasksList.filter((pin) => pin === 1).length;
  }

  prepareMegas(): void {
    this.view.fillMegas(this.state.tasksList);
    if (this.lit === PINS) {
      this.state.buttonEnable = true;
      this.view.enableRainbowButton();
    }
    this.letShine();
    countDown(this.game.ports.timers, 'rainbow', this.state, 'time', {
      over: () => this.letShine(),
      second: () => this.drawTime(),
    });
  }

  decreaseTime(milliseconds: number): void {
    this.state.time = leftAfter(this.state.time, milliseconds);
  }

  /** Lights the next pin. When all nine are lit, none follows until the rainbow's button is tapped. */
  completeOneTask(): void {
    const pin = this.lit;
    if (pin === PINS) return;
    this.state.tasksList[pin] = 1;
    this.view.completeOneTask(pin);
    if (this.lit < PINS) return;
    this.state.buttonEnable = true;
    this.game.ports.timers.after(300, () => this.view.enableRainbowButton());
  }

  actionRainbowButtonTap(): void {
    if (!this.state.buttonEnable) return;
    Object.assign(this.state, { buttonEnable: false, tasksList: Array(PINS).fill(0), time: RAINBOW });
    this.view.activateRainbow();
    this.letShine();
    this.enterDraw();
  }

  private enterDraw(): void {
    const { analytics, now, social } = this.game.ports;
    if (!social.contest || !isOpen(social.contest, now())) return;
    this.isInDraw = true;
    this.view.getYandexStation();
    analytics.trackEvent('yandexMiniGo', { uid: social.contest.player });
  }

  /** Shows the rainbow as long as it has time left. */
  private letShine(): void {
    const { rainbows } = this.game.farm;
    this.state.isRainbow = runs(this.state.time);
    this.drawTime();
    if (this.state.isRainbow) rainbows.rainbowOn();
    else rainbows.rainbowOff();
  }

  private drawTime(): void {
    this.view.timerUpdate(timeLeft(this.state.time));
  }
}
