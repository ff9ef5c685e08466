// Yandex Games, which keeps the player's save, shows ads, and has its own banner at the foot of the window.
import { pageArguments } from '../../rules/page-arguments.ts';
import { openNetworkAds } from '../ads/network-ads.ts';
import { attempt } from '../attempt.ts';
import { settings } from '../settings.ts';
import { withTimeout } from '../timeout.ts';
import { type Network, noNetwork, type Person } from './network.ts';

interface Player {
  getUniqueID(): string;
  getName(): string;
  getPhoto(size: 'small' | 'large'): string;
  getData(keys: string[]): Promise<Record<string, unknown>>;
  setData(data: object, atOnce: boolean): Promise<void>;
}

interface AdCallbacks {
  onRewarded?(): void;
  onClose?(): void;
  onError?(reason: unknown): void;
}

interface Kit {
  getPlayer(options: { scopes: boolean }): Promise<Player>;
  adv: {
    showRewardedVideo(ad: { callbacks: AdCallbacks }): void;
    showFullscreenAdv(ad: { callbacks: AdCallbacks }): void;
  };
}

const outside = globalThis as {
  YaGames?: { init(): Promise<Kit> };
  Ya?: { Context: { AdvManager: { render(banner: object): void } } };
  yandexContextAsyncCallbacks?: (() => void)[];
};

const HANDHELD = /android|ipad|iphone|ipod|mobile|playbook|silk|tablet/i;
/** Height of the banner on each kind of device, in window pixels, and how long it lasts, in milliseconds. */
const BANNER = { desk: 90, handheld: 50, lasts: 30_000 };

/** `title` is the game's name for invitations; `key` is what the player's save is kept under. */
export async function openYandex(title?: string, key = 'data'): Promise<Network> {
  if (!outside.YaGames) throw new Error('YaGames not found');
  const kit = await withTimeout('Yandex', outside.YaGames.init());
  const player = await withTimeout('Yandex', kit.getPlayer({ scopes: false })).catch(() => null);
  const isAtDesk = !HANDHELD.test(navigator.userAgent);
  const bannerHeight = BANNER[isAtDesk ? 'desk' : 'handheld'];
  const blockId = settings.yandex[isAtDesk ? 'deskBanner' : 'handheldBanner'];
  if (blockId) hangBanner(blockId, bannerHeight);
  return {
    ...noNetwork,
    launch: pageArguments(location.search),
    bannerHeight: blockId ? bannerHeight : 0,
    ads: openNetworkAds('Yandex', {
      rewarded: { show: () => watched((callbacks) => kit.adv.showRewardedVideo({ callbacks })) },
      interstitial: { show: () => watched((callbacks) => kit.adv.showFullscreenAdv({ callbacks })) },
    }),
    me: async (): Promise<Person> => ({
      id: player?.getUniqueID() ?? '',
      first_name: player?.getName() ?? '',
      last_name: '',
      photo: player?.getPhoto('small') ?? '',
      portrait: player?.getPhoto('large') ?? '',
    }),
    load: async () => (player ? (await withTimeout('Yandex', player.getData([key])))[key] : null),
    keep: (data) => attempt(() => player?.setData({ [key]: data }, true)),
    /** Opens the browser's own dialog for sharing, where it has one. */
    invite: (text) => navigator.share({ title, text, url: settings.yandex.catalogue }),
  };
}

/** Shows a video. Rejects when the player closes it before it has earned anything. */
const watched = (show: (callbacks: AdCallbacks) => void): Promise<void> =>
  new Promise((onRewarded, onError) =>
    show({ onRewarded, onClose: () => onError(new Error('Closed')), onError }),
  );

/** Hangs a banner at the foot of the window, and renews it from time to time. */
function hangBanner(blockId: string, height: number): void {
  const place = document.createElement('div');
  place.id = 'yandexRtb';
  place.style.cssText = `position:fixed;bottom:0;width:100%;height:${height}px`;
  document.body.append(place);
  const fill = () => {
    outside.yandexContextAsyncCallbacks ??= [];
    outside.yandexContextAsyncCallbacks.push(() =>
      outside.Ya?.Context.AdvManager.render({ blockId, renderTo: place.id, async: true }),
    );
    const script = document.createElement('script');
    script.src = `${settings.yandex.adNetwork}/system/context.js`;
    script.async = true;
    script.onload = () => script.remove();
    document.head.append(script);
  };
  fill();
  setInterval(fill, BANNER.lasts);
}
