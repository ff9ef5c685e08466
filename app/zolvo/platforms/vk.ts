// VK: who plays, who his friends are, and how they are invited.

import { attempt } from '../../kit/outside/attempt.ts';
import { replyOf } from '../../kit/outside/replies.ts';
import { vk } from '../../kit/outside/vk.ts';
import type { ScoreRow } from './morlune.ts';

const VERSION = '5.63';
const PHOTO = { fields: 'photo_50', https: 1 };

export interface VkUser {
  id: number;
  first_name: string;
  last_name: string;
  photo_50: string;
}

const api = <Answer>(method: string, parameters: Record<string, string | number>): Promise<Answer> =>
  replyOf(`VK's ${method}`, (resolve) =>
    vk()?.api(method, parameters, ({ response }) => resolve(response as Answer)),
  );

const idsOf = (rows: readonly ScoreRow[]): string => rows.map(({ soc_id }) => soc_id).join(',');

/** The arguments of a page's address; one that comes again turns into a list. */
export function queryOf(search: string): Record<string, string | string[]> {
  const query: Record<string, string | string[]> = {};
  for (const pair of search.replace('?', '').split('&')) {
    const [key = '', value = ''] = pair.split('=');
    const earlier = query[key];
    query[key] = earlier === undefined ? readable(value) : [earlier, readable(value)].flat();
  }
  return query;
}

function readable(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

export const VkAdapter = {
  queryString: {} as Record<string, string | string[]>,
  userData: null as VkUser | null,
  /** Ids of the friends who play too, joined by commas. */
  friendsInAppList: '',
  highScoresUsersData: [] as VkUser[],
  highScoresFriendsData: [] as VkUser[],
  /** Friends who may be invited. */
  inviteFriendsData: [] as VkUser[],

  init(): Promise<void> {
    return replyOf('VK', (resolve, reject) => {
      const fail = () => {
        VkAdapter.error('init');
        reject(new Error('VK does not start'));
      };
      const succeed = () => {
        VkAdapter.queryString = queryOf(location.search);
        attempt(VkAdapter.getUserInfo);
        resolve();
      };
      const client = vk();
      if (client) client.init(succeed, fail, VERSION);
      else fail();
    });
  },

  async getUserInfo(): Promise<void> {
    const user_ids = String(VkAdapter.queryString.viewer_id);
    const users = await api<VkUser[] | undefined>('users.get', { user_ids, ...PHOTO });
    VkAdapter.userData = users?.[0] ?? null;
  },

  async getAppUsers(): Promise<string> {
    VkAdapter.friendsInAppList = (await api<number[]>('friends.getAppUsers', {})).join(',');
    return VkAdapter.friendsInAppList;
  },

  /** Who stands in the lists of scores, and ten friends to invite. */
  async getUsersInfo(users: readonly ScoreRow[], friends: readonly ScoreRow[]): Promise<void> {
    VkAdapter.highScoresUsersData = await api('users.get', { user_ids: idsOf(users), ...PHOTO });
    VkAdapter.highScoresFriendsData = await api('users.get', { user_ids: idsOf(friends), ...PHOTO });
    const invited = await api<{ items: VkUser[] }>('friends.get', { count: 10, order: 'random', ...PHOTO });
    VkAdapter.inviteFriendsData = invited.items;
  },

  showRequestBox(id: number, msg: string): void {
    vk()?.callMethod('showRequestBox', id, msg);
  },

  error(data: string): void {
    console.error(`VkAdapter error: ${data}`);
  },
};
