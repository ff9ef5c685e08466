// Video ads, whichever service shows them.

export type AdKind = 'interstitial' | 'rewarded';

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
  service: 'Applovin' | 'IronSource';
  name: string;
}

export interface Ads {
  isReady(kind: AdKind): boolean;
  /** The service loads by itself at its start and after each ad; this asks for one more. */
  load(kind: AdKind): void;
  /** Shows an ad if one is ready; false when there was none. */
  show(kind: AdKind): boolean;
  /** Gives back what ends the listening. */
  listen(listener: (event: AdEvent) => void): () => void;
}
