// The loading screen: light, falling money and a percentage, until the menu's pictures are there.
import type Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import { State } from '../../kit/screen/state.ts';
import { showBeams } from '../views/beams.ts';
import { PROGRESS } from '../views/lettering.ts';
import { moneyRain } from '../views/money.ts';

/** Time of a whole turn of the light, in milliseconds. */
const TURN = 20_000;
const STAYS = 200;

export class Preloader extends State {
  private progress!: Phaser.GameObjects.Text;

  create(): void {
    this.scaleToCover(this.add.image(0, 0, 'preloadBg').setOrigin(0));
    const light = this.add.image(480, 180, 'preloadLight');
    this.tweens.add({ targets: light, angle: -360, duration: TURN, repeat: -1 });
    this.progress = this.write(480, 470, '0%', PROGRESS).setOrigin(0.5);
    const panel = this.add.container(0, 0, [
      light,
      this.add.image(480, 130, 'preloadLogo'),
      film(this, 480, 130, 'preloadBlik', { to: 54 }),
      this.progress,
    ]);
    this.scaleToFit(panel);
    showBeams(this, 'preloadLeftBeam', 'preloadRightBeam');
    this.scaleToCover(moneyRain(this));
    void this.startGame();
  }

  override showLoading(percent: number): void {
    this.progress.setText(`${percent}%`);
  }

  private async startGame(): Promise<void> {
    await this.page.prepare('MainMenu', (percent) => this.showLoading(percent));
    this.time.delayedCall(STAYS, () => this.page.go('MainMenu'));
  }
}
