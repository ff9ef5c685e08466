// The loading screen.
import { State } from '../../kit/state.ts';

export class Preloader extends State {
  create(): void {
    this.page.go('MainMenu');
  }
}
