// What the page makes of an ad's news: it remembers whether a rewarded one is at hand, and lets a reward pay.
import type { AdEvent } from '../kit/outside/ads/ads.ts';
import { outside } from '../kit/screen/state.ts';
import { GlobalSettings } from './session.ts';

/** What a round can be given for a watched video. */
export interface Rescues {
  buyChanseCallback(): void;
  buy3tipsCallback(): void;
  buyTimeCallback(): void;
}

const RESCUES = {
  chanse: 'buyChanseCallback',
  tips: 'buy3tipsCallback',
  time: 'buyTimeCallback',
} as const;

export function hearAd({ kind, news }: AdEvent): void {
  if (kind !== 'rewarded') return;
  if (news === 'loaded') GlobalSettings.rewarded = true;
  if (news === 'loadFailed' || news === 'reward') GlobalSettings.rewarded = false;
  if (news === 'reward') pay();
}

/** A screen that knows no rescue gets none. */
function pay(): void {
  const { placeReward } = GlobalSettings;
  const round = outside.gc as Partial<Rescues> | undefined;
  if (placeReward === 'round' || !round?.[RESCUES[placeReward]]) return;
  round[RESCUES[placeReward]]?.();
  outside.gc?.page.analytics.report('Vantry', { Applovin: placeReward });
}
