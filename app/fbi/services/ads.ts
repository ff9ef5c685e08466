// Video ads: those that the player watches for a reward, and those that come by themselves between levels.
import { reportToFacebook } from '../../kit/outside/facebook-events.ts';
import type { Page } from '../../kit/page/page.ts';
import { isFacebook } from '../rules/platform.ts';
import { UserData } from '../user-data.ts';
import { report } from './reports.ts';
import { system } from './system.ts';

/** Numbers of watched videos that are reported to us. */
const MILESTONES = [15, 30, 50];
/** Shortest time between two ads of `showInterstitial`, in milliseconds. Facebook itself spaces out its ads. */
const PAUSE = isFacebook(system.platform) ? 0 : 180_000;

/** When `showInterstitial` may show its next ad: a visit begins with a pause. */
let interstitialAfter = performance.now() + PAUSE;
/** How many videos may still pay: some services report the reward late. */
let unsettled = 0;

export const canPayByVideo = (page: Page): boolean => page.ads.isReady('rewarded');

/** Shows a video, and returns whether the player has watched it to its end. */
export async function watchVideo(page: Page): Promise<boolean> {
  unsettled += 1;
  const isPaid = (await page.showAd('rewarded')) === 'paid';
  unsettled -= 1;
  if (isPaid) countVideo();
  return isPaid;
}

/**
 * Shows an ad, unless the last attempt was less than `PAUSE` ago. Attempts with no ad ready count, too. A video that
 * may still pay goes first: the next ad would end it.
 */
export function showInterstitial(page: Page): void {
  if (unsettled > 0 || performance.now() < interstitialAfter) return;
  interstitialAfter = performance.now() + PAUSE;
  if (page.ads.isReady('interstitial')) void page.showAd('interstitial');
}

function countVideo(): void {
  const { adsToPlay, piggyDouble, bankAds } = UserData.analytics;
  const watched = adsToPlay + piggyDouble + bankAds;
  if (!MILESTONES.includes(watched)) return;
  report(`Aim${watched}Ads`);
  reportToFacebook('fb_mobile_level_achieved', { ads: watched }, watched);
}
