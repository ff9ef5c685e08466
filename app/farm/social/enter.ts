// Opens the farm in a social network or on a games portal, with the player's friends and the farm saved there.
import { settings } from '../../kit/outside/settings.ts';
import type { Network, Person } from '../../kit/outside/social/network.ts';
import { welcome } from '../../kit/outside/social/players.ts';
import { reachGoal } from '../../kit/outside/web-counter.ts';
import type { NetworkName } from '../network.ts';
import type { Details } from '../rules/ports.ts';
import type { Contest } from '../rules/social/contest.ts';
import { networkHooks } from '../services/network-hooks.ts';
import { syncWithCloud } from './cloud-save.ts';
import { TITLE } from './messages.ts';
import { openSaveServer } from './save-server.ts';
import { homeOf, socialFeaturesOf } from './social-features.ts';

/** Opens each network. Only the code of the network that is opened gets loaded. */
const OPEN: Record<NetworkName, () => Promise<Network>> = {
  fbInstant: async () => (await import('../../kit/outside/social/facebook-instant.ts')).openFacebookInstant(),
  gd: async () => (await import('../../kit/outside/social/game-distribution.ts')).openGameDistribution(),
  okDesktop: async () => (await openOk())({ hasInterstitials: true }),
  okInstant: async () => (await openOk())({ hasInterstitials: true, isOnPhone: true }),
  poki: async () => (await import('../../kit/outside/social/poki.ts')).openPoki(),
  vkDesktop: async () => (await openVk())({ isOnPhone: false }),
  vkDirect: async () => (await openVk())({ isOnPhone: true }),
  yandex: async () => (await import('../../kit/outside/social/yandex.ts')).openYandex(TITLE),
};
const openOk = async () => (await import('../../kit/outside/social/ok-web.ts')).openOkWeb;
const openVk = async () => (await import('../../kit/outside/social/vk-bridge.ts')).openVkBridge;

export async function enter(name: NetworkName): Promise<Network> {
  const network = await OPEN[name]();
  const home = homeOf(name);
  networkHooks.social = socialFeaturesOf(name, network);
  networkHooks.trackEvent = (event, details) => count(home ?? name, event, details);
  if (home) {
    const server = openSaveServer(home, network.launch);
    const player = network.me();
    const firstName = player.then(
      ({ first_name }) => first_name,
      () => '',
    );
    await Promise.all([
      welcome(Promise.all([player, playingFriends(network)]), ([me, friends]) => {
        networkHooks.social = socialFeaturesOf(name, network, { me, friends, allowed: server.allowSend });
      }),
      syncWithCloud(firstName.then(server.login), everyFifth(server.putScore), server.player),
    ]);
  } else {
    if (name === 'yandex')
      networkHooks.social = socialFeaturesOf(name, network, { contest: await contestOn(network) });
    await syncWithCloud(network.load(), network.keep);
  }
  return network;
}

const playingFriends = (network: Network): Promise<Person[]> =>
  network
    .playingFriends()
    .then(network.people)
    .catch(() => []);

const contestOn = async (network: Network): Promise<Contest> => ({
  ...settings.yandex.contest,
  player: (await network.me()).id,
  isInvited: Boolean(network.launch.utm_station),
});

/** Passes on every fifth save only: the farm is saved once a second, too often for our server. */
function everyFifth<Farm>(keep: (farm: Farm) => void): (farm: Farm) => void {
  let saves = 0;
  return (farm) => {
    saves += 1;
    if (saves % 5 === 0) keep(farm);
  };
}

function count(home: string, event: string, { step, uid }: Details = {}): void {
  const counter = (settings.counters as Partial<Record<string, string>>)[home];
  if (event === 'tutorialStep') reachGoal(counter, `steep${step}`);
  if (event === 'yandexMiniGo') reachGoal(counter, 'Mini', { UserID: uid });
}
