// Starts the ad service that a page asks for, once the shell is ready.
import { settings } from '../settings.ts';
import type { Ads } from './ads.ts';
import { type RetryCount, startAppLovinMax } from './applovin-max.ts';
import { startIronSource } from './ironsource.ts';
import { noAds } from './none.ts';

export type AdServiceName = 'AppLovin MAX' | 'IronSource';

export function startAds(service: AdServiceName = 'AppLovin MAX', retryCount: RetryCount = 'shared'): Ads {
  const { appLovinMax, ironSource } = settings.ads;
  if (service === 'AppLovin MAX' && window.applovin && appLovinMax.sdkKey) {
    return startAppLovinMax(window.applovin, appLovinMax, retryCount);
  }
  if (service === 'IronSource' && window.IronSource && ironSource.appKey) {
    return startIronSource(window.IronSource, ironSource.appKey);
  }
  return noAds;
}
