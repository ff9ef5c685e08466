// The chosen host in good spirits: he claps and waves.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';
import type { Host } from '../session.ts';

const MOVES = { name: 'endHostHappy', to: 79 };

export const happyHost = (state: State, x: number, y: number, host: Host) =>
  play(state.add.sprite(x, y, `${host}Happy`), MOVES);

/** Shows another host in the sprite's place. Call this once his pictures are loaded. */
export const changeHost = (sprite: Phaser.GameObjects.Sprite, host: Host) =>
  play(sprite.setTexture(`${host}Happy`), MOVES);
