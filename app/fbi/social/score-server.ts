// Our score servers, which keep the progress of players on OK and VK. The arguments with which the
// network opened the page prove who the player is.
import { askServer, type Query } from '../../kit/outside/score-server.ts';
import { settings } from '../../kit/outside/settings.ts';
import { refplaceOf, type ScoreServer, type Standing } from '../../kit/outside/social/players.ts';
import { whole } from '../../kit/rules/chance.ts';
import type { PageArguments } from '../../kit/rules/page-arguments.ts';

/** Each value is a number, or a text of its digits. */
export type PlayerRecord = Record<'lvl' | 'gold' | 'score', unknown>;

export interface Racer extends Standing {
  lvl: string;
}

export interface TeaserServer extends ScoreServer<PlayerRecord, Racer> {
  putUser(progress: Query): Promise<unknown>;
}

export function openScoreServer(platform: 'ok' | 'vk', launch: PageArguments): TeaserServer {
  const { logged_user_id = '', session_key = '', auth_sig = '', custom_args = '' } = launch;
  const { viewer_id = '', auth_key = '', sid: vk_sid = '' } = launch;
  const player: Query =
    platform === 'ok'
      ? { platform, logged_user_id, session_key, auth_sig }
      : { platform, viewer_id, auth_key, vk_sid };
  const cameBy: Query =
    platform === 'ok' ? { mytarget: targetOf(custom_args), platform, refplace: refplaceOf(custom_args) } : {};
  const address = `${settings.scores.brainTeaser[platform]}/${platform}/api/${platform}.php`;
  const ask = <Response>(method: string, query: Query) => askServer<Response>(address, { method, ...query });
  /** A random argument, so that no earlier answer is taken from a cache. */
  const anew = () => ({ r: whole(Math.random, 0, 999_999) });
  return {
    login: async () => (await ask<PlayerRecord[]>('login', { ...cameBy, ...player, ...anew() }))[0]!,
    getHighScores: () => ask('getHighScores', player),
    getHighFriendsScores: (friends_list) => ask('getHighFriendsScores', { ...player, friends_list }),
    putUser: (progress) => ask('putUser', { ...progress, ...player, ...anew() }),
  };
}

const targetOf = (customArgs: string): string => (customArgs.includes('mytarget') ? 'mytarget' : 'no');
