// Video ads, whichever service shows them.

export type AdKind = 'interstitial' | 'rewarded';

/** How an ad ended: it was watched and pays, was closed before, or didn't come. Interstitials never pay. */
export type AdOutcome = 'paid' | 'closed' | 'none';

/** An ad that was asked for. Both promises always resolve. */
export interface AskedAd {
  /** Resolves as soon as the outcome is known: a reward counts while the ad still plays. */
  readonly outcome: Promise<AdOutcome>;
  /** Resolves when the ad no longer covers the page. */
  readonly over: Promise<void>;
}

export type AdEventType =
  | 'loaded'
  | 'loadFailed'
  | 'displayed'
  | 'displayFailed'
  | 'clicked'
  | 'hidden'
  /** The player has earned the reward; it comes once for each ad shown. */
  | 'reward'
  /** A step that changes nothing, such as a video's end. */
  | 'progress';

export interface AdEvent {
  kind: AdKind;
  type: AdEventType;
  /** The reward's amount, where the service tells one. */
  amount?: number;
  /** Name of the service that reports the event, for the analytics. */
  service: string;
  /** The service's own name for the event. */
  name: string;
}

export interface Ads {
  isReady(kind: AdKind): boolean;
  /** Asks for an ad to be loaded. The service also does so by itself, at its start and after each ad. */
  load(kind: AdKind): void;
  /** Shows an ad, if one is ready. */
  show(kind: AdKind): AskedAd;
  /** Listens to all events of ads, and returns a function that ends the listening. */
  listen(listener: (event: AdEvent) => void): () => void;
}
