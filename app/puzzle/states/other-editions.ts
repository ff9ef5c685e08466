// Shows what the island has only for testers and in other editions: a list of all levels, the levels to test,
// and the friends and best players of a social network.
import type Phaser from 'phaser';
import { attempt } from '../../kit/outside/attempt.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { State } from '../../kit/screen/state.ts';
import { withDots } from '../../kit/screen/waiting.ts';
import { isSocial, platform, runTestMenu, runTestSystem, urlParams } from '../editions.ts';
import { bestOf, friendsOf } from '../leaderboard.ts';
import { titlePicture } from '../level-reports.ts';
import { player } from '../player.ts';
import { getNumLevelByCID, LEVEL_MAPS } from '../rules/tables/level-order.ts';
import type { LevelEnd } from '../screen-data.ts';
import { askForStanding } from '../testing-system.ts';
import { LevelList } from '../views/island/LevelList.ts';
import { type Leaderboard, leaderboardButtons, openLeaderboard } from '../views/island/leaderboard.ts';
import { openTesting } from '../views/island/testing.ts';

export interface ExtrasPlan {
  island: State;
  /** The container of the island's plates and buttons. */
  over: Phaser.GameObjects.Container;
  end: Partial<LevelEnd>;
  chooseLevel: (level: number | undefined) => void;
}

export async function showExtras(plan: ExtrasPlan): Promise<void> {
  if (runTestSystem) await testLevels(plan);
  else {
    if (runTestMenu) listLevels(plan);
    if (platform === 'FB') settleIn(plan);
    if (isSocial) await showLeaderboardButtons(plan);
  }
}

function listLevels({ island, over, chooseLevel }: ExtrasPlan): void {
  const { group } = new LevelList(island, LEVEL_MAPS, (cid) => chooseLevel(getNumLevelByCID(cid)));
  island.children.moveBelow(group, over);
}

async function testLevels({ island, end, chooseLevel }: ExtrasPlan): Promise<void> {
  const standing = await askForStanding(end);
  if (island.isHere) openTesting(island, standing, () => chooseLevel(standing.takeLevel()));
}

/** Asks new players to allow messages from the game, and after the first level offers a shortcut to it. */
function settleIn({ island }: ExtrasPlan): void {
  const { network } = island.page;
  if (player.dataBD.level === 1) attempt(() => network.allowMessages());
  if (player.dataBD.level === 2) network.suggestShortcut();
}

async function showLeaderboardButtons({ island, over }: ExtrasPlan): Promise<void> {
  const acts = actsOn(island);
  const came = await island.page.pictures.load(island.scene.key, ['socialButtons']);
  if (!came || !island.isHere) return;
  over.add(leaderboardButtons(island, (which) => attempt(acts[which])));
}

const BUILD = 'Построй и укрась свой необитаемый остров!';
const POST = 'Собирай яркие цепочки, находи друзей и узнай, что скрывают джунгли!';
const SHARED = 'Bromwake: a great game for the whole family!';
/** The score that opens the network's own list of the best players. */
const RESULT = 100;

/** The actions of the two buttons. Only VK's site tells enough about people to list them in the game. */
function actsOn(island: State): Record<Leaderboard, () => unknown> {
  const { network, shell } = island.page;
  if (platform === 'FB') {
    return {
      friends: () => network.invite(''),
      best: async () => network.post({ text: SHARED, picture: await titlePicture() }),
    };
  }
  if (platform === 'OK') {
    const post = { text: POST, title: BUILD, picture: settings.ok.picture };
    return { friends: () => network.invite(BUILD), best: () => network.post(post) };
  }
  if (urlParams.platform === 'web') {
    return {
      friends: () => openList(island, 'friends', () => friendsOf(network)),
      best: () => openList(island, 'best', () => bestOf(network, player.dataBD.time_first)),
    };
  }
  return {
    friends: () => shell.openInAppBrowser(settings.links.community),
    best: () => network.showLeaderboard(RESULT),
  };
}

async function openList(
  island: State,
  which: Leaderboard,
  listed: () => ReturnType<typeof friendsOf>,
): Promise<void> {
  const people = await withDots(
    island,
    listed().catch(() => []),
  );
  if (island.isPlayed) openLeaderboard(island, which, people);
}
