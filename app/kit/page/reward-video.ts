// A video that pays.
import type { Page } from './page.ts';

/** Some makers report the reward after the closing. */
const LATE = 1500;

/** Shows one and tells, once, whether the player has earned its reward. */
export function showRewardVideo(page: Page): Promise<boolean> {
  return new Promise((resolve) => {
    const end = (isPaid: boolean) => {
      stop();
      resolve(isPaid);
    };
    const stop = page.ads.listen(({ kind, news }) => {
      if (kind !== 'rewarded') return;
      if (news === 'reward') end(true);
      if (news === 'displayFailed') end(false);
      if (news === 'hidden') setTimeout(end, LATE, false);
    });
    if (page.ads.isReady('rewarded')) page.showAd('rewarded');
    else end(false);
  });
}
