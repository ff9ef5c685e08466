// The hub's ads and reports: which screen asked doesn't matter, the running one gets what a video pays.
import type { AdEvent, AdKind } from '../kit/outside/ads/ads.ts';
import type { AnalyticsParameters } from '../kit/outside/analytics/analytics.ts';
import { outside } from '../kit/screen/state.ts';
import { GlobalSettings } from './session.ts';

/** A screen that can do something with a watched video. */
interface RewardTaker {
  takeReward(service: string, amount?: number): void;
}

const page = () => outside.gc?.page;

/** Who paid last, and how much. */
let reward: Pick<AdEvent, 'service' | 'amount'> = { service: 'Applovin' };

export const app = {
  isReady: (kind: AdKind): boolean => page()?.ads.isReady(kind) ?? false,

  /** A watched video pays on the screen that runs by then. */
  async showRewardedVideo(): Promise<void> {
    const outcome = await page()?.showAd('rewarded');
    if (outcome === 'paid') app.rewardedVideoCallback(reward.service, reward.amount);
  },

  showInterstitial(): void {
    void page()?.showAd('interstitial');
  },

  appMetricaReportEvent(event: string, parameters?: AnalyticsParameters): void {
    page()?.analytics.report(event, parameters);
  },

  /** Hands a paid video to the running screen. */
  rewardedVideoCallback(service: string, amount?: number): void {
    const screen = outside.gc as Partial<RewardTaker> | undefined;
    screen?.takeReward?.(service, amount);
  },

  /** Keeps the session's ad flags and the last reward, and reports each event as its service is reported. */
  hearAd(event: AdEvent): void {
    const { kind, news, service, name } = event;
    const { loaded, report } = name === AVAILABILITY ? availability(news === 'loaded') : (HEARD[name] ?? {});
    if (loaded !== undefined) {
      GlobalSettings[kind === 'rewarded' ? 'rewardedVideoLoaded' : 'interstitialLoaded'] = loaded;
    }
    if (report) app.appMetricaReportEvent(service, report);
    if (news === 'reward') reward = event;
  },
};

/** What an ad's news means: whether one is believed loaded now, and what the makers are told. */
interface Meaning {
  loaded?: boolean;
  report?: AnalyticsParameters;
}

/** By the services' own event names. */
const HEARD: Record<string, Meaning> = {
  OnInterstitialLoadedEvent: { loaded: true, report: { interstitial: 'Loaded' } },
  OnInterstitialLoadFailedEvent: { report: { interstitial: 'LoadingFailed' } },
  OnRewardedAdLoadedEvent: { loaded: true, report: { rewardvideo: { AvailabilityChanged: 'Loaded' } } },
  OnRewardedAdLoadFailedEvent: {
    loaded: false,
    report: { rewardvideo: { AvailabilityChanged: 'FailedLoad' } },
  },
  OnRewardedAdFailedToDisplayEvent: { report: { rewardvideo: 'DisplayFailed' } },
  OnRewardedAdReceivedRewardEvent: { report: { rewardvideo: { Closed: 'reward' } } },
  rewardedVideoStarted: { report: { rewardvideo: 'Started' } },
  rewardedVideoEnded: { report: { rewardvideo: 'Ended' } },
  rewardedVideoOpened: { report: { rewardvideo: 'Opened' } },
  rewardedVideoClosed: { report: { rewardvideo: 'Closed' } },
  rewardedVideoFailed: { loaded: false, report: { rewardvideo: 'Failed' } },
  interstitialLoaded: { loaded: true, report: { interstitial: 'Loaded' } },
  interstitialShown: { loaded: false, report: { interstitial: 'Shown' } },
  interstitialShowFailed: { report: { interstitial: 'ShowFailed' } },
  interstitialClicked: { report: { interstitial: 'Clicked' } },
  interstitialClosed: { report: { interstitial: 'Closed' } },
  interstitialWillOpen: { report: { interstitial: 'WillOpen' } },
  interstitialFailedToLoad: { report: { interstitial: 'FailedToLoad' } },
};

/** The one event that can mean either. */
const AVAILABILITY = 'rewardedVideoAvailabilityChanged';
const availability = (loaded: boolean): Meaning => ({
  loaded,
  report: { rewardvideo: { AvailabilityChanged: loaded } },
});
