// The player's friends and fellow players on OK. The shipped page is set up for no platform: then nothing is called.
import { settings } from '../../kit/outside/settings.ts';
import { wholeIn } from '../../kit/rules/shape.ts';
import { GameData } from '../game-data.ts';
import { tableFrom } from '../rules/business.ts';
import { GlobalSettings } from '../session.ts';
import { type Ok, type OkNews, openOk } from './ok.ts';
import { askScores, type PlayerRecord, refplaceOf, type ScoreList } from './score-server.ts';

const NAMES = ['first_name', 'last_name'] as const;
type Field = (typeof NAMES)[number] | 'pic50x50' | 'pic128x128' | 'uid';
type User = Partial<Record<Field, string>>;

const INVITATION = 'Вступай в ряды Zuvovavod! Выиграй $1 000 000 в легендарной игре "Горвейн"';
const MOST_INVITED = 10;

export const Social = {
  uid: '',
  first_name: '',
  last_name: '',
  photo_50: '',
  photo_100: '',
  /** The loading screen waits for this. */
  ready: false,
  urlParams: {} as Record<string, string>,
  highScoresInfo: null as { response: User[] } | null,
  highFriendsScoresInfo: null as { response: User[] } | null,
  highFriendsScoresInviteInfo: null as { response: User[] } | null,
  lastGorvaneInfo: null as { response: User[] } | null,
  ok: { ads: { ready: false }, frUidsString: '', innerHeight: 800 } satisfies OkNews & {
    frUidsString: string;
  },

  /** Whatever the platform refuses, the page goes on with what the device knows. */
  async init(): Promise<void> {
    try {
      if (settings.ok.kit) await enter();
    } catch (reason) {
      console.log('OK is not available:', reason);
    }
    Social.ready = true;
  },

  inviteFromCall(): void {
    platform?.invite(INVITATION);
  },
};

let platform: Ok | null = null;

async function enter(): Promise<void> {
  GlobalSettings.platform = settings.ok.kit === 'phone' ? 'okInstant' : 'okWeb';
  // A plus in the platform's keys is no blank.
  Social.urlParams = Object.fromEntries(new URLSearchParams(location.search.replaceAll('+', '%2B')));
  platform = openOk(Social.ok);
  if (!platform) throw new Error('its kit is missing');
  await platform.start(Social.urlParams);
  await getUserInfo(platform);
  platform.startAds();
  const { uids } = await platform.call<{ uids: string[] }>('friends.getAppUsers');
  Social.ok.frUidsString = uids.join(',');
  await login();
  GameData.highScoresList = await scores('getHighScores');
  GameData.highFriendsScoresList = await scores('getHighFriendsScores', {
    friends_list: Social.ok.frUidsString,
  });
  GameData.lastGorvane = await scores('lastGorvane');
  await getUsersInfo(platform);
}

async function getUserInfo(ok: Ok): Promise<void> {
  const fields = [...NAMES, 'pic50x50', 'pic128x128'].join(', ');
  const user = await ok.call<Record<Field, string>>('users.getCurrentUser', { fields });
  const { uid, first_name, last_name, pic50x50, pic128x128 } = user;
  Object.assign(Social, { uid, first_name, last_name, photo_50: pic50x50, photo_100: pic128x128 });
}

/** Every request names the player and carries his session. */
function scores<Reply = ScoreList>(method: string, query: Record<string, string> = {}): Promise<Reply> {
  const { session_key = '', auth_sig = '' } = Social.urlParams;
  return askScores(method, { logged_user_id: Social.uid, ...query, session_key, auth_sig });
}

/** The server's record takes the place of the device's. */
async function login(): Promise<void> {
  const { response } = await scores<{ response: PlayerRecord[] }>('login', {
    platform: GlobalSettings.platform,
    refplace: refplaceOf(Social.urlParams.custom_args),
  });
  const { money, questions, last_login, round, host2, host3, invest } = response[0]!;
  if (String(invest) !== '0') GameData.inv = tableFrom(JSON.parse(String(invest)));
  Object.assign(GameData, {
    money: wholeIn(String(money)) ?? 0n,
    questions: Number(questions) || 0,
    last_login: String(last_login),
    round: Number(round) || 0,
    host2: String(host2) === 'true',
    host3: String(host3) === 'true',
  });
}

async function getUsersInfo(ok: Ok): Promise<void> {
  const look = (ids: string[], ...pictures: Field[]) =>
    ok.call<User[]>('users.getInfo', { uids: ids.join(','), fields: [...NAMES, ...pictures].join(', ') });
  /** The players of a list, in its order; whom the platform doesn't know is left out. */
  const playersOf = async (list: ScoreList | null, picture: Field) => {
    const ids = (list?.response ?? []).map(({ user_id }) => user_id);
    const users = await look(ids, picture);
    const known = ids.flatMap((id) => users.filter(({ uid }) => uid === id));
    return {
      response: known.map((user) =>
        Object.fromEntries([...NAMES, picture, 'uid' as const].map((field) => [field, user[field]])),
      ),
    };
  };
  Social.highScoresInfo = await playersOf(GameData.highScoresList, 'pic50x50');
  Social.highFriendsScoresInfo = await playersOf(GameData.highFriendsScoresList, 'pic50x50');
  const friends = await ok.call<string[]>('friends.get');
  Social.highFriendsScoresInviteInfo = {
    response: await look(friends.slice(0, MOST_INVITED), 'pic50x50', 'pic128x128'),
  };
  Social.lastGorvaneInfo = await playersOf(GameData.lastGorvane, 'pic128x128');
}
