// The loading screen: light, falling money and a percentage, until the menu's pictures are there.
import type Phaser from 'phaser';
import { film } from '../../kit/film.ts';
import { State } from '../../kit/state.ts';
import { Beams } from '../views/Beams.ts';
import { PROGRESS } from '../views/lettering.ts';
import { moneyRain } from '../views/money.ts';

/** The light turns by 18 degrees a second, against the clock. */
const TURN = 20_000;
const STAYS = 200;

export class Preloader extends State {
  private background!: Phaser.GameObjects.Image;
  private panel!: Phaser.GameObjects.Container;
  private beams!: Beams;
  private money!: Phaser.GameObjects.Container;

  create(): void {
    this.background = this.add.image(0, 0, 'preloadBg').setOrigin(0);
    const light = this.add.image(480, 180, 'preloadLight');
    this.tweens.add({ targets: light, angle: -360, duration: TURN, repeat: -1 });
    const progress = this.write(480, 470, '0%', PROGRESS).setOrigin(0.5);
    this.panel = this.add.container(0, 0, [
      light,
      this.add.image(480, 130, 'preloadLogo'),
      film(this, 480, 130, 'preloadBlik', { to: 54 }),
      progress,
    ]);
    this.beams = new Beams(this, 'preloadLeftBeam', 'preloadRightBeam');
    this.money = moneyRain(this);
    this.gameResized();
    void this.startGame((percent) => progress.setText(`${percent}%`));
  }

  override gameResized(): void {
    super.gameResized();
    this.scaleToCover(this.background);
    this.scaleToFit(this.panel);
    this.beams.place();
    this.scaleToCover(this.money);
  }

  private async startGame(onProgress: (percent: number) => void): Promise<void> {
    await this.page.prepare('MainMenu', onProgress);
    this.time.delayedCall(STAYS, () => this.page.go('MainMenu'));
  }
}
