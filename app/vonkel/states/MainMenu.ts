// The main menu of the editions for social networks: a button to the level map, the best players, and a daily
// reward. The app opens with the map instead; `gc.page.go('MainMenu')` in the console leads here.
import { attempt } from '../../kit/outside/attempt.ts';
import { signIn as enterGameService, withGameService } from '../../kit/outside/game-service.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { Network } from '../../kit/outside/social/network.ts';
import type { VkGroups } from '../../kit/outside/social/vk-people.ts';
import { knownVkPlayer } from '../../kit/page/vk-player.ts';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { gameData, language, platform } from '../session.ts';
import { signIn, signOut } from '../social/phone.ts';
import { START, START_SHADOW } from '../views/lettering.ts';
import { openCommunity } from '../views/menu/community.ts';
import { openDayBonus } from '../views/menu/day-bonus.ts';
import { openLeaders } from '../views/menu/leaders.ts';
import { menuTextsOf } from '../views/menu/texts.ts';
import { CORNER, EMBLEM, showButtons, showRoom } from '../views/room.ts';

const texts = menuTextsOf(language);

/** The energy of the daily reward, and what each friend who plays adds to it on VK's and OK's own sites. */
const DAY_BONUS = { energy: 10, friend: 1 };

/** VK's answer to a game that may not see the player's friends. */
const NO_FRIENDS_LIST = `Нет прав для получения списка друзей: apps.getFriendsList

VKError (API errorVKError (code: 15; ; Access denied: no access to call this method))`;

export class MainMenu extends State {
  create(): void {
    const { add } = this;
    const start = add.image(480, 354, 'mainmenuPlayBtn');
    showRoom(this, 'mainmenu').add([
      add.image(129, 59, 'mainmenuDesk').setOrigin(0),
      add.image(EMBLEM.x, EMBLEM.y, 'mainmenuLogo').setOrigin(0),
      add.image(329, 288, 'mainmenuBtnLight').setOrigin(0),
      tap(start, 'mainmenuPlayBtn', () => this.page.go('LevelSelect')),
      this.write(479, 353, texts.mainmenuStart, START_SHADOW).setOrigin(0.5),
      this.write(478, 350, texts.mainmenuStart, START).setOrigin(0.5),
    ]);
    const leaders = add.image(0, 0, 'menuLeaderboardBtn');
    leaders.setVisible(Boolean(gameData.userData || settings.leaderboards.levelQuiz));
    showButtons(this, [tap(leaders, 'menuLeaderboardBtn', () => this.initLeader(), CORNER)]);
    this.checkDayBonus();
  }

  /**
   * Opens the best players' lists. Without a social network, the phone's own leaderboard opens, if any: the first
   * tap may only sign the player in there.
   */
  private initLeader(): void {
    if (!gameData.userData) {
      withGameService(
        settings.leaderboards.levelQuiz,
        (games, leaderboardId) => games.showLeaderboard({ leaderboardId }),
        enterGameService,
      );
      return;
    }
    if (gameData.inviteFriendsData.length === 0) alert(NO_FRIENDS_LIST);
    openLeaders(this, texts, gameData, ({ id }) => this.invite(id));
  }

  private checkDayBonus(): void {
    if (gameData.dayBonus !== 0) return;
    const isOnSite = platform === 'vk' || platform === 'ok';
    // The list also has the player.
    const friends = isOnSite ? Math.max(0, gameData.highFriendsScoresUsers.length - 1) : null;
    gameData.dayBonus = 1;
    gameData.addEnergy(DAY_BONUS.energy + DAY_BONUS.friend * (friends ?? 0));
    openDayBonus(this, { texts, friends, invite: () => this.invite() });
  }

  private invite(friend?: string): void {
    gameData.invite?.(texts.friendsMsg, friend);
  }

  /**
   * Opens the player's VK account and communities; only the console calls this.
   * A player who has signed in on the phone before is signed in again.
   */
  async popupVk(): Promise<void> {
    const phone = knownVkPlayer() ? await signIn(gameData).catch(() => null) : null;
    const { community, page, games, gamesPage } = settings.vk;
    const restart = (change: Promise<unknown>) => attempt(() => change.then(() => this.page.go('Preloader')));
    openCommunity(this, {
      texts,
      me: gameData.userData,
      communities: { vkGroup: { id: community, page }, vkGames: { id: games, page: gamesPage } },
      groups: phone ?? this.groups,
      signIn: () => restart(signIn(gameData)),
      signOut: () => phone && restart(signOut(gameData, phone)),
      joined: () => void this.popupVk(),
    });
  }

  /** Access to VK's communities. Only VK's own site gives it; elsewhere it is null. */
  private get groups(): VkGroups | null {
    const { network } = this.page;
    return 'isMember' in network ? (network as Network & VkGroups) : null;
  }
}
