// A reward for a video: its button shows as soon as a video is ready, and what was promised comes when it was watched.
import type { Game } from '../game.ts';
import type { SoundKey } from '../tables/sounds.ts';

export interface RewardedPlan {
  /** How reports name the place. */
  rewarded: `openFrom${string}`;
  showButton(animated: boolean): void;
  /** The screen takes the tapped button back, and all that was locked with it takes taps again. */
  adEnded(): void;
  /** Gives it at once: the video's last picture may still wait to be closed. */
  reward(): void;
  /** Shows the reward coming, once the video is closed. */
  show?(): void;
  sound?: SoundKey;
  /** How long taps rest while the video starts. */
  block?: number;
  /** Half of the videos also bring a key for the chests; it may fly a little later. */
  keyAfter?: number;
}

export class RewardedOffer {
  private open = false;

  constructor(
    private readonly game: Game,
    private readonly plan: RewardedPlan,
  ) {}

  offer(): void {
    const { ads, block, ports } = this.game;
    this.open = true;
    if (ads.isRewardedLoaded()) {
      this.plan.showButton(false);
      return;
    }
    ports.timers.every(this.plan.rewarded, 1000, () => {
      if (!ads.isRewardedLoaded()) return;
      ports.timers.stop(this.plan.rewarded);
      block.showOverlapDelay();
      this.plan.showButton(true);
    });
  }

  /** Nobody waits for a video any more. */
  withdraw(): void {
    this.open = false;
    this.game.ports.timers.stop(this.plan.rewarded);
  }

  tap(): void {
    const { ads, audio, block, native } = this.game;
    const { rewarded, sound, block: rest = 3000 } = this.plan;
    block.showOverlapDelay(rest);
    ads.launchRewarded(
      () => this.pay(),
      () => this.offerAgain(),
    );
    if (sound) audio.playSound(sound);
    native.reportMetricaEvent('ads', { rewarded });
  }

  private offerAgain(): void {
    if (!this.open) return;
    this.plan.adEnded();
    this.offer();
  }

  private pay(): void {
    const { chest, picker, ports } = this.game;
    const { keyAfter = 0 } = this.plan;
    const hasKey = ports.random() >= 0.5;
    if (hasKey) chest.chestDesks.keysIncrease();
    this.plan.reward();
    ports.whenSeen(() => {
      if (hasKey) ports.timers.after(keyAfter, () => picker.keyPickers.launch());
      this.plan.show?.();
    });
  }
}
