// Pictures that move.
import type Phaser from 'phaser';
import type { State } from './state.ts';

export interface Film {
  /** What its frames are called before their four digits: as the picture, unless told. */
  frames?: string;
  /** The number of its first frame; 0 unless told. */
  from?: number;
  to: number;
  /** Frames a second; 24 unless told. */
  rate?: number;
  /** How many times it plays before it ends; over and over unless told. */
  times?: number;
  /** How many frames its first run leaves out, so that equal films don't move as one. */
  skip?: number;
}

/** A sprite that plays at once. */
export function film(state: State, x: number, y: number, key: string, strip: Film) {
  return play(state.add.sprite(x, y, key), strip);
}

/** Plays a film from its beginning, in place of the sprite's last one. */
export function play(
  sprite: Phaser.GameObjects.Sprite,
  {
    frames: prefix = sprite.texture.key,
    from = 0,
    to,
    rate = 24,
    times = Number.POSITIVE_INFINITY,
    skip = 0,
  }: Film,
) {
  const key = `${prefix}${from}`;
  if (!sprite.anims.exists(key)) {
    const names = Array.from(
      { length: to - from + 1 },
      (_, i) => `${prefix}${String(from + i).padStart(4, '0')}`,
    );
    const frames = names
      .filter((frame) => sprite.texture.has(frame))
      .map((frame) => ({ key: sprite.texture.key, frame }));
    // A sheet that didn't load leaves nothing to play.
    if (frames.length === 0) return sprite;
    sprite.anims.create({ key, frames, frameRate: rate, repeat: Number.isFinite(times) ? times - 1 : -1 });
  }
  return sprite.play({ key, startFrame: skip });
}
