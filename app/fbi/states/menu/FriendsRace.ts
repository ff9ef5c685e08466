// The race with the friends on the map: the player earns coins by telling friends that they were overtaken.
import { attempt } from '../../../kit/outside/attempt.ts';
import { withTimeout } from '../../../kit/outside/timeout.ts';
import { FriendsData } from '../../friends.ts';
import { type Friend, friendsAt } from '../../rules/friends.ts';
import { isPin, pinOf } from '../../rules/journey.ts';
import { isFacebook, isVk } from '../../rules/platform.ts';
import { system } from '../../services/system.ts';
import { session } from '../../session.ts';
import { UserData } from '../../user-data.ts';
import type { Choice, FarmerTalk } from '../../views/FarmerTalk.ts';
import { FriendsPanel } from '../../views/FriendsPanel.ts';
import type { LevelMap } from '../../views/LevelMap.ts';
import { showerCoins } from '../../views/shower-coins.ts';
import { callFarmer } from './call-farmer.ts';
import type { MapScreen } from './screen.ts';

const COINS_EACH = 5;
// Times are in milliseconds.
const COMES_AFTER = 500;
/** From an answer until the buttons have gone. */
const ANSWERED = 900;
/** From when the buttons have gone until the farmer leaves. */
const LEAVES = { content: 500, refused: 1000 };
/** From when the buttons have gone until the coins are counted. */
const COUNTS_COINS = 1500;
/** Longest wait for a network's dialog: some never tell how it ended. */
const DIALOG_TIMEOUT = 60_000;
/** Left of the third pin, where the friends stand. */
const HAND = { x: 40, y: 910 };

export class FriendsRace {
  constructor(private readonly screen: MapScreen) {}

  /** Puts the friends beside the pins that they have reached. */
  placeOn(map: LevelMap): void {
    const { game } = UserData;
    const levels = new Set(FriendsData.fr.map(({ level }) => Number(level)));
    for (const level of levels) {
      const pin = pinOf(level, game.map);
      if (!isPin(pin)) continue;
      const friends = friendsAt(FriendsData.fr, level);
      map.addFriends(pin, friends.slice(0, 2), level, () => void this.showFriends(level));
    }
  }

  /** Call this when the marker has reached a new pin. Returns whether the farmer comes to talk of friends. */
  checkFriendsForOvertaking(): boolean {
    const overtaken = friendsAt(FriendsData.fr, UserData.game.level - 1);
    if (overtaken.length > 0 && session.needToReward === 1) {
      session.needToReward = 0;
      this.call((talk) => this.congratulate(talk, overtaken));
      return true;
    }
    const mayInvite = session.friendsInvite === 1 && FriendsData.canInvite(this.screen.page.shell);
    if (overtaken.length === 0 && mayInvite) {
      session.friendsInvite = 2;
      this.call((talk) => this.callForFriends(talk));
      return true;
    }
    return false;
  }

  /** Calls the farmer to comfort a player who falls back for the first time. Returns whether he comes. */
  comfort(): boolean {
    if (UserData.settings.alreadyRollback) return false;
    UserData.rollbackSave();
    this.call((talk) => {
      const { screen } = this;
      const { frRollback, frOk } = screen.texts;
      screen.play('audioFrRollback');
      const onEnd = () => talk.offer(frOk, () => this.leave(talk, LEAVES.content), 'frYesBtn');
      talk.say(frRollback, { gesture: 'speaks', size: 30, onEnd });
    });
    return true;
  }

  private call(onCome: (talk: FarmerTalk) => void): void {
    void callFarmer(this.screen, COMES_AFTER, onCome, ['friends']);
  }

  private congratulate(talk: FarmerTalk, overtaken: readonly Friend[]): void {
    const { screen } = this;
    const { texts } = screen;
    const count = overtaken.length;
    // VK doesn't allow games to pay players for telling their friends.
    const isPaid = !isVk(system.platform);
    const coins = COINS_EACH * count;
    const { name } = overtaken[0]!;
    const words = isPaid
      ? count === 1
        ? [texts.frOverOne1, name, texts.frOverOne2, coins, texts.frOverOne3]
        : [texts.frOverMany1, count, texts.frOverMany2, coins, texts.frOverMany3]
      : count === 1
        ? [texts.frOverOne1, name, 'теперь позади!']
        : [texts.frOverMany1, count, 'друзей!'];
    screen.play('audioFrOvertake');
    const reward = () => {
      // Add the coins before they fly: the player may leave meanwhile.
      if (isPaid) {
        UserData.addCoins(coins);
        UserData.putUser();
        showerCoins(screen, coins);
        screen.play('audioBnAward');
        screen.later(ANSWERED + COUNTS_COINS, () => screen.topBar.countCoins(coins, 10));
      }
      screen.play('audioFrRequest');
      talk.act('hints');
      this.leave(talk, LEAVES.content, () => UserData.game.level === 2 && this.pointAtFriends());
    };
    const { frInvite, frTell, frTell2 } = texts;
    const yes = isFacebook(system.platform) ? frInvite : isPaid ? frTell : frTell2;
    this.ask(talk, words.join(' '), yes, () => {
      const told = withTimeout('The friends', FriendsData.tellToFriends(overtaken), DIALOG_TIMEOUT);
      // The player may have left the map while the dialog was open.
      told.then(
        () => screen.isPlayed && reward(),
        () => screen.isPlayed && this.refuse(talk),
      );
    });
  }

  private refuse(talk: FarmerTalk): void {
    const { screen } = this;
    talk.refuse();
    screen.later(1000, () => screen.play('audioFrNo'));
    this.leave(talk, LEAVES.refused);
  }

  private callForFriends(talk: FarmerTalk): void {
    const { screen } = this;
    const { frNoFriends, frNoFriendsI } = screen.texts;
    screen.play('audioFrNoFriends');
    this.ask(talk, frNoFriends, frNoFriendsI, () => {
      attempt(() => FriendsData.inviteFriends(screen.page.shell));
      screen.play('audioFrShare');
      talk.act('hints');
      this.leave(talk, LEAVES.content);
    });
  }

  private ask(talk: FarmerTalk, question: string, yes: string, onYes: () => void): void {
    const { screen } = this;
    const choices: Choice[] = [
      { name: 'frYesBtn', key: 'dlYesBtn', x: 376, caption: yes, onTap: onYes },
      { name: 'frNoBtn', key: 'dlNoBtn', x: 164, caption: screen.texts.frNo, onTap: () => this.refuse(talk) },
    ];
    talk.say(question, { gesture: 'speaks', onEnd: () => talk.choose(choices) });
  }

  private leave(talk: FarmerTalk, after: number, onLeft: () => void = () => {}): void {
    const { screen } = this;
    screen.later(ANSWERED + after, () =>
      talk.close(() => {
        screen.block(false);
        onLeft();
      }),
    );
  }

  /** Shows a new player where the friends are. The next tap, wherever it is, opens their panel. */
  private pointAtFriends(): void {
    const { screen } = this;
    screen.block(true);
    const hand = screen.point(HAND.x, HAND.y);
    screen.input.once('pointerdown', () => {
      hand.destroy();
      screen.block(false);
      const panel = this.showFriends(2);
      screen.later(2000, () => panel.point());
    });
  }

  private showFriends(level: number): FriendsPanel {
    const { screen } = this;
    const { shell } = screen.page;
    const invite = () =>
      attempt(async () => {
        await FriendsData.inviteFriends(shell);
        // After a network's dialog the panel closes; after the device's share sheet it stays.
        if (FriendsData.social) panel.close();
      });
    const panel = new FriendsPanel(screen, {
      texts: screen.texts,
      level,
      friends: friendsAt(FriendsData.fr, level),
      invite: FriendsData.canInvite(shell) ? invite : null,
    });
    return panel;
  }
}
