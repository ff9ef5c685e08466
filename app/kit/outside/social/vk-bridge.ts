// The VK platform through its bridge, which works on VK's site, in its app, and in a phone's browser.
import { pageArguments } from '../../rules/page-arguments.ts';
import { openNetworkAds } from '../ads/network-ads.ts';
import { attempt } from '../attempt.ts';
import { settings } from '../settings.ts';
import { withTimeout } from '../timeout.ts';
import { type Network, noNetwork } from './network.ts';
import { peopleOnVk, type VkCall, type VkUser, vkPerson } from './vk-people.ts';
import { vkVideos } from './vk-videos.ts';

interface Bridge {
  send(method: string, parameters?: object): Promise<Record<string, unknown>>;
  /** Whether the page is inside VK's own app. */
  isWebView(): boolean;
}

const VERSION = '5.120';
/** Shortest time before an interstitial, from the start or from the last one, in milliseconds. */
const REST = 60_000;

/** The bridge, if the page has brought it. */
export const bridgeHere = () => (globalThis as { vkBridge?: Bridge }).vkBridge;

/** Whether the page is inside VK's own app. */
export const isInVkApp = (): boolean => bridgeHere()?.isWebView() ?? false;

export async function openVkBridge({ isOnPhone }: { isOnPhone: boolean }): Promise<Network> {
  const bridge = bridgeHere();
  if (!bridge) throw new Error('VK Bridge not found');
  const launch = pageArguments(location.search);
  const { access_token = '', viewer_id = '' } = launch;
  const isInApp = bridge.isWebView();
  const send = (method: string, parameters: object = {}) => bridge.send(`VKWebApp${method}`, parameters);
  const ask = (method: string, parameters?: object) => attempt(() => send(method, parameters));
  /** Calls a method, and rejects unless VK answers that it was done. */
  const done = async (method: string, parameters: object, sign: 'result' | 'success' = 'result') => {
    if (!(await send(method, parameters))[sign]) throw new Error(`${method}: no`);
  };
  await withTimeout('VK', send('Init'));

  const call: VkCall = async (method, parameters = {}) => {
    const params = { ...parameters, access_token, v: VERSION };
    const asked = send('CallAPIMethod', { method, params, request_id: method });
    return (await withTimeout(`VK's ${method}`, asked)).response as never;
  };
  const nativeAd = (ad_format: 'reward' | 'interstitial') => () => done('ShowNativeAds', { ad_format });
  let restedAt = performance.now() + REST;
  const interstitial = {
    async prepare() {
      if (performance.now() < restedAt) throw new Error('Too soon');
    },
    async show() {
      restedAt = performance.now() + REST;
      await nativeAd('interstitial')();
    },
  };

  const people = peopleOnVk(call, viewer_id);
  return {
    ...noNetwork,
    ...people,
    launch,
    me: async () => vkPerson((await withTimeout('VK', send('GetUserInfo'))) as unknown as VkUser),
    ads: openNetworkAds('VK', {
      rewarded: isInApp ? { show: nativeAd('reward') } : vkVideos(launch),
      ...(isInApp && isOnPhone && { interstitial }),
    }),
    async invite() {
      await send('ShowInviteBox');
    },
    async tell([friend], text) {
      if (friend) await done('ShowRequestBox', { uid: Number(friend), message: text }, 'success');
      // It doesn't matter whether the player invites anybody.
      else await send('ShowInviteBox').catch(() => {});
      return friend ? [friend] : [];
    },
    async post({ text, picture }) {
      await send('ShowWallPostBox', { message: text, attachments: picture });
    },
    allowMessages: () => done('AllowMessagesFromGroup', { group_id: Number(settings.vk.community), key: '' }),
    addToFavourites: () => ask('AddToFavorites'),
    ...(isOnPhone && {
      suggestShortcut: () => ask('AddToHomeScreen'),
      showLeaderboard: (user_result: number) => ask('ShowLeaderBoardBox', { user_result }),
      vibrate: (style: string) => ask('TapticImpactOccurred', { style }),
    }),
  };
}
