// The first state of every page that brings no `Boot` of its own.
import { State } from '../screen/state.ts';

export class Boot extends State {
  create(): void {
    this.page.go('Preloader');
  }
}
