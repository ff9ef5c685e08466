// Offers a reward for a video: a button shows as soon as a video is ready, and the reward is paid once the
// video was watched.
import type { Game } from '../game.ts';
import type { SoundKey } from '../tables/sounds.ts';

export interface RewardedPlan {
  /** Name of the offer in reports. */
  rewarded: `openFrom${string}`;
  showButton(animated: boolean): void;
  /** Hides the tapped button, and unlocks the other buttons that the tap had locked. */
  adEnded(): void;
  /** Pays the reward at once, even if the video's last frame still waits to be closed. */
  reward(): void;
  /** Shows the reward, once the video is closed. */
  show?(): void;
  sound?: SoundKey;
  /** How long taps are ignored while the video starts, in milliseconds. */
  block?: number;
  /** Half of all videos also bring a key for the chests. Milliseconds until it flies; 0 by default. */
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

  /** Takes the offer back and no longer waits for a video. */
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
