// No ad service: no ad is ever ready.
import type { Ads } from './ads.ts';

export const noAds: Ads = {
  isReady: () => false,
  load() {},
  show: () => ({ outcome: Promise.resolve('none'), over: Promise.resolve() }),
  listen: () => () => {},
};
