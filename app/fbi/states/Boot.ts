// The page's first state: starts the reports to us, and names the friends on the map.
import { State } from '../../kit/screen/state.ts';
import { FriendsData } from '../friends.ts';
import { hearPushes } from '../services/push.ts';
import { report, startReports } from '../services/reports.ts';
import { system } from '../services/system.ts';
import { UserData } from '../user-data.ts';

export class Boot extends State {
  create(): void {
    void startReports(this.page);
    if (UserData.settings.privacy === 0) report('trainingNew', { step: '1' });
    // An iPhone asks the player to allow messages: that waits until the first level is solved.
    if (UserData.game.level > 1) hearPushes();
    if (system.platform === 'ok')
      void import('../social/orientation.ts').then(({ askToTurn }) => askToTurn());
    FriendsData.setFakeNames();
    this.page.go('Preloader');
  }
}
