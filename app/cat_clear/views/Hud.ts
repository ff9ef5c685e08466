// The counters of a running round (kittens, time, score and coins) and its pause button.
import type Phaser from 'phaser';
import { pop } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Round } from '../rules/round.ts';
import { formatTime } from '../rules/times.ts';
import { coinCounter } from './coin-counter.ts';
import { write } from './lettering.ts';

/** With this many seconds left, the time changes its colour to hurry the player. */
const LAST_SECONDS = 5;
const HURRY = '#ffd23b';

export class Hud {
  private readonly group: Phaser.GameObjects.Container;
  private readonly textKittens: Phaser.GameObjects.Text;
  private readonly textTime: Phaser.GameObjects.Text;
  private readonly textScore: Phaser.GameObjects.Text;
  private readonly pause: Phaser.GameObjects.Image;

  constructor(state: State, data: { gold: number }, pause: () => void) {
    const picture = (x: number, key: string) => state.add.image(x, 8, key).setOrigin(0);
    this.textKittens = write(state, 125, 17, 0, 30);
    this.textTime = write(state, 322, 17, formatTime(0), 30);
    this.textScore = write(state, 542, 12, 0, 40);
    this.pause = tap(picture(884, 'GUIpause'), 'GUIpause', pause, { margin: 12 });
    this.group = state.add.container(0, 0, [
      ...[picture(38, 'GUIkittens'), this.textKittens],
      ...[picture(218, 'GUItime'), this.textTime],
      ...[picture(416, 'GUIscore'), this.textScore],
      ...[picture(658, 'GUIcoins'), coinCounter(state, 745, 17, 30, data)],
      this.pause,
    ]);
    this.hide();
  }

  open(): void {
    this.group.setVisible(true);
  }

  hide(): void {
    this.group.setVisible(false);
  }

  show({ scoreKittens, scoreCurrentScore, timeLeft, gameEnded, isPaused }: Round): void {
    this.pause.setVisible(!gameEnded);
    // Until the menu has left, the round is still paused, and a tap on the pause button would be lost.
    if (this.pause.input) this.pause.input.enabled = !isPaused;
    this.showTime(Math.round(timeLeft / 1000));
    this.textScore.setText(String(scoreCurrentScore));
    if (this.textKittens.text === String(scoreKittens)) return;
    pop(this.textKittens.setText(String(scoreKittens)), { from: 1, peak: 1.4 });
  }

  private showTime(seconds: number): void {
    const time = formatTime(seconds);
    if (this.textTime.text === time) return;
    this.textTime.setText(time).setColor(seconds <= LAST_SECONDS ? HURRY : '#ffffff');
  }
}
