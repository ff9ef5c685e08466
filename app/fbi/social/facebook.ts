// The brain-teaser as one of Facebook's instant games: the network keeps the player's records, and the levels
// that friends have reached.
import { attempt } from '../../kit/outside/attempt.ts';
import {
  dataUrlOf,
  type FacebookInstant,
  openFacebookInstant,
} from '../../kit/outside/social/facebook-instant.ts';
import type { Network } from '../../kit/outside/social/network.ts';
import { welcome } from '../../kit/outside/social/players.ts';
import { codeOf } from '../../kit/rules/language.ts';
import { isRecord } from '../../kit/rules/shape.ts';
import { FriendsData, type SocialFeatures } from '../friends.ts';
import { system } from '../services/system.ts';
import { Lang } from '../texts/texts.ts';
import { type Records, UserData } from '../user-data.ts';
import { progressNews } from './progress-news.ts';
import { racerOf } from './racer.ts';

const SPOKEN = ['de', 'ru', 'en', 'fr', 'pt', 'es', 'it'];

export async function enterFacebook(): Promise<Network> {
  const network = await openFacebookInstant();
  if (!['ANDROID', 'IOS'].includes(network.device)) system.platform = 'fbiWeb';
  await network.begin();
  const code = codeOf(network.locale.replace('_', '-'));
  UserData.changeLangByCode(SPOKEN.includes(code) ? code : 'en');
  /** Whether the saved records could be read. Until then nothing is written over them. */
  let isRead = false;
  FriendsData.social = socialFeaturesOf(network, () => {
    if (isRead) network.keep({ dataGame: UserData.records() });
  });
  await welcome(network.load(), (kept) => {
    isRead = true;
    const { dataGame } = (isRecord(kept) ? kept : {}) as { dataGame?: Partial<Records> };
    if (dataGame) UserData.take(dataGame);
  });
  await welcome(FriendsData.updateFriends(), () => {});
  return network;
}

function socialFeaturesOf(network: FacebookInstant, keep: () => void): SocialFeatures {
  /** The picture that goes along with everything that the player shares. */
  const picture = dataUrlOf('bg.webp').catch(() => '');
  const tellAboutGame = async () => network.post({ text: Lang.str.shMsg, picture: await picture });
  /** A player outside any chat is asked to choose one; in a chat the invitation is posted there. */
  const invite = () => (network.isAlone() ? network.invite('') : tellAboutGame());
  return {
    face: '',
    async friends() {
      const me = await network.me();
      this.face = me.photo;
      const friends = (await network.bestFriends()).filter(({ person }) => person.id !== me.id);
      return friends.map(({ person, extra }) => racerOf(person, levelIn(extra)));
    },
    invite,
    request: invite,
    tellAboutGame,
    putUser() {
      const { level, score } = UserData.game;
      network.setScore(score, JSON.stringify({ level }));
      keep();
      attempt(async () => {
        const { first_name } = await network.me();
        if (level > 1) network.update(progressNews(first_name, level - 1, score, await picture));
      });
    },
    welcome: () => attempt(() => network.allowMessages()),
    report: (event, parameters) => network.report(event, parameters),
  };
}

/** Reads a friend's level from the text that `putUser` has saved beside the score. */
function levelIn(extra: string): string {
  try {
    return String((JSON.parse(extra) as { level?: unknown }).level ?? '');
  } catch {
    return '';
  }
}
