// The shooter's home screen.
import { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';

export class MainMenu extends State {
  create(): void {
    tap(this.add.image(180, 300, 'menuBtnPlay'), 'menuBtnPlay', () => this.page.go('Game'));
  }
}
