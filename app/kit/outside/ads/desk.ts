// What all ad services have in common: an ad shows only when one is ready, and pays once for each that was shown.
import { attempt } from '../attempt.ts';
import { Listeners } from '../listeners.ts';
import type { AdEvent, AdKind, Ads } from './ads.ts';

export interface AdDesk extends Pick<Ads, 'isReady' | 'show' | 'listen'> {
  /** Passes on what the service reports, but for rewards that nobody has earned. */
  tell(event: Omit<AdEvent, 'service'>): void;
}

export function openAdDesk(
  service: AdEvent['service'],
  isReady: (kind: AdKind) => boolean,
  play: Record<AdKind, () => void>,
): AdDesk {
  const listeners = new Listeners<AdEvent>();
  let rewardDue = false;
  return {
    isReady,
    show(kind) {
      if (!isReady(kind)) return false;
      if (kind === 'rewarded') rewardDue = true;
      attempt(play[kind]);
      return true;
    },
    listen: (listener) => listeners.add(listener),
    tell(event) {
      if (event.news === 'reward') {
        if (!rewardDue) return;
        rewardDue = false;
      }
      listeners.tell({ ...event, service });
    },
  };
}
