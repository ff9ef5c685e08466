// Frame animations: sprites that play films, one frame after the other.
import type Phaser from 'phaser';
import type { State } from './state.ts';

export interface Film {
  /** What the names of its frames begin with, before their four digits; the picture's key by default. */
  name?: string;
  /** Number of the first frame; 0 by default. */
  from?: number;
  /** Number of the last frame. */
  to: number;
  /** Frames a second; 24 by default. */
  rate?: number;
  /** Plays once, instead of over and over. */
  once?: boolean;
  /** How many frames the first run leaves out, so that equal films side by side don't move as one. */
  skip?: number;
}

/** Adds a sprite that plays at once. */
export const film = (state: State, x: number, y: number, key: string, plan: Film) =>
  play(state.add.sprite(x, y, key), plan);

/** Plays a film on a sprite, in place of an earlier one. */
export function play(
  sprite: Phaser.GameObjects.Sprite,
  { name = sprite.texture.key, from = 0, to, rate = 24, once, skip = 0 }: Film,
): Phaser.GameObjects.Sprite {
  const { key } = sprite.texture;
  const names = Array.from(
    { length: to - from + 1 },
    (_, i) => `${name}${String(from + i).padStart(4, '0')}`,
  );
  const frames = names.filter((frame) => sprite.texture.has(frame)).map((frame) => ({ key, frame }));
  // A sheet that didn't load leaves nothing to play.
  if (frames.length === 0) return sprite;
  sprite.anims.remove(key);
  sprite.anims.create({ key, frames, frameRate: rate, repeat: once ? 0 : -1 });
  return sprite.play({ key, startFrame: skip });
}
