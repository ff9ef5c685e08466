// Videos: those that pay, and those that come by themselves between two levels.
import { reportToFacebook } from '../../kit/outside/facebook-events.ts';
import type { Page } from '../../kit/page/page.ts';
import { UserData } from '../user-data.ts';
import { report } from './reports.ts';

/** The makers hear when a player has watched so many. */
const MILESTONES = [15, 30, 50];
const PAUSE = 180_000;

/** None comes in the first three minutes. */
let interstitialAfter = performance.now() + PAUSE;

export const canPayByVideo = (page: Page): boolean => page.ads.isReady('rewarded');

/** Whether the player has watched it to its end. */
export async function watchVideo(page: Page): Promise<boolean> {
  const isPaid = (await page.showAd('rewarded')) === 'paid';
  if (isPaid) countVideo();
  return isPaid;
}

/** At most one in three minutes, and each asking counts. */
export function showInterstitial(page: Page): void {
  if (performance.now() < interstitialAfter) return;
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
