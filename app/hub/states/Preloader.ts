// The loading screen: islands pass by, with a percentage, until the main menu's pictures are there.
import type Phaser from 'phaser';
import { State } from '../../kit/screen/state.ts';
import { ISLANDS } from '../assets.ts';
import { goOnBeside } from '../views/background.ts';
import { PERCENT } from '../views/lettering.ts';

const EACH_ISLAND = 2000;
/**
 * Each island is fetched this many milliseconds before its turn: no earlier, since the player may never see
 * it, and never two at once.
 */
const FETCH_AHEAD = 800;

export class Preloader extends State {
  private island!: Phaser.GameObjects.Image;
  private percent!: Phaser.GameObjects.Text;
  private nextIsland = 2;

  create(): void {
    this.nextIsland = 2;
    this.island = this.add.image(270, 0, 'ostr1').setOrigin(0.5, 0);
    this.percent = this.write(270, 750, '0%', PERCENT).setOrigin(0.5);
    const sea = this.add.container(0, 0, this.island);
    this.place(sea, () => {
      sea.setScale(this.page.scale.scaleRatioMax);
      goOnBeside(this, this.island.texture.key);
    });
    this.scaleToFit(this.add.container(0, 0, this.percent));
    this.time.addEvent({ delay: EACH_ISLAND, loop: true, callback: () => this.chancheBg() });
    this.fetchSoon();
    this.page.go('MainMenu');
  }

  override showLoading(percent: number): void {
    this.percent.setText(`${percent}%`);
  }

  private fetchSoon(): void {
    const island = `ostr${this.nextIsland}`;
    this.time.delayedCall(
      EACH_ISLAND - FETCH_AHEAD,
      () => void this.page.pictures.load('Preloader', [island]),
    );
  }

  /** Shows the next island, if it has loaded. If not, the slow connection is left to the menu's pictures. */
  private chancheBg(): void {
    const key = `ostr${this.nextIsland}`;
    if (!this.textures.exists(key)) return;
    const left = this.island.texture.key;
    this.island.setTexture(key);
    goOnBeside(this, key);
    this.page.pictures.free('Preloader', [left]);
    this.nextIsland = (this.nextIsland % ISLANDS) + 1;
    this.fetchSoon();
  }
}
