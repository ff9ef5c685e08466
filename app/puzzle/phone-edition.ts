// The phone app of this game alone: it chooses the ad service by device, and reports each step of an ad and
// each won level to us.
import type { AdEvent } from '../kit/outside/ads/ads.ts';
import type { AnalyticsParameters } from '../kit/outside/analytics/analytics.ts';
import { reportToFacebook } from '../kit/outside/facebook-events.ts';
import { reportToFirebase } from '../kit/outside/firebase.ts';
import { isApple } from '../kit/outside/shell/apple.ts';
import type { Page, PagePlan } from '../kit/page/page.ts';
import { pageGlobals } from '../kit/screen/state.ts';
import { isNewcomer } from './player.ts';

export const phoneEdition: Pick<PagePlan, 'adService' | 'hearAd'> = {
  adService: isApple() ? 'IronSource' : 'AppLovin MAX',
  hearAd,
};

const video = (step: AnalyticsParameters[string]): AnalyticsParameters => ({ rewardvideo: step });
const break_ = (step: string): AnalyticsParameters => ({ interstitial: step });

/** The report for each event of the ad services, by the event's own name. */
const REPORTS: Readonly<Record<string, AnalyticsParameters>> = {
  OnRewardedAdLoadedEvent: video({ AvailabilityChanged: 'Loaded' }),
  OnRewardedAdLoadFailedEvent: video({ AvailabilityChanged: 'FailedLoad' }),
  OnRewardedAdFailedToDisplayEvent: video('DisplayFailed'),
  OnRewardedAdDisplayedEvent: video('DisplayStart'),
  OnRewardedAdReceivedRewardEvent: video({ Closed: 'reward' }),
  OnRewardedAdHiddenEvent: video('Hidden'),
  OnRewardedAdClickedEvent: video('Clicked'),
  OnInterstitialLoadedEvent: break_('Loaded'),
  OnInterstitialLoadFailedEvent: break_('FailedToLoad'),
  OnInterstitialAdFailedToDisplayEvent: break_('ShowFailed'),
  OnInterstitialDisplayedEvent: break_('WillOpen'),
  OnInterstitialHiddenEvent: break_('Closed'),
  OnInterstitialClickedEvent: break_('Clicked'),
  rewardedVideoRewardReceived: video('RewardReceived'),
  rewardedVideoStarted: video('Started'),
  rewardedVideoEnded: video('Ended'),
  rewardedVideoOpened: video('Opened'),
  rewardedVideoFailed: video('Failed'),
  interstitialLoaded: break_('Loaded'),
  interstitialShown: break_('Shown'),
  interstitialShowFailed: break_('ShowFailed'),
  interstitialClicked: break_('Clicked'),
  interstitialClosed: break_('Closed'),
  interstitialWillOpen: break_('WillOpen'),
  interstitialFailedToLoad: break_('FailedToLoad'),
};

/** IronSource loads an interstitial only once. After a failure we ask again, after this many milliseconds. */
const RETRY_DELAY = 30_000;
/** True while a watched video of IronSource is still open: when it closes, its reward is reported. */
let waitAdsClose = false;

function hearAd({ service, name, type, kind }: AdEvent): void {
  const { page } = pageGlobals.gc ?? {};
  const report = (step?: AnalyticsParameters) => step && page?.analytics.report(service, step);
  if (name === 'rewardedVideoAvailabilityChanged') report(video({ AvailabilityChanged: type === 'loaded' }));
  else if (name === 'rewardedVideoClosed') report(waitAdsClose ? video({ Closed: 'reward' }) : undefined);
  else report(REPORTS[name]);
  if (service !== 'IronSource') return;
  if (kind === 'rewarded' && type === 'reward') waitAdsClose = true;
  if (kind === 'rewarded' && type === 'hidden') waitAdsClose = false;
  if (kind === 'interstitial' && type === 'loadFailed') setTimeout(() => page?.ads.load(kind), RETRY_DELAY);
}

/** Asks newcomers for a rating in Apple's store. */
export function greet({ shell }: Page): void {
  if (isNewcomer && isApple() && shell.canRate) shell.showRating();
}

/** A player who reaches this level is reported as won over. */
const STAYS_FROM = 5;

export function reportLevel({ analytics }: Page, level: number): void {
  analytics.report('Level', { Level: level });
  reportToFacebook('fb_mobile_level_achieved', { lvl: level });
  reportToFirebase('FirebaseAnalytics.Event.LEVEL_UP', { level });
  if (level !== STAYS_FROM) return;
  reportToFacebook('fb_mobile_rate', { rate: level }, 'Activation');
  reportToFirebase('stars', { rate: 'Activation' });
}
