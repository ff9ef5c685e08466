// Rewarded videos outside VK's own app, on pages that bring VK's video player along.
import type { PageArguments } from '../../rules/page-arguments.ts';
import type { Spot } from '../ads/network-ads.ts';

interface Video {
  onStarted(listener: () => void): void;
  onCompleted(listener: () => void): void;
  onSkipped(listener: () => void): void;
  start(place: 'preroll'): void;
}

interface Player {
  admanInit?(
    who: { user_id: number; app_id: number; mobile: boolean; type: 'rewarded' },
    ready: (video: Video) => void,
    none: () => void,
  ): void;
  admanStat?(app: number, user: number): void;
}

/** Takes the arguments that VK opened the page with: they tell the player, the game and the platform. */
export function vkVideos({ viewer_id, api_id, platform }: PageArguments): Spot {
  const outside = globalThis as Player;
  const [user_id, app_id] = [Number(viewer_id), Number(api_id)];
  let video: Video | null = null;
  return {
    prepare: () =>
      new Promise<void>((resolve, reject) => {
        if (!outside.admanInit) throw new Error('No video player');
        const ready = (prepared: Video) => {
          video = prepared;
          resolve();
        };
        const who = { user_id, app_id, mobile: platform !== 'web', type: 'rewarded' } as const;
        outside.admanInit(who, ready, () => reject(new Error('No video')));
      }),
    show: () =>
      new Promise<void>((resolve, reject) => {
        video!.onStarted(() => outside.admanStat?.(app_id, user_id));
        video!.onCompleted(resolve);
        video!.onSkipped(() => reject(new Error('Skipped')));
        video!.start('preroll');
      }),
  };
}
