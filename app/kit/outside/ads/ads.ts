// Video ads, whichever service shows them.

export type AdKind = 'interstitial' | 'rewarded';

/** How an ad ended: it was watched and pays, it was closed before, or none came. An interstitial never pays. */
export type AdOutcome = 'paid' | 'closed' | 'none';

/** An ad that was asked for. Both promises are always kept. */
export interface AskedAd {
  /** Told once, as soon as it is known: a reward counts while its ad still plays. */
  readonly outcome: Promise<AdOutcome>;
  /** The page lies open again. */
  readonly over: Promise<void>;
}

export type AdNews =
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
  news: AdNews;
  /** The reward's amount, where the service tells one. */
  amount?: number;
  /** Who reports it, and under which name, for the analytics. */
  service: string;
  name: string;
}

export interface Ads {
  isReady(kind: AdKind): boolean;
  /** The service loads by itself at its start and after each ad; this asks for one more. */
  load(kind: AdKind): void;
  /** Shows an ad if one is ready, and tells its end. */
  show(kind: AdKind): AskedAd;
  /** Gives back what ends the listening. */
  listen(listener: (event: AdEvent) => void): () => void;
}
