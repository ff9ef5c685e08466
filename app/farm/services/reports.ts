// Reports to us, sent through whichever analytics services the phone app has.
import type { AdEvent } from '../../kit/outside/ads/ads.ts';
import type { AnalyticsParameters } from '../../kit/outside/analytics/analytics.ts';
import { reportToFacebook } from '../../kit/outside/facebook-events.ts';
import { reportToFirebase } from '../../kit/outside/firebase.ts';
import type { Page } from '../../kit/page/page.ts';
import { pageGlobals } from '../../kit/screen/state.ts';
import type { Ports } from '../rules/ports.ts';

export const reportsOf = ({ analytics }: Page): Omit<Ports['native'], 'shareMessage' | 'rating'> => ({
  reportMetricaEvent: (name, details) => analytics.report(name, details as AnalyticsParameters),
  logFacebookEvent: (name, details) => reportToFacebook(name, details),
  logFirebaseEvent: (name, details) => reportToFirebase(name, details),
});

export function reportAd({ kind, name }: AdEvent): void {
  const { analytics } = pageGlobals.gc?.page ?? {};
  if (kind === 'interstitial') {
    analytics?.report('ads', { interstitial: name });
  } else {
    console.log(name);
    analytics?.report('applovin', { rewarded: name });
  }
}
