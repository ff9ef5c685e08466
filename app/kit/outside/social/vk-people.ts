// Asks VK's server about people, through whichever of the platform's kits calls it.
import { settings } from '../settings.ts';
import type { People, Person } from './network.ts';

/** Calls one of the server's methods. */
export type VkCall = <Reply>(method: string, parameters?: Record<string, string | number>) => Promise<Reply>;

export interface VkUser {
  id: number;
  first_name?: string;
  last_name?: string;
  photo_50?: string;
  photo_200?: string;
}

const PHOTOS = { fields: 'photo_50, photo_200', https: 1 };

export const vkPerson = ({
  id,
  first_name = '',
  last_name = '',
  photo_50 = '',
  photo_200 = '',
}: VkUser): Person => ({ id: String(id), first_name, last_name, photo: photo_50, portrait: photo_200 });

export function peopleOnVk(call: VkCall, viewer: string): People {
  const people = async (ids: readonly string[]) => {
    if (ids.length === 0) return [];
    return ((await call<VkUser[]>('users.get', { user_ids: ids.join(','), ...PHOTOS })) ?? []).map(vkPerson);
  };
  return {
    async me() {
      const [me] = await people([viewer]);
      if (!me) throw new Error('VK does not know the player');
      return me;
    },
    playingFriends: async () => ((await call<number[]>('friends.getAppUsers')) ?? []).map(String),
    people,
    async friendsToInvite(count = 10) {
      const some = { count, order: 'random', ...PHOTOS };
      return ((await call<{ items?: VkUser[] }>('friends.get', some))?.items ?? []).map(vkPerson);
    },
  };
}

/** Attachments of posts on VK: a photo of the game's community, by default the usual one, and its page. */
export const communityPicture = (photo = settings.vk.photo): string =>
  [photo, settings.vk.page].filter(Boolean).join(',');

/** VK's groups: whether the player is a member, and the way in. */
export interface VkGroups {
  isMember(group: string): Promise<boolean>;
  join(group: string): Promise<void>;
}

export const groupsOnVk = (call: VkCall, user_id: string): VkGroups => ({
  isMember: async (group_id) => Number(await call('groups.isMember', { group_id, user_id })) === 1,
  join: (group_id) => call('groups.join', { group_id }),
});
