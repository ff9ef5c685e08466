// The page's first state: a social platform may still be handing over the player's record.
import { State } from '../../kit/screen/state.ts';
import { Social } from '../social/social.ts';

export class Boot extends State {
  override update(): void {
    if (Social.ready) this.page.go('Preloader');
  }
}
