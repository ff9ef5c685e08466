// Every page's first state.
import { State } from '../screen/state.ts';

export class Boot extends State {
  create(): void {
    this.page.go('Preloader');
  }
}
