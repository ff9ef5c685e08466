// The first step of the page: the phone's splash screen makes way for ours.
import { State } from '../../kit/state.ts';
import { Social } from '../social/social.ts';

export class Boot extends State {
  create(): void {
    this.page.shell.hideSplashScreen();
  }

  /** A social platform may still be handing over the player's record. */
  override update(): void {
    if (Social.ready) this.page.go('Preloader');
  }
}
