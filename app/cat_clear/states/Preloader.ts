// The loading screen: the title drops in, and a bar fills until the first round's pictures are there.
import type Phaser from 'phaser';
import { settings } from '../../kit/outside/settings.ts';
import { knownVkPlayer } from '../../kit/page/vk-player.ts';
import { Bar } from '../../kit/screen/bar.ts';
import { State } from '../../kit/screen/state.ts';
import { session } from '../session.ts';
import { write } from '../views/lettering.ts';

const TITLE = { x: 130, y: 300, drops: 1500 };
const LABEL_STAYS = 3000;

export class Preloader extends State {
  private bar!: Bar;
  /** Bar and label; hidden while the player is asked to sign in to VK. */
  private progress!: Phaser.GameObjects.Container;

  create(): void {
    const { lang, language } = session;
    this.add.image(0, 0, 'preloaderBackground').setOrigin(0);
    const title = this.add.image(TITLE.x, 0, language === 'ru' ? 'preloaderTitle' : 'preloaderTitleEn');
    this.tweens.add({
      targets: title.setOrigin(0),
      y: TITLE.y,
      duration: TITLE.drops,
      ease: 'Bounce.easeOut',
    });
    const slot = this.add.image(278, 430, 'preloaderBar').setOrigin(0);
    this.bar = new Bar(this.add.image(294, 444, 'preloaderSprite').setOrigin(0));
    this.bar.length = 0;
    const label = write(this, 480, 502, '', 23);
    this.progress = this.add.container(0, 0, [slot, this.bar.picture, label]);
    this.showLabels(label, lang.PRELOADER_LABELS);
    if (settings.catRescue.signsIn && !knownVkPlayer()) void this.askWho();
    else this.page.go('MainMenu');
  }

  override showLoading(percent: number): void {
    this.bar.length = (this.bar.full * percent) / 100;
  }

  private async askWho(): Promise<void> {
    const { askToSignIn } = await import('../views/sign-in.ts');
    this.progress.setVisible(false);
    await askToSignIn(this, session.lang);
    this.progress.setVisible(true);
    this.page.go('MainMenu');
  }

  private showLabels(label: Phaser.GameObjects.Text, labels: readonly string[]): void {
    let next = 0;
    const show = () => void label.setText(labels[next++ % labels.length]!);
    show();
    this.time.addEvent({ delay: LABEL_STAYS, loop: true, callback: show });
  }
}
