// Loads and plays the sounds of a page. Where the browser can't play any, they stay silent.
import type Phaser from 'phaser';
import { attempt } from '../outside/attempt.ts';
import { fetchFile } from '../outside/fetch.ts';
import { type Loop, type PauseReason, Track } from './track.ts';

interface SoundFile {
  file: string;
  /** The part that repeats without a gap; the whole file by default. */
  loop?: Loop;
}

/** The form of `sounds.json`: each sound by its key. */
export type SoundIndex = Record<string, SoundFile>;

export interface SoundChoice {
  /** 1 by default, which is the sound's own volume. */
  volume?: number;
  /** Repeats until it is stopped. */
  loop?: boolean;
  /** Whether the sound waits while nobody can hear it, or is dropped. By default only loops wait. */
  waits?: boolean;
}

/** Time in which a repeating sound fades out when its screen is left, in milliseconds. */
const LEFT_BEHIND = 300;
/** Time from the player's leaving until the sound clock stops, in milliseconds; all sounds have ended by then. */
const FALLS_ASLEEP = 1000;

export class Sounds {
  /** The player's switch for effects. Sounds that play already are heard to their end. */
  isOn = true;
  /** Where sounds are sent to; null when the browser can't play any. */
  private readonly out: AudioNode | null;
  private readonly loaded = new Map<string, AudioBuffer>();
  private readonly coming = new Map<string, Promise<void>>();
  /** Keys of the sounds that the running state has asked for. */
  private wanted = new Set<string>();
  private readonly playing = new Map<Track, string>();
  private readonly pauses = new Set<PauseReason>();
  private isAsleep = false;

  constructor(
    private readonly game: Phaser.Game,
    private readonly folder: string,
    private readonly index: SoundIndex,
  ) {
    this.out = openOutput(game.sound);
  }

  /** Loads a sound. If it doesn't come, it stays silent until it is loaded or played again. */
  load(key: string): Promise<void> {
    this.wanted.add(key);
    const coming = this.coming.get(key) ?? this.fetch(key).finally(() => this.coming.delete(key));
    this.coming.set(key, coming);
    return coming;
  }

  /** Ends all sounds but these, and frees their memory. */
  keepOnly(keys: readonly string[]): void {
    this.wanted = new Set(keys);
    for (const [track, key] of this.playing) {
      if (!this.wanted.has(key)) track.stop(track.loop ? LEFT_BEHIND : 0);
    }
    for (const key of this.loaded.keys()) if (!this.wanted.has(key)) this.loaded.delete(key);
  }

  play(key: string, choice: SoundChoice = {}): void {
    if (this.isOn) this.start(key, choice);
  }

  /** Plays a sound even when `isOn` is false. Returns its track, or null when nothing is played. */
  start(key: string, { volume = 1, loop = false, waits = loop }: SoundChoice = {}): Track | null {
    const sound = this.loaded.get(key);
    if (!this.out) return null;
    if (!sound) {
      if (this.wanted.has(key)) void this.load(key);
      else console.warn(`${key} is silent: the list of what this screen plays doesn't name it`);
      return null;
    }
    // Nobody would hear the sound now, and before the first touch a browser would keep it and play it later.
    if (!waits && (this.pauses.size > 0 || navigator.userActivation?.hasBeenActive === false)) return null;
    const part = this.index[key]?.loop ?? { start: 0, seconds: sound.duration };
    const track = new Track(this.out, sound, loop ? part : null, () => this.playing.delete(track));
    this.playing.set(track, key);
    track.fade(volume);
    for (const why of this.pauses) track.pause(why);
    track.resume();
    return track;
  }

  isPlaying(key: string): boolean {
    return [...this.playing.values()].includes(key);
  }

  /** Ends a sound: at once, or fading out over so many milliseconds. */
  stop(key: string, milliseconds = 0): void {
    for (const [track, played] of this.playing) if (played === key) track.stop(milliseconds);
  }

  stopAll(): void {
    for (const track of this.playing.keys()) track.stop();
  }

  /** Silences the page for a reason: repeating sounds wait, all others end. */
  pause(why: PauseReason): void {
    this.pauses.add(why);
    for (const track of this.playing.keys()) {
      if (track.loop) track.pause(why);
      else track.stop();
    }
    if (why === 'away') setTimeout(() => this.pauses.has(why) && this.sleep(), FALLS_ASLEEP);
  }

  resume(why: PauseReason): void {
    this.pauses.delete(why);
    if (this.isAsleep && why === 'away') this.wake();
    for (const track of this.playing.keys()) track.resume(why);
  }

  /** Stops the sound clock: even in silence it would wake the phone's processor hundreds of times a second. */
  private sleep(): void {
    if (this.out?.context.state !== 'running') return;
    this.isAsleep = true;
    attempt(() => this.engine.context.suspend());
  }

  private wake(): void {
    this.isAsleep = false;
    attempt(() => this.engine.context.resume());
    // An iPhone may want a touch first.
    this.engine.unlock();
  }

  /** The engine's own sound manager; only use it when there is an `out`. */
  private get engine(): Phaser.Sound.WebAudioSoundManager {
    return this.game.sound as Phaser.Sound.WebAudioSoundManager;
  }

  private async fetch(key: string): Promise<void> {
    const sound = this.index[key];
    if (!sound || !this.out || this.loaded.has(key)) return;
    try {
      const file = await fetchFile(this.folder + sound.file);
      if (!file) throw new Error(`${sound.file} is gone`);
      const decoded = await this.out.context.decodeAudioData(await file.arrayBuffer());
      if (this.wanted.has(key)) this.loaded.set(key, decoded);
    } catch {
      console.warn(`No sound: ${key}`);
    }
  }
}

/**
 * Returns the node that sounds are sent to. It is the engine's own, which wakes a browser's sound at the
 * first touch and can be muted. Many sounds at once would crackle: a limiter behind the master volume holds
 * them down, and lets single ones pass unchanged.
 */
function openOutput(sound: Phaser.Game['sound']): AudioNode | null {
  if (!('context' in sound) || !('masterVolumeNode' in sound)) return null;
  const { context, masterVolumeNode, destination } = sound as Phaser.Sound.WebAudioSoundManager;
  const headroom = new GainNode(context, { gain: 0.82 });
  const limiter = new DynamicsCompressorNode(context, {
    threshold: -3,
    knee: 0,
    ratio: 20,
    attack: 0.001,
    release: 0.1,
  });
  masterVolumeNode.disconnect();
  masterVolumeNode.connect(headroom).connect(limiter).connect(context.destination);
  return destination;
}
