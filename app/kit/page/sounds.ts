// The sounds of a page: loaded with the state that plays them, silent where the browser has none.
import type Phaser from 'phaser';
import { type Loop, type Rest, Track } from './track.ts';

interface SoundFile {
  file: string;
  seconds: number;
  /** The part that music repeats without a hole. */
  loop?: Loop;
}

/** What `sounds.json` tells: each sound by its key. */
export type SoundIndex = Record<string, SoundFile>;

export interface SoundChoice {
  /** 1, as loud as it was made, unless told. */
  volume?: number;
  /** Over and over, until it is stopped. */
  loop?: boolean;
  /** Where nobody can hear it yet, it waits: what repeats always does, all else only if told. */
  waits?: boolean;
}

/** A repeating sound that its screen leaves behind fades, in milliseconds. */
const LEFT_BEHIND = 300;

export class Sounds {
  /** The player's switch for effects; what plays already is heard to its end. */
  isOn = true;
  /** Where the browser can't play, there is none. */
  private readonly out: AudioNode | null;
  private readonly loaded = new Map<string, AudioBuffer>();
  private readonly coming = new Map<string, Promise<void>>();
  private wanted = new Set<string>();
  private readonly playing = new Map<Track, string>();
  private readonly rests = new Set<Rest>();

  constructor(
    game: Phaser.Game,
    private readonly folder: string,
    private readonly index: SoundIndex,
  ) {
    this.out = openOutput(game.sound);
  }

  /** Loads a sound; one that doesn't come stays silent until somebody asks again. */
  load(key: string): Promise<void> {
    this.wanted.add(key);
    const coming = this.coming.get(key) ?? this.fetch(key).finally(() => this.coming.delete(key));
    this.coming.set(key, coming);
    return coming;
  }

  /** Ends all other sounds, and frees their memory. */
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

  /** Plays it whatever the switch says, and tells what can be done with it meanwhile. */
  start(key: string, { volume = 1, loop = false, waits = loop }: SoundChoice = {}): Track | null {
    const sound = this.loaded.get(key);
    if (!this.out) return null;
    if (!sound) {
      if (this.wanted.has(key)) void this.load(key);
      else console.warn(`${key} is silent: the list of what this screen plays doesn't name it`);
      return null;
    }
    // Nobody would hear it now, and a browser that hasn't been touched yet would keep it for later.
    if (!waits && (this.rests.size > 0 || navigator.userActivation?.hasBeenActive === false)) return null;
    const part = this.index[key]?.loop ?? { start: 0, seconds: sound.duration };
    const track = new Track(this.out, sound, loop ? part : null, () => this.playing.delete(track));
    this.playing.set(track, key);
    track.fade(volume);
    for (const why of this.rests) track.rest(why);
    track.goOn();
    return track;
  }

  isPlaying(key: string): boolean {
    return [...this.playing.values()].includes(key);
  }

  /** Ends it, at once or within so many milliseconds. */
  stop(key: string, milliseconds = 0): void {
    for (const [track, played] of this.playing) if (played === key) track.stop(milliseconds);
  }

  stopAll(): void {
    for (const track of this.playing.keys()) track.stop();
  }

  /** Nobody should hear the page now: what repeats waits, all else is over. */
  rest(why: Rest): void {
    this.rests.add(why);
    for (const track of this.playing.keys()) {
      if (track.loop) track.rest(why);
      else track.stop();
    }
  }

  goOn(why: Rest): void {
    this.rests.delete(why);
    for (const track of this.playing.keys()) track.goOn(why);
  }

  private async fetch(key: string): Promise<void> {
    const sound = this.index[key];
    if (!sound || !this.out || this.loaded.has(key)) return;
    try {
      const reply = await fetch(this.folder + sound.file);
      const decoded = await this.out.context.decodeAudioData(await reply.arrayBuffer());
      if (this.wanted.has(key)) this.loaded.set(key, decoded);
    } catch {
      console.warn(`No sound: ${key}`);
    }
  }
}

/**
 * Where sounds go: through the engine, which wakes a browser's sound at the first touch and knows how to mute it.
 * Many at once would crackle: a limiter behind the master volume holds them, single ones pass unchanged.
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
