// One ad, from the request to its end. Services differ in what they report and when; the end comes once.
import type { AdEventType, AdKind, AdOutcome, AskedAd } from './ads.ts';

/** Longest silence of a service at each stage, in milliseconds. After that the ad counts as ended. */
const TIMEOUTS = {
  asked: 10_000,
  shown: 120_000,
  /** An ad may play on: the page is open again, but a reward still counts, 15 minutes in all. */
  overdue: 780_000,
  /** Some services report the reward after the closing. */
  closed: 1500,
};

export class Showing implements AskedAd {
  readonly outcome: Promise<AdOutcome>;
  readonly over: Promise<void>;
  /** Whether the service has reported the end of the ad: then it also loads the next one. */
  isReportedOver = false;
  private tellOutcome!: (outcome: AdOutcome) => void;
  private tellOver!: () => void;
  private stage: keyof typeof TIMEOUTS | 'ended' = 'asked';
  private paid = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(readonly kind: AdKind) {
    this.outcome = new Promise((resolve) => {
      this.tellOutcome = resolve;
    });
    this.over = new Promise((resolve) => {
      this.tellOver = resolve;
    });
    this.waitFor('asked');
  }

  /** Whether a reward that is reported now belongs to this ad. Each ad pays once. */
  get owesReward(): boolean {
    return this.kind === 'rewarded' && this.stage !== 'ended' && !this.paid;
  }

  hear(type: AdEventType): void {
    if (this.stage === 'ended' || type === 'loaded' || type === 'loadFailed') return;
    if (type === 'displayFailed' || type === 'hidden') this.isReportedOver = true;
    if (type === 'displayFailed') {
      this.end();
      return;
    }
    if (type === 'reward') {
      this.paid = true;
      this.tellOutcome('paid');
    }
    if (type === 'hidden') this.tellOver();
    this.waitFor(type === 'hidden' || this.stage === 'closed' ? 'closed' : 'shown');
    if (type === 'hidden' && this.kind === 'interstitial') this.end();
  }

  /** Ends the ad, and resolves those promises that are still open. */
  end(): void {
    clearTimeout(this.timer);
    this.tellOutcome(this.stage === 'asked' ? 'none' : 'closed');
    this.tellOver();
    this.stage = 'ended';
  }

  private waitFor(stage: keyof typeof TIMEOUTS): void {
    this.stage = stage;
    clearTimeout(this.timer);
    // While the page is hidden, the ad may well be what covers it.
    const go = () => (globalThis.document?.hidden ? this.waitFor(stage) : this.giveUp());
    this.timer = setTimeout(go, TIMEOUTS[stage]);
  }

  private giveUp(): void {
    if (this.stage !== 'shown' || !this.owesReward) {
      this.end();
      return;
    }
    this.tellOver();
    this.waitFor('overdue');
    // A player who touches the page has closed the ad.
    const close = () => this.stage === 'overdue' && this.waitFor('closed');
    globalThis.window?.addEventListener('pointerdown', close, { once: true });
  }
}
