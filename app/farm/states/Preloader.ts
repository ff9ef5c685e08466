// The loading screen, until the farm's pictures are there.
import { State } from '../../kit/screen/state.ts';

export class Preloader extends State {
  create(): void {
    void this.page.prepare('Game').then(() => this.page.go('Game'));
  }
}
