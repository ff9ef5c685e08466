// The makers' score server: it keeps the things of players who come through VK.
import { md5 } from 'js-md5';
import { askServer } from '../../kit/outside/replies.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { ShipNumber } from '../rules/ships.ts';

const { server, signingKey } = settings.scores.shooter;

/** What the server knows of a player's ship. */
export interface ShipRecord {
  grade_1: string;
  grade_2: string;
  grade_3: string;
}

export interface PlayerRecord {
  asteroids: string;
  best_score: string;
  money: string;
  ships?: ShipRecord;
  ships2?: ShipRecord;
  ships3?: ShipRecord;
}

export interface ScoreRow {
  /** The player's id on VK. */
  soc_id: string;
}

const ask = <Reply>(query: Record<string, string | number>): Promise<Reply> => askServer(server, query);

export const MorluneAdapter = {
  async login(viewer_id: string, platform: string, auth_key: string): Promise<PlayerRecord | undefined> {
    const reply = await ask<{ response: PlayerRecord[] }>({ method: 'login', viewer_id, platform, auth_key });
    return reply.response[0];
  },

  putScore(
    viewer_id: string,
    platform: string,
    money: number,
    score: number,
    asteroids: number,
    auth_key: string,
  ): Promise<unknown> {
    const hash = md5(`${viewer_id}${money}${score}${asteroids}${signingKey}`);
    return ask({ method: 'putScore', viewer_id, platform, money, score, asteroids, hash, auth_key });
  },

  /** The upgrade is granted when the reply's `response` is "Okay". */
  upgrade(
    viewer_id: string,
    platform: string,
    ship_id: ShipNumber,
    grade_id: string,
    stage: number,
    auth_key: string,
  ): Promise<{ response: string }> {
    return ask({ method: 'upgrade', viewer_id, platform, ship_id, grade_id, stage, auth_key });
  },

  async getHighScores(viewer_id: string, platform: string, auth_key: string): Promise<ScoreRow[]> {
    const query = { method: 'getHighScores', viewer_id, platform, auth_key };
    return (await ask<{ response: ScoreRow[] }>(query)).response;
  },

  /** `friends_list` holds VK ids, joined by commas. */
  async getHighFriendsScores(
    viewer_id: string,
    platform: string,
    friends_list: string,
    auth_key: string,
  ): Promise<ScoreRow[]> {
    const query = { method: 'getHighFriendsScores', viewer_id, platform, friends_list, auth_key };
    return (await ask<{ response: ScoreRow[] }>(query)).response;
  },
};
