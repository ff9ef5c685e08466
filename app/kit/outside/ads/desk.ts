// What all ad services have in common: an ad shows only when one is ready, has one end, and pays once.
import { attempt } from '../attempt.ts';
import { Listeners } from '../listeners.ts';
import type { AdEvent, AdKind, Ads } from './ads.ts';
import { Showing } from './showing.ts';

export interface AdDesk extends Pick<Ads, 'isReady' | 'show' | 'listen'> {
  /** Passes on what the service reports, except for a reward that no ad has earned. */
  tell(event: Omit<AdEvent, 'service'>): void;
}

export function openAdDesk(
  service: AdEvent['service'],
  isReady: (kind: AdKind) => boolean,
  play: Record<AdKind, () => void>,
  load: (kind: AdKind) => void,
): AdDesk {
  const listeners = new Listeners<AdEvent>();
  let showing: Showing | null = null;
  return {
    isReady,
    show(kind) {
      showing?.end();
      const asked = new Showing(kind);
      showing = asked;
      if (isReady(kind)) {
        attempt(play[kind]);
        void asked.over.then(() => asked.isReportedOver || load(kind));
      } else {
        asked.end();
      }
      return asked;
    },
    listen: (listener) => listeners.add(listener),
    tell(event) {
      const current = showing?.kind === event.kind ? showing : null;
      if (event.type === 'reward' && !current?.owesReward) return;
      listeners.tell({ ...event, service });
      current?.hear(event.type);
    },
  };
}
