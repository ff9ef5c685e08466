// The hub's ads and reports: which screen asked doesn't matter, the running one gets what a video pays.
import type { AdEvent, AdKind } from '../kit/ads/ads.ts';
import type { AnalyticsParameters } from '../kit/analytics/analytics.ts';
import { outside } from '../kit/state.ts';
import { GlobalSettings } from './session.ts';

/** A screen that can do something with a watched video. */
interface RewardTaker {
  takeReward(service: string, amount?: number): void;
}

const page = () => outside.gc?.page;

export const app = {
  isReady: (kind: AdKind): boolean => page()?.ads.isReady(kind) ?? false,

  showRewardedVideo: (): void => page()?.showAd('rewarded'),

  showInterstitial: (): void => page()?.showAd('interstitial'),

  appMetricaReportEvent(event: string, parameters?: AnalyticsParameters): void {
    page()?.analytics.report(event, parameters);
  },

  /** Hands a paid video to the running screen. */
  rewardedVideoCallback(service: string, amount?: number): void {
    const screen = outside.gc as Partial<RewardTaker> | undefined;
    screen?.takeReward?.(service, amount);
  },

  /** Keeps the session's ad flags, reports each event as its service is reported, and passes rewards on. */
  hearAd(event: AdEvent): void {
    const { kind, news, service } = event;
    if (news === 'loaded') believeLoaded(kind, true);
    if (
      kind === 'rewarded' &&
      (news === 'loadFailed' || (service === 'IronSource' && news === 'displayFailed'))
    ) {
      believeLoaded(kind, false);
    }
    if (service === 'IronSource' && kind === 'interstitial' && news === 'displayed')
      believeLoaded(kind, false);
    const available = { rewardvideo: { AvailabilityChanged: news === 'loaded' } };
    const report = event.name === 'rewardedVideoAvailabilityChanged' ? available : REPORTS[event.name];
    if (report) app.appMetricaReportEvent(service, report);
    if (service === 'IronSource' && (news === 'reward' || event.name === 'interstitialClosed')) {
      outside.gc?.input.resetPointers();
    }
    if (news === 'reward') app.rewardedVideoCallback(service, event.amount);
  },
};

function believeLoaded(kind: AdKind, loaded: boolean): void {
  GlobalSettings[kind === 'rewarded' ? 'rewardedVideoLoaded' : 'interstitialLoaded'] = loaded;
}

/** What the makers are told, by the ad services' own event names. */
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
