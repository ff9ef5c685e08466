// The loading screen: farmer and scarecrow wait at the fence until the map's pictures are there.
import { Bar } from '../../kit/screen/bar.ts';
import { State } from '../../kit/screen/state.ts';
import { Lang } from '../texts/texts.ts';
import { letters } from '../views/lettering.ts';
import { belowNotch } from '../views/safe-area.ts';
import { showCountry } from '../views/show-view.ts';

const YARD = { width: 540, height: 960 };
const TITLE = { x: 270, y: 200 };

export class Preloader extends State {
  create(): void {
    const { add } = this;
    showCountry(this);
    this.showTitle();
    const bar = new Bar(add.image(114, 867, 'plBar').setOrigin(0));
    const percents = this.write(270, 894, '0%', letters(40)).setOrigin(0.5);
    const yard = add.container(0, 0, [
      add.image(0, 0, 'plEnv').setOrigin(0),
      add.image(114, 867, 'plBarLining').setOrigin(0),
      bar.picture,
      add.image(107, 860, 'plBarMask').setOrigin(0),
      percents,
    ]);
    this.place(yard, () => {
      const { realWidth, realHeight } = this.page.scale;
      const scale = realWidth / YARD.width;
      yard.setScale(scale).setPosition(0, Math.ceil(realHeight - YARD.height * scale) + 1);
    });
    const show = (percent: number) => {
      this.page.network.loading(percent);
      percents.setText(`${percent}%`);
      bar.length = (bar.full * percent) / 100;
    };
    show(0);
    void this.fetch(show);
  }

  /** Shows the game's name between the leaves at the top and the farmer's hat. */
  private showTitle(): void {
    const title = this.add.image(0, 0, 'plTitle', Lang.signs.title);
    this.place(title, () => {
      const { x, y, scale } = belowNotch(this.page.scale);
      title.setScale(scale).setPosition(x + TITLE.x * scale, y + TITLE.y * scale);
    });
  }

  private async fetch(onProgress: (percent: number) => void): Promise<void> {
    await this.page.prepare('Menu', onProgress);
    onProgress(100);
    this.page.go('Menu');
  }
}
