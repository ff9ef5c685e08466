// The first step of the page.
import { State } from '../../kit/state.ts';

export class Boot extends State {
  create(): void {
    this.page.go('Preloader');
  }
}
