// Brings in players who come through OK: our score server has their records, and is only read.
import { askServer, type Query } from '../../kit/outside/score-server.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { Network, Person } from '../../kit/outside/social/network.ts';
import { openOkPhone } from '../../kit/outside/social/ok-phone.ts';
import { openOkWeb } from '../../kit/outside/social/ok-web.ts';
import {
  meet,
  meetPlayers,
  refplaceOf,
  type ScoreServer,
  welcome,
} from '../../kit/outside/social/players.ts';
import type { PageArguments } from '../../kit/rules/page-arguments.ts';
import { wholeIn } from '../../kit/rules/shape.ts';
import { GameData } from '../game-data.ts';
import { tableFrom } from '../rules/business.ts';
import * as save from '../save.ts';

/** What the server knows of a player; `invest` is the player's business table as JSON, or "0". */
type PlayerRecord = Record<
  'money' | 'questions' | 'last_login' | 'round' | 'host2' | 'host3' | 'invest',
  string | number | boolean
>;

interface Server extends ScoreServer<PlayerRecord> {
  /** The latest winners of the top prize. */
  lastGorvane: ScoreServer<PlayerRecord>['getHighScores'];
}

export async function enterOk(platform: 'okWeb' | 'okInstant'): Promise<Network> {
  const network = platform === 'okInstant' ? await openOkPhone() : await openOkWeb();
  await welcome(bringPlayers(network, platform), (bring) => bring());
  return network;
}

async function bringPlayers(network: Network, platform: string): Promise<() => void> {
  let server!: Server;
  const { record, best, bestFriends } = await meetPlayers(network, (me) => {
    GameData.switchPlayer(me.id);
    server = serverFor(me, platform, network.launch);
    return server;
  });
  const lastGorvane = await meet(network, await server.lastGorvane().catch(() => []));
  return () => {
    takeRecord(record);
    Object.assign(GameData, { highScoresList: best, highFriendsScoresList: bestFriends, lastGorvane });
  };
}

/** Calls the score server. Every request names the player and carries the player's session. */
function serverFor({ id }: Person, platform: string, launch: PageArguments): Server {
  const { session_key = '', auth_sig = '', custom_args } = launch;
  const ask = <Response>(method: string, query: Query = {}) =>
    askServer<Response>(`${settings.scores.ladderQuiz.server}/api/api.php`, {
      method,
      logged_user_id: id,
      ...query,
      session_key,
      auth_sig,
    });
  const list = async (method: string, query?: Query) =>
    (await ask<{ user_id: string }[]>(method, query)).map(({ user_id }) => ({ soc_id: user_id }));
  return {
    login: async () =>
      (await ask<PlayerRecord[]>('login', { platform, refplace: refplaceOf(custom_args) }))[0]!,
    getHighScores: () => list('getHighScores'),
    getHighFriendsScores: (friends_list) => list('getHighFriendsScores', { friends_list }),
    lastGorvane: () => list('lastGorvane'),
  };
}

/**
 * Takes and keeps the server's record, unless this device knows as many rounds: the server never hears from it. Of
 * the two fortunes the greater one counts.
 */
function takeRecord(record: PlayerRecord): void {
  const { questions, last_login, round, invest } = record;
  const money = wholeIn(record.money);
  if (money === undefined || !(Number(round) > GameData.round)) return;
  if (String(invest) !== '0') GameData.invest.join(tableFrom(JSON.parse(String(invest))));
  if (money > GameData.money) GameData.money = money;
  Object.assign(GameData, {
    questions: Number(questions) || 0,
    last_login: String(last_login),
    round: Number(round),
  });
  GameData.invest.save();
  save.keepRounds(GameData.questions, GameData.round);
  for (const host of ['host2', 'host3'] as const) {
    if (String(record[host]) !== 'true') continue;
    GameData[host] = true;
    save.keepHostWon(host);
  }
}
