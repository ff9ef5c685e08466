// The page's one music track. It rests while an ad covers the page or the player looks
// elsewhere, and then goes on from where it was.
import type { Sounds } from './sounds.ts';
import type { Track } from './track.ts';

export interface MusicChoice {
  /** 1 by default, which is the track's own volume. */
  volume?: number;
  /** Time in which the earlier track fades out and this one fades in, in milliseconds; 0 by default. */
  fade?: number;
}

export class Music {
  private key = '';
  private choice: MusicChoice = {};
  private track: Track | null = null;
  private on = true;

  constructor(private readonly sounds: Sounds) {}

  /** The player's switch for music. */
  get isOn(): boolean {
    return this.on;
  }

  set isOn(on: boolean) {
    this.on = on;
    if (!on) this.track?.rest('off');
    else if (this.track) this.track.goOn('off');
    else if (this.key) void this.begin();
  }

  /** Repeats this track in place of any other. If it plays already, only its volume changes. */
  play(key: string, choice: MusicChoice = {}): void {
    this.choice = choice;
    if (key === this.key && !this.track?.isOver) {
      this.track?.fade(choice.volume ?? 1, choice.fade);
      return;
    }
    this.stop(choice.fade);
    this.key = key;
    if (this.on) void this.begin();
  }

  stop(milliseconds = 0): void {
    this.track?.stop(milliseconds);
    this.track = null;
    this.key = '';
  }

  private async begin(): Promise<void> {
    const { key } = this;
    await this.sounds.load(key);
    // While the track was loading, it may have been stopped, changed, or switched off.
    if (key !== this.key || this.track || !this.on) return;
    const { volume = 1, fade = 0 } = this.choice;
    this.track = this.sounds.start(key, { volume: fade ? 0 : volume, loop: true });
    if (fade) this.track?.fade(volume, fade);
  }
}
