// VK through its phone kit, with which players sign in inside the phone app.
import { attempt } from '../attempt.ts';
import { settings } from '../settings.ts';
import { withTimeout } from '../timeout.ts';
import { type Network, noNetwork, type Person } from './network.ts';
import { groupsOnVk, peopleOnVk, type VkCall, type VkGroups, type VkUser, vkPerson } from './vk-people.ts';

type Failure = (reason: unknown) => void;

/** VK's phone kit. Its replies are JSON texts on Android, and records on iOS. */
interface Kit {
  init(appId: string, success: () => void, failure: Failure): void;
  login(scopes: readonly string[], success: (reply: unknown) => void, failure: Failure): void;
  logout(success: () => void, failure: Failure): void;
  callApiMethod(
    method: string,
    parameters: object,
    success: (reply: unknown) => void,
    failure: Failure,
  ): void;
}

export interface VkPhone extends Network, VkGroups {
  signOut(): Promise<void>;
}

const VERSION = '5.64';
const SCOPES = ['friends', 'photos', 'wall', 'groups', 'offline'];

const decoded = <Reply>(reply: unknown): Reply =>
  (typeof reply === 'string' ? JSON.parse(reply) : reply) as Reply;

/** Signs the player in to VK. A player who is `known` from an earlier time isn't asked again. */
export async function signInToVk(known?: Person): Promise<VkPhone> {
  const kit = (globalThis as { SocialVk?: Kit }).SocialVk;
  if (!kit) throw new Error('VK’s phone kit not found');
  const { appId } = settings.vk;
  await withTimeout('VK', new Promise<void>((resolve, reject) => kit.init(appId, resolve, reject)));
  // No time limit here: signing in may take the player a while.
  const me = known ?? userIn(await new Promise((resolve, reject) => kit.login(SCOPES, resolve, reject)));

  const call: VkCall = async (method, parameters = {}) => {
    const asked = { ...parameters, v: VERSION };
    const reply = new Promise((resolve, reject) => kit.callApiMethod(method, asked, resolve, reject));
    return decoded(await withTimeout(`VK's ${method}`, reply));
  };
  return {
    ...noNetwork,
    ...peopleOnVk(call, me.id),
    ...groupsOnVk(call, me.id),
    me: async () => me,
    async friendsToInvite() {
      const some = { extended: 1, count: 10, type: 'invite', fields: 'photo_50' };
      return ((await call<{ items?: VkUser[] }>('apps.getFriendsList', some)).items ?? []).map(vkPerson);
    },
    async invite(text, user_id = '') {
      attempt(() => call('apps.sendRequest', { user_id, text, type: 'invite' }));
    },
    post: ({ text, picture }) => call('wall.post', { owner_id: me.id, message: text, attachments: picture }),
    signOut: () => new Promise((resolve, reject) => kit.logout(resolve, reject)),
  };
}

function userIn(reply: unknown): Person {
  const { user } = decoded<{ user: (VkUser & { photo?: string }) | (VkUser & { photo?: string })[] }>(reply);
  const [first] = [user].flat();
  return { ...vkPerson(first!), photo: first!.photo ?? '' };
}
