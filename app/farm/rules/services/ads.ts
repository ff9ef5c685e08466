// Videos: rewarded ones at any time, others with a long rest between them.
import { Module } from '../module.ts';
import { MINUTE } from '../time-display.ts';

const REST = 3 * MINUTE;

export class Ads extends Module {
  readonly state = { hold: true };
  /** Called when a video has paid its reward. */
  onReward = () => {};
  /** Number of the latest rest: only the end of this rest clears `hold`. */
  private rest = 0;

  isRewardedLoaded(): boolean {
    return this.game.ports.ads.isRewardedLoaded();
  }

  /** Plays a video. `unrewarded` is called if it ends without its reward: it can then be offered again. */
  launchRewarded(reward: () => void, unrewarded = () => {}): void {
    const pay = () => {
      reward();
      this.onReward();
    };
    this.game.ports.ads.launchRewarded(pay, unrewarded);
  }

  /** Called when the upgrades open. */
  launchInterstitial(): void {
    if (this.state.hold) return;
    this.startHoldTimeout();
    const { ports, tutorial } = this.game;
    if (!ports.isForStores || tutorial.tutorialSteps.state.complete) ports.ads.launchInterstitial();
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
