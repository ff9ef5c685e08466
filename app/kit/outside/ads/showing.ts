// One ad, from the asking to its end. Services differ in what they report and in which order; the end comes once.
import type { AdKind, AdNews, AdOutcome, AskedAd } from './ads.ts';

/** How long a service may keep its news to itself, in milliseconds; then the ad counts as ended. */
const PATIENCE = {
  asked: 10_000,
  shown: 120_000,
  /** Some report the reward after the closing. */
  closed: 1500,
};

export class Showing implements AskedAd {
  readonly outcome: Promise<AdOutcome>;
  readonly over: Promise<void>;
  /** The service has told that it is over, and sees to the next one. */
  isReportedOver = false;
  private tellOutcome!: (outcome: AdOutcome) => void;
  private tellOver!: () => void;
  private stage: keyof typeof PATIENCE | 'ended' = 'asked';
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

  /** Whether a reward reported now is this ad's: each pays once. */
  get owesReward(): boolean {
    return this.kind === 'rewarded' && this.stage !== 'ended' && !this.paid;
  }

  hear(news: AdNews): void {
    if (this.stage === 'ended' || news === 'loaded' || news === 'loadFailed') return;
    if (news === 'displayFailed' || news === 'hidden') this.isReportedOver = true;
    if (news === 'displayFailed') {
      this.end();
      return;
    }
    if (news === 'reward') {
      this.paid = true;
      this.tellOutcome('paid');
    }
    if (news === 'hidden') this.tellOver();
    this.waitFor(news === 'hidden' || this.stage === 'closed' ? 'closed' : 'shown');
    if (news === 'hidden' && this.kind === 'interstitial') this.end();
  }

  /** Whatever hasn't been told by now is told. */
  end(): void {
    clearTimeout(this.timer);
    this.tellOutcome(this.stage === 'asked' ? 'none' : 'closed');
    this.tellOver();
    this.stage = 'ended';
  }

  private waitFor(stage: keyof typeof PATIENCE): void {
    this.stage = stage;
    clearTimeout(this.timer);
    // What covers the page may well be the ad.
    const end = () => (globalThis.document?.hidden ? this.waitFor(stage) : this.end());
    this.timer = setTimeout(end, PATIENCE[stage]);
  }
}
