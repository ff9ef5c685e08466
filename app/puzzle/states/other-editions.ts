// What the island shows in editions that no player of the app gets: all levels on a list, levels to be tested, and the
// neighbours from the social network.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { hasNeighbours, runTestMenu, runTestSystem } from '../editions.ts';
import { bestOf, friendsOf } from '../neighbours.ts';
import type { LevelEnd } from '../play.ts';
import { player } from '../player.ts';
import { getNumLevelByCID, LEVEL_MAPS } from '../rules/tables/plot.ts';
import { askForStanding } from '../testing-system.ts';
import { LevelList } from '../views/island/LevelList.ts';
import { neighboursButtons, openNeighbours } from '../views/island/neighbours.ts';
import { openTesting } from '../views/island/testing.ts';
import { showWaiting } from '../views/waiting.ts';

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
    if (hasNeighbours) await showNeighbours(sleeper);
  }
}

function listLevels({ island, over, chooseLevel }: Sleeper): void {
  const { group } = new LevelList(island, LEVEL_MAPS, (cid) => chooseLevel(getNumLevelByCID(cid)));
  island.children.moveBelow(group, over);
}

async function testLevels({ island, end, chooseLevel }: Sleeper): Promise<void> {
  const standing = await askForStanding(end);
  if (island.scene.isActive()) openTesting(island, standing, () => chooseLevel(standing.takeLevel()));
}

async function showNeighbours({ island, over }: Sleeper): Promise<void> {
  const { network, pictures } = island.page;
  const lists = {
    friends: () => friendsOf(network),
    best: () => bestOf(network, player.dataBD.time_first),
  };
  const open = async (which: keyof typeof lists) => {
    const waiting = showWaiting(island);
    const people = await lists[which]().catch(() => []);
    waiting.destroy();
    if (island.isPlayed) openNeighbours(island, which, people);
  };
  const came = await pictures.load(island.scene.key, ['socialButtons']);
  if (came && island.scene.isActive()) over.add(neighboursButtons(island, (which) => void open(which)));
}
