// One sound while it plays: it can repeat without a gap, pause, resume, and fade.

/**
 * Why a sound is paused: an ad or the sign to turn the phone covers the page, the player looks
 * elsewhere, or has switched the sound off.
 */
export type PauseReason = 'ad' | 'turn' | 'away' | 'off';

/** The part that repeats, in seconds. */
export interface Loop {
  start: number;
  seconds: number;
}

export class Track {
  isOver = false;
  private readonly volume: GainNode;
  private readonly pauses = new Set<PauseReason>();
  private source: AudioBufferSourceNode | null = null;
  /** How much of the sound was heard before its last pause, in seconds. */
  private heard = 0;
  /** When the sound last began to play, in seconds of the audio clock. */
  private since = 0;

  constructor(
    out: AudioNode,
    private readonly buffer: AudioBuffer,
    /** Null for a sound that plays once. */
    readonly loop: Loop | null,
    private readonly onEnd: () => void,
  ) {
    this.volume = new GainNode(out.context);
    this.volume.connect(out);
  }

  pause(why: PauseReason): void {
    this.pauses.add(why);
    if (!this.source) return;
    this.heard += this.volume.context.currentTime - this.since;
    this.source.onended = null;
    this.source.stop();
    this.source = null;
  }

  /** Takes back a reason to pause, if one is given, and plays on unless others are left. */
  resume(why?: PauseReason): void {
    if (why) this.pauses.delete(why);
    if (this.isOver || this.pauses.size > 0 || this.source) return;
    const { context } = this.volume;
    const { start, seconds } = this.loop ?? { start: 0, seconds: this.buffer.duration };
    this.source = new AudioBufferSourceNode(context, {
      buffer: this.buffer,
      loop: this.loop !== null,
      loopStart: start,
      loopEnd: start + seconds,
    });
    this.source.connect(this.volume);
    this.source.onended = () => {
      this.volume.disconnect();
      this.leave();
    };
    this.since = context.currentTime;
    this.source.start(0, start + (this.heard % seconds));
  }

  /** Changes the volume evenly; 1 is the sound's own. */
  fade(to: number, milliseconds = 0): void {
    const { gain, context } = this.volume;
    gain.cancelScheduledValues(context.currentTime);
    gain.setValueAtTime(gain.value, context.currentTime);
    gain.linearRampToValueAtTime(to, context.currentTime + milliseconds / 1000);
  }

  stop(milliseconds = 0): void {
    this.leave();
    this.fade(0, milliseconds);
    if (this.source) this.source.stop(this.volume.context.currentTime + milliseconds / 1000);
    else this.volume.disconnect();
  }

  private leave(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.onEnd();
  }
}
