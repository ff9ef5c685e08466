// The results at the end of a flight, and how they turn into coins.
import type Phaser from 'phaser';
import type { Panel } from '../../kit/screen/panel.ts';
import { tap } from '../../kit/screen/tap.ts';
import { countedOver, formatTime, type Tally } from '../rules/result.ts';
import type { Lang } from '../texts.ts';
import { Frame } from './Frame.ts';
import { CYAN } from './lettering.ts';

export class ResultFrame extends Frame {
  private readonly points: Phaser.GameObjects.Text;
  private readonly asteroids: Phaser.GameObjects.Text;
  private readonly coins: Phaser.GameObjects.Text;
  private age = 0;

  constructor(
    panel: Panel,
    texts: Lang,
    private readonly tally: Tally,
    goHome: () => void,
  ) {
    super(panel, 'resultFrame', texts.resultFrame);
    const { score, points, asteroidsDestroyed, secInGame } = tally;
    this.row('resultPoints', 24, 140, texts.resultPoints, score);
    this.points = this.row('resultAcc', 21, 210, texts.resultAcc, points);
    this.asteroids = this.row('resultDestroy', 24, 280, texts.resultDestroy, asteroidsDestroyed);
    this.row('resultTime', 24, 350, texts.resultTime, formatTime(secInGame));
    this.coins = this.row('resultCoins', 24, 420, texts.resultCoins, 0);
    tap(this.picture(18, 598, 'resultMenu'), 'resultMenu', goHome);
  }

  step(milliseconds: number): void {
    this.age += milliseconds;
    const { coins, points, asteroidsDestroyed } = countedOver(this.tally, this.age);
    this.coins.setText(String(coins));
    this.points.setText(String(points));
    this.asteroids.setText(String(asteroidsDestroyed));
  }

  /** Adds a row, and returns the text of its value. */
  private row(
    icon: string,
    x: number,
    y: number,
    label: string,
    value: string | number,
  ): Phaser.GameObjects.Text {
    this.picture(x, y, icon);
    this.text(78, y + 24, label, 18);
    return this.text(348, y + 24, String(value), 26, CYAN).setOrigin(1, 0.5);
  }
}
