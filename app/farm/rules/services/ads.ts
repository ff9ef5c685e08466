// Videos: rewarded ones at any time, others with a long rest between them.
import { Module } from '../module.ts';
import { MINUTE } from '../time-display.ts';

const REST = 3 * MINUTE;

export class Ads extends Module {
  readonly state = { hold: true };
  /** Hears that a video has brought its reward. */
  onReward = () => {};
  /** Which rest is the latest: only its end counts. */
  private rest = 0;

  isRewardedLoaded(): boolean {
    return this.game.ports.ads.isRewardedLoaded();
  }

  /** A video that ends without its reward can be offered again. */
  launchRewarded(reward: () => void, unrewarded = () => {}): void {
    const pay = () => {
      reward();
      this.onReward();
    };
    this.game.ports.ads.launchRewarded(pay, unrewarded);
  }

  /** Asked for when the upgrades open. */
  launchInterstitial(): void {
    if (this.state.hold) return;
    this.startHoldTimeout();
    this.game.ports.ads.launchInterstitial();
  }

  commercialBreak(): void {
    this.game.ports.ads.commercialBreak();
  }

  startHoldTimeout(): void {
    this.state.hold = true;
    const rest = ++this.rest;
    this.game.ports.timers.after(REST, () => {
      if (rest === this.rest) this.state.hold = false;
    });
  }
}
