// The loading screen, until the map's pictures are there.
import { State } from '../../kit/screen/state.ts';
import { letters } from '../views/lettering.ts';

export class Preloader extends State {
  create(): void {
    this.scaleToCover(this.add.image(0, 0, 'plBg').setOrigin(0));
    const progress = this.write(270, 830, '0%', letters(40)).setOrigin(0.5);
    this.scaleToFit(this.add.container(0, 0, [this.add.image(0, 0, 'plEnv').setOrigin(0), progress]));
    void this.fetch((percent) => progress.setText(`${percent}%`));
  }

  private async fetch(onProgress: (percent: number) => void): Promise<void> {
    await this.page.prepare('Menu', onProgress);
    this.page.go('Menu');
  }
}
