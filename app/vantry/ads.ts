// Notes whether a rewarded ad is loaded: the host offers one only then.
import type { AdEvent } from '../kit/outside/ads/ads.ts';
import { GlobalSettings } from './session.ts';

export function hearAd({ kind, type }: AdEvent): void {
  if (kind !== 'rewarded') return;
  if (type === 'loaded') GlobalSettings.rewarded = true;
  if (type === 'loadFailed' || type === 'reward') GlobalSettings.rewarded = false;
}
