// The sounds of a page: loaded with the state that plays them, silent where the browser has none.
import type Phaser from 'phaser';

interface SoundFile {
  file: string;
  seconds: number;
  /** The part that music repeats without a hole. */
  loop?: { start: number; seconds: number };
}

/** What `sounds.json` tells: each sound by its key. */
export type SoundIndex = Record<string, SoundFile>;

export class Sounds {
  constructor(
    private readonly game: Phaser.Game,
    private readonly folder: string,
    private readonly index: SoundIndex,
  ) {
    softenPeaks(game.sound);
  }

  /** Loads a sound; one that doesn't come stays silent. */
  async load(key: string): Promise<void> {
    const sound = this.index[key];
    const { audio } = this.game.cache;
    if (!sound || audio.exists(key) || !('context' in this.game.sound)) return;
    try {
      const reply = await fetch(this.folder + sound.file);
      const decoded = await this.game.sound.context.decodeAudioData(await reply.arrayBuffer());
      if (!audio.exists(key)) audio.add(key, decoded);
    } catch {
      console.warn(`No sound: ${key}`);
    }
  }

  /** Frees the memory of all other sounds. */
  keepOnly(keys: readonly string[]): void {
    for (const key of this.game.cache.audio.getKeys()) {
      if (keys.includes(key)) continue;
      this.game.sound.removeByKey(key);
      this.game.cache.audio.remove(key);
    }
  }

  play(key: string): void {
    if (this.game.cache.audio.exists(key)) this.game.sound.play(key);
  }

  isPlaying(key: string): boolean {
    return this.game.sound.isPlaying(key);
  }

  stop(key: string): void {
    this.game.sound.stopByKey(key);
  }

  /** Plays a track over and over until it is stopped. */
  loop(key: string): void {
    const part = this.index[key]?.loop;
    if (!this.game.cache.audio.exists(key)) return;
    const track = this.game.sound.add(key);
    if (!part) {
      track.play({ loop: true });
      return;
    }
    track.addMarker({ name: 'loop', start: part.start, duration: part.seconds, config: { loop: true } });
    track.play('loop');
  }

  stopAll(): void {
    this.game.sound.stopAll();
  }
}

/** Many sounds at once would crackle: a limiter behind the master volume holds them, single ones pass unchanged. */
function softenPeaks(sound: Phaser.Game['sound']): void {
  if (!('context' in sound) || !('masterVolumeNode' in sound)) return;
  const { context, masterVolumeNode } = sound as Phaser.Sound.WebAudioSoundManager;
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
}
