// The page's one music track. It pauses while an ad covers the page or the player looks
// elsewhere, and then resumes from where it was.
import type { Sounds } from './sounds.ts';
import type { Track } from './track.ts';

export class Music {
  private key = '';
  private volume = 1;
  private track: Track | null = null;
  private on = true;

  constructor(private readonly sounds: Sounds) {}

  /** The player's switch for music. */
  get isOn(): boolean {
    return this.on;
  }

  set isOn(on: boolean) {
    this.on = on;
    if (!on) this.track?.pause('off');
    else if (this.track) this.track.resume('off');
    else if (this.key) void this.begin();
  }

  /**
   * Repeats this track in place of any other. If it plays already, only its volume changes; 1 is the track's own.
   */
  play(key: string, { volume = 1 } = {}): void {
    this.volume = volume;
    if (key === this.key && !this.track?.isOver) {
      this.track?.fade(volume);
      return;
    }
    this.stop();
    this.key = key;
    if (this.on) void this.begin();
  }

  stop(): void {
    this.track?.stop();
    this.track = null;
    this.key = '';
  }

  private async begin(): Promise<void> {
    const { key } = this;
    await this.sounds.load(key);
    // While the track was loading, it may have been stopped, changed, or switched off.
    if (key !== this.key || this.track || !this.on) return;
    this.track = this.sounds.start(key, { volume: this.volume, loop: true });
  }
}
