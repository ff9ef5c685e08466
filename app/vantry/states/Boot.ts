// The first step of the page: the phone's splash screen makes way for ours.
import { State } from '../../kit/state.ts';

export class Boot extends State {
  create(): void {
    this.page.shell.hideSplashScreen();
    this.page.go('Preloader');
  }
}
