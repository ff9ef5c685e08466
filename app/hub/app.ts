// The hub's ads and analytics. A watched video pays the running screen, whichever screen asked for it.
import type { AdEvent, AdKind } from '../kit/outside/ads/ads.ts';
import type { AnalyticsParameters } from '../kit/outside/analytics/analytics.ts';
import { pageGlobals } from '../kit/screen/state.ts';
import { GlobalSettings } from './session.ts';

/** A screen that can do something with a watched video. */
interface RewardTaker {
  takeReward(service: string, amount?: number): void;
}

const page = () => pageGlobals.gc?.page;

/** The last reward: the ad service that paid it, and how much it was. */
let reward: Pick<AdEvent, 'service' | 'amount'> = { service: 'Applovin' };

export const app = {
  isReady: (kind: AdKind): boolean => page()?.ads.isReady(kind) ?? false,

  /** Shows a video and hands out its reward. Returns false if no video came. */
  async showRewardedVideo(): Promise<boolean> {
    const outcome = (await page()?.showAd('rewarded')) ?? 'none';
    if (outcome === 'paid') app.rewardedVideoCallback(reward.service, reward.amount);
    return outcome !== 'none';
  },

  showInterstitial(): void {
    void page()?.showAd('interstitial');
  },

  appMetricaReportEvent(event: string, parameters?: AnalyticsParameters): void {
    page()?.analytics.report(event, parameters);
  },

  /** Hands the reward of a watched video to the running screen. */
  rewardedVideoCallback(service: string, amount?: number): void {
    const screen = pageGlobals.gc as Partial<RewardTaker> | undefined;
    screen?.takeReward?.(service, amount);
  },

  /** Keeps the session's ad flags and the last reward up to date, and reports the event to the analytics. */
  hearAd(event: AdEvent): void {
    const { kind, type, service, name } = event;
    const flag = kind === 'rewarded' ? 'rewardedVideoLoaded' : 'interstitialLoaded';
    if (type === 'loaded') GlobalSettings[flag] = true;
    if (GONE.includes(name) || (kind === 'rewarded' && type === 'loadFailed')) GlobalSettings[flag] = false;
    const report = reportOf(event);
    if (report) app.appMetricaReportEvent(service, report);
    if (type === 'reward') reward = event;
  },
};

/** Events after which no ad is loaded any more; only IronSource sends them. */
const GONE = ['rewardedVideoFailed', 'interstitialShown'];

/** Reports to the analytics, by the ad services' own event names. */
const REPORTS: Record<string, AnalyticsParameters> = {
  OnInterstitialLoadedEvent: { interstitial: 'Loaded' },
  OnInterstitialLoadFailedEvent: { interstitial: 'LoadingFailed' },
  OnRewardedAdLoadedEvent: { rewardvideo: { AvailabilityChanged: 'Loaded' } },
  OnRewardedAdLoadFailedEvent: { rewardvideo: { AvailabilityChanged: 'FailedLoad' } },
  OnRewardedAdFailedToDisplayEvent: { rewardvideo: 'DisplayFailed' },
  OnRewardedAdReceivedRewardEvent: { rewardvideo: { Closed: 'reward' } },
  rewardedVideoStarted: { rewardvideo: 'Started' },
  rewardedVideoEnded: { rewardvideo: 'Ended' },
  rewardedVideoOpened: { rewardvideo: 'Opened' },
  rewardedVideoClosed: { rewardvideo: 'Closed' },
  rewardedVideoFailed: { rewardvideo: 'Failed' },
  interstitialLoaded: { interstitial: 'Loaded' },
  interstitialShown: { interstitial: 'Shown' },
  interstitialShowFailed: { interstitial: 'ShowFailed' },
  interstitialClicked: { interstitial: 'Clicked' },
  interstitialClosed: { interstitial: 'Closed' },
  interstitialWillOpen: { interstitial: 'WillOpen' },
  interstitialFailedToLoad: { interstitial: 'FailedToLoad' },
};

/** IronSource sends this event both when a video has loaded and when none is available. */
const AVAILABILITY = 'rewardedVideoAvailabilityChanged';

function reportOf({ name, type }: AdEvent): AnalyticsParameters | undefined {
  if (name === AVAILABILITY) return { rewardvideo: { AvailabilityChanged: type === 'loaded' } };
  return REPORTS[name];
}
