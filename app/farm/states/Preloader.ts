// The loading screen, until the farm's pictures are there.
import { State } from '../../kit/screen/state.ts';
import { platform } from '../network.ts';
import { showInterstitial } from '../services/ports.ts';
import { letters } from '../views/lettering.ts';
import { build, picture } from '../views/pieces/build.ts';
import { isWide } from '../views/wide.ts';

/** Width of the full bar, and the way that its right end travels, in design units. */
const [FULL, END] = [240, 238];

export class Preloader extends State {
  private progress: (percent: number) => void = () => {};

  create(): void {
    this.drawMorning();
    this.progress = this.drawBar();
    // Yandex shows an ad before the first screen.
    if (platform === 'yandex') showInterstitial(this.page);
    this.page.go('Game');
  }

  override showLoading(percent: number): void {
    this.progress(percent);
    this.page.network.loading(percent);
  }

  private drawMorning(): void {
    const key = isWide(this.page.scale) ? 'preloaderPatternWide' : 'preloaderPatternPattern';
    const morning = this.add.image(0, 0, key).setOrigin(0.5, 1);
    this.place(morning, () => {
      const { realHeight, realWidth } = this.page.scale;
      morning.setPosition(realWidth / 2, realHeight).setScale(Math.max(1, realWidth / morning.width));
    });
  }

  private drawBar(): (percent: number) => void {
    const bar = this.add.container();
    const { fill, right } = build(bar, {
      back: picture(0, 0, 'preloaderAtlas', 'preloaderBarBack'),
      fill: picture(11, 0, 'preloaderAtlas', 'preloaderBarBarMiddle'),
      left: picture(0, 0, 'preloaderAtlas', 'preloaderBarBarLeft'),
      right: picture(10, 0, 'preloaderAtlas', 'preloaderBarBarRight'),
    });
    const progress = this.write(131, -22, '', letters(32, { edge: ['#3f8a24', 4] })).setOrigin(0.5);
    bar.add(progress);
    this.place(bar, () => {
      const { realHeight, realWidth } = this.page.scale;
      bar.setPosition(realWidth / 2 - 131, realHeight - 60);
    });
    const show = (percent: number) => {
      progress.setText(`${percent}%`);
      fill.setScale(((FULL / fill.width) * percent) / 100, 1);
      right.setX(10 + (END * percent) / 100);
    };
    show(0);
    return show;
  }
}
