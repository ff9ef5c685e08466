// The hub inside the VK platform. The shipped build runs as "web", where the profile stays empty and nothing is called.

import { vk } from '../kit/outside/vk.ts';
import { deviceStore } from '../kit/page/store.ts';
import { GlobalSettings } from './session.ts';

type Answer = (reply: { response?: unknown }) => void;

interface Profile {
  id: number;
  first_name: string;
  last_name: string;
  photo_50: string;
  photo_100: string;
}

const VERSION = '5.64';

const call = (method: string, parameters: Record<string, string | number>, answer: Answer = () => {}): void =>
  vk()?.api(method, { ...parameters, v: VERSION }, answer);

export const Social = {
  uid: '',
  first_name: '',
  last_name: '',
  photo_50: '',
  photo_100: '',
  ready: false,
  /** Friends who may be invited, once they were asked for. */
  inviteList: null as unknown,

  init(): void {
    if (GlobalSettings.platform === 'vk') Social.initVk();
  },

  initVk(): void {
    vk()?.init(Social.vkGetUserInfo, () => console.log('VK API initialization failed'), VERSION);
  },

  vkGetUserInfo(): void {
    const viewer = new URLSearchParams(location.search).get('viewer_id') ?? '';
    const fields = { user_ids: viewer, fields: 'photo_50, photo_100', https: 1, test_mode: 1 };
    call('users.get', fields, ({ response }) => {
      const [profile] = (response ?? []) as Profile[];
      if (!profile) return;
      const { id, first_name, last_name, photo_50, photo_100 } = profile;
      Object.assign(Social, { uid: String(id), first_name, last_name, photo_50, photo_100, ready: true });
    });
  },

  socialVkGroupIsMember: (id: string, callback: Answer): void =>
    call('groups.isMember', { group_id: id, user_id: deviceStore.read('vkId') ?? '' }, callback),

  socialVkGroupJoin: (id: string, callback: Answer): void => call('groups.join', { group_id: id }, callback),

  socialVkGetInviteList: (callback: Answer): void =>
    call('apps.getFriendsList', { extended: 1, fields: 'photo_50' }, (reply) => {
      Social.inviteList = reply.response;
      callback(reply);
    }),

  socialVkShowRequestBox: (id: string, msg: string): void =>
    call('apps.sendRequest', { user_id: id, text: msg, type: 'invite' }),

  socialVkAddSetUserLevel: (id: string, lvl: number, callback: Answer): void =>
    call('secure.setUserLevel', { user_id: id, level: lvl }, callback),
};
