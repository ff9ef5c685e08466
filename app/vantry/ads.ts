// Notes whether a rewarded ad is loaded: the host offers one only then.
import type { AdEvent } from '../kit/outside/ads/ads.ts';
import { GlobalSettings } from './session.ts';

export function hearAd({ kind, news }: AdEvent): void {
  if (kind !== 'rewarded') return;
  if (news === 'loaded') GlobalSettings.rewarded = true;
  if (news === 'loadFailed' || news === 'reward') GlobalSettings.rewarded = false;
}
