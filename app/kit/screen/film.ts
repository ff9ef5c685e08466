// Pictures that move.
import type Phaser from 'phaser';
import type { State } from './state.ts';

export interface Film {
  /** What its frames' names begin with, before their four digits: the picture's key unless told. */
  name?: string;
  /** The number of its first frame; 0 unless told. */
  from?: number;
  to: number;
  /** Frames a second; 24 unless told. */
  rate?: number;
  /** Plays once and ends, instead of over and over. */
  once?: boolean;
  /** How many frames its first run leaves out, so that equal films don't move as one. */
  skip?: number;
}

/** A sprite that plays at once. */
export const film = (state: State, x: number, y: number, key: string, plan: Film) =>
  play(state.add.sprite(x, y, key), plan);

/** Sets a still sprite moving, or gives a moving one another film. */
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
