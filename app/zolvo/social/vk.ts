// The shooter inside VK: a score server keeps what the player owns, and grants upgrades.
import { attempt } from '../../kit/outside/attempt.ts';
import { askServer, type Query, signature } from '../../kit/outside/score-server.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { Network } from '../../kit/outside/social/network.ts';
import { meetPlayers, type ScoreServer, welcome } from '../../kit/outside/social/players.ts';
import { openVk } from '../../kit/outside/social/vk.ts';
import type { ShipNumber } from '../rules/ships.ts';
import { newShips, type Things } from '../save.ts';
import { GameData, type ThingsKeeper } from '../session.ts';

interface ShipRecord {
  grade_1: string;
  grade_2: string;
  grade_3: string;
}

/** The server's record of a player. A ship without upgrades may be an empty text. */
interface PlayerRecord {
  money: string;
  ships?: ShipRecord | '';
  ships2?: ShipRecord | '';
  ships3?: ShipRecord | '';
}

export async function enterVk(): Promise<Network> {
  const network = await openVk({ version: '5.63' });
  const server = serverFor(network);
  await welcome(
    meetPlayers(network, () => server),
    ({ record, friendsToInvite }) => {
      Object.assign(GameData, thingsOf(record), { inviteFriendsData: friendsToInvite, keeper: server });
    },
  );
  return network;
}

function serverFor({ launch }: Network): ScoreServer<PlayerRecord> & ThingsKeeper {
  const { viewer_id = '', auth_key = '' } = launch;
  const { server, signingKey } = settings.scores.shooter;
  const ask = <Response>(method: string, query: Query = {}) =>
    askServer<Response>(`${server}/api/api.php`, { method, viewer_id, platform: 'vk', ...query, auth_key });
  return {
    login: async () => (await ask<PlayerRecord[]>('login'))[0]!,
    getHighScores: () => ask('getHighScores'),
    getHighFriendsScores: (friends_list) => ask('getHighFriendsScores', { friends_list }),
    async grants(ship_id, line, stage) {
      const grade_id = line.replace('grade', '');
      return (await ask('upgrade', { ship_id, grade_id, stage }).catch(() => null)) === 'Okay';
    },
    putScore(money, score, asteroids) {
      const hash = signature(signingKey, viewer_id, money, score, asteroids);
      attempt(() => ask('putScore', { money, score, asteroids, hash }));
    },
  };
}

function thingsOf({ money, ships, ships2, ships3 }: PlayerRecord): Things {
  const things = { money: Number.parseInt(money, 10) || 0, ships: newShips() };
  for (const [number, record] of Object.entries({ '1': ships, '2': ships2, '3': ships3 })) {
    if (!record) continue;
    const { grade_1, grade_2, grade_3 } = record;
    things.ships[number as ShipNumber] = { grade1: grade_1, grade2: grade_2, grade3: grade_3 };
  }
  return things;
}
