// The page's first moment: the makers hear who has come, and the friends on the map get their names.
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
    // The phone asks the player's leave for messages: not before he has solved something.
    if (UserData.game.level > 1) hearPushes();
    if (system.platform === 'ok')
      void import('../social/orientation.ts').then(({ askToTurn }) => askToTurn());
    FriendsData.setFakeNames();
    this.page.go('Preloader');
  }
}
