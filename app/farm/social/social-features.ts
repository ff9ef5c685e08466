// Makes the farm's `SocialFeatures` for each network: what the network offers, and what its players can send.
import { attempt } from '../../kit/outside/attempt.ts';
import { dataUrlOf, type FacebookInstant } from '../../kit/outside/social/facebook-instant.ts';
import type { Network, Person } from '../../kit/outside/social/network.ts';
import type { NetworkName } from '../network.ts';
import type { Contest } from '../rules/social/contest.ts';
import { type News, noSocialFeatures, type SocialFeatures } from '../rules/social/social-features.ts';
import * as messages from './messages.ts';

interface Neighbourhood {
  me?: Person;
  friends?: readonly Person[];
  /** Called when the player has agreed to get messages. */
  allowed?: () => void;
  contest?: Contest;
}

type Home = 'ok' | 'vk';

/** The network behind a build's name; null for networks that have only one build. */
export const homeOf = (name: NetworkName): Home | null =>
  name.startsWith('ok') ? 'ok' : name.startsWith('vk') ? 'vk' : null;

export function socialFeaturesOf(
  name: NetworkName,
  network: Network,
  { me, friends = [], allowed = () => {}, contest }: Neighbourhood = {},
): SocialFeatures {
  const home = homeOf(name);
  const isFacebook = name === 'fbInstant';
  return {
    ...noSocialFeatures,
    firstName: me?.first_name ?? '',
    friends: friends.map(({ id, portrait: avatar }) => ({ id, avatar })),
    invites: home !== null || isFacebook || name === 'yandex',
    forbidsInvites: name === 'poki',
    hasLeaderboard: home === 'vk',
    sharesLevels: home !== null || isFacebook,
    sharesHarvests: isFacebook,
    sendsMessages: home !== null || isFacebook,
    tellsOfGifts: home !== null,
    breaksAtPanels: name === 'gd' || name === 'poki',
    contest: contest ?? null,

    launchFullscreen: () => network.goFullscreen(),
    suggestDesktopIcon: () => network.suggestShortcut(),
    addToFavorites: () => network.addToFavourites(),
    happyTime: () => network.celebrate(),
    showLeaderBoardBox: (points) => network.showLeaderboard(points),
    showInvite: () => attempt(() => network.invite(messages.INVITATION)),
    showNotification(friend) {
      const known = friends.find(({ id }) => id === friend);
      // On OK the player chooses in the network's own window who gets the message.
      if (home === 'ok') return network.tell([], messages.GIFT);
      return network.tell(friend ? [friend] : [], messages.praise(known?.first_name));
    },
    async openMessagesPermission() {
      await network.allowMessages();
      allowed();
    },
    sharePost: (news) => attempt(() => share(news, home, network)),
  };
}

async function share(news: News, home: Home | null, network: Network): Promise<void> {
  if (home && news.kind === 'level') {
    await network.post(messages.levelPost(home, news));
    return;
  }
  const picture = await dataUrlOf('wideLoading-0.webp');
  if (news.kind === 'market') (network as FacebookInstant).update(messages.harvestNews(news.seeds, picture));
  else await network.post({ text: messages.levelText(document.documentElement.lang, news.level), picture });
}
