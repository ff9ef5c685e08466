// What the island shows in editions that no player of the app gets: all levels on a list, levels to be tested, and the
// friends and the best of a social network.
import type Phaser from 'phaser';
import { attempt } from '../../kit/outside/attempt.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { State } from '../../kit/screen/state.ts';
import { withDots } from '../../kit/screen/waiting.ts';
import { isSocial, platform, runTestMenu, runTestSystem, urlParams } from '../editions.ts';
import { titlePicture } from '../level-reports.ts';
import { bestOf, friendsOf } from '../neighbours.ts';
import type { LevelEnd } from '../play.ts';
import { player } from '../player.ts';
import { getNumLevelByCID, LEVEL_MAPS } from '../rules/tables/plot.ts';
import { askForStanding } from '../testing-system.ts';
import { LevelList } from '../views/island/LevelList.ts';
import { type NeighbourList, neighboursButtons, openNeighbours } from '../views/island/neighbours.ts';
import { openTesting } from '../views/island/testing.ts';

export interface Sleeper {
  island: State;
  /** Plates and buttons. */
  over: Phaser.GameObjects.Container;
  end: Partial<LevelEnd>;
  chooseLevel: (level: number | undefined) => void;
}

export async function wake(sleeper: Sleeper): Promise<void> {
  if (runTestSystem) await testLevels(sleeper);
  else {
    if (runTestMenu) listLevels(sleeper);
    if (platform === 'FB') settleIn(sleeper);
    if (isSocial) await showNeighbours(sleeper);
  }
}

function listLevels({ island, over, chooseLevel }: Sleeper): void {
  const { group } = new LevelList(island, LEVEL_MAPS, (cid) => chooseLevel(getNumLevelByCID(cid)));
  island.children.moveBelow(group, over);
}

async function testLevels({ island, end, chooseLevel }: Sleeper): Promise<void> {
  const standing = await askForStanding(end);
  if (island.isHere) openTesting(island, standing, () => chooseLevel(standing.takeLevel()));
}

/** Newcomers may let the game write to them, and after the first level keep it at hand. */
function settleIn({ island }: Sleeper): void {
  const { network } = island.page;
  if (player.dataBD.level === 1) attempt(() => network.allowMessages());
  if (player.dataBD.level === 2) network.suggestShortcut();
}

async function showNeighbours({ island, over }: Sleeper): Promise<void> {
  const acts = actsOn(island);
  const came = await island.page.pictures.load(island.scene.key, ['socialButtons']);
  if (!came || !island.isHere) return;
  over.add(neighboursButtons(island, (which) => attempt(acts[which])));
}

const BUILD = 'Построй и укрась свой необитаемый остров!';
const POST = 'Собирай яркие цепочки, находи друзей и узнай, что скрывают джунгли!';
const SHARED = 'Bromwake: a great game for the whole family!';
/** The network's own list of the best opens with it. */
const RESULT = 100;

/** Only one network tells enough of people to list them; others have windows of their own. */
function actsOn(island: State): Record<NeighbourList, () => unknown> {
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
  which: NeighbourList,
  listed: () => ReturnType<typeof friendsOf>,
): Promise<void> {
  const people = await withDots(
    island,
    listed().catch(() => []),
  );
  if (island.isPlayed) openNeighbours(island, which, people);
}
