// The loading screen: a bar under a book of wonders fills until the map's pictures are there.
import { settings } from '../../kit/outside/settings.ts';
import { Bar } from '../../kit/screen/bar.ts';
import { State } from '../../kit/screen/state.ts';
import { gameData } from '../session.ts';
import { EMBLEM, showRoom } from '../views/room.ts';

export class Preloader extends State {
  private bar!: Bar;

  create(): void {
    const picture = (x: number, y: number, key: string) => this.add.image(x, y, key).setOrigin(0);
    this.bar = new Bar(picture(366, 323, 'preloaderLoaderProgress'));
    showRoom(this, 'preloader').add([
      picture(129, 59, 'preloaderDesk'),
      picture(359, 317, 'preloaderLoader'),
      this.bar.picture,
      picture(EMBLEM.x, EMBLEM.y, 'preloaderLogo'),
    ]);
    this.showLoading(0);
    this.page.sounds.isOn = gameData.sound;
    this.page.go(settings.menus.levelQuiz ? 'MainMenu' : 'LevelSelect');
  }

  override showLoading(percent: number): void {
    this.bar.length = (this.bar.full * percent) / 100;
  }
}
