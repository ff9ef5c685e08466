// The score server: it keeps the progress of players who come through a social network, and lists the best.
import { attempt } from '../../kit/outside/attempt.ts';
import { askServer, type Query, signature } from '../../kit/outside/score-server.ts';
import { settings } from '../../kit/outside/settings.ts';
import type { ScoreServer } from '../../kit/outside/social/players.ts';
import type { HighScore, ProgressKeeper } from '../save.ts';

/** The player, with the social network's proof that it is them. */
export interface Identity {
  id: string;
  platform: 'vk' | 'ok';
  session_key: string;
  auth_sig: string;
}

/** Each field is a number, or a text of its digits. */
export type PlayerRecord = Record<'round' | 'scores' | 'energy' | 'day_bonus', unknown>;

export function openScoreServer(player: Identity): ScoreServer<PlayerRecord, HighScore> & ProgressKeeper {
  const { id, platform, session_key, auth_sig } = player;
  const { server, signingKey } = settings.scores.levelQuiz;
  const ask = <Response>(method: string, query: Query) =>
    askServer<Response>(`${server}/vk/api/mobi_api.php`, {
      method,
      logged_user_id: id,
      ...query,
      session_key,
      auth_sig,
    });
  return {
    async login() {
      const [record] = await ask<PlayerRecord[]>('login', { platform });
      const isSound = record && [record.round, record.scores].every((number) => /^\d+$/.test(String(number)));
      // The next win would otherwise overwrite what the server has, which may be more.
      if (!isSound) throw new Error('The score server sends no progress');
      return record;
    },
    getHighScores: () => ask('getHighScores', { platform }),
    getHighFriendsScores: (friends_list) => ask('getHighFriendsScores', { platform, friends_list }),
    putScore({ scores, energy, level: round }) {
      const hash = signature(signingKey, id, scores, energy, round);
      attempt(() => ask('putScores', { platform, scores, energy, round, hash }));
    },
    putEnergy({ energy }) {
      attempt(() => ask('putEnergy', { energy, hash: signature(signingKey, id, energy) }));
    },
  };
}
