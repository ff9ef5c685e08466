// A duellist's face or photo in a ring. Without a face, a plate with somebody's outline.
import type Phaser from 'phaser';
import { portrait as photograph } from '../../kit/screen/people.ts';
import type { State } from '../../kit/screen/state.ts';

/** Size of a photo inside the ring. */
const PHOTO = 66;

export function portrait(
  state: State,
  x: number,
  y: number,
  face?: number,
  photo?: string,
): Phaser.GameObjects.Container {
  const { add } = state;
  const plate = add.container(x, y, add.image(0, 0, 'pvpAva'));
  if (face === undefined) return plate;
  return plate.add([
    add.image(0, 0, 'pvpFace', String(face)),
    ...(photo ? [ownFace(state, 0, 0, photo)] : []),
    add.image(0, 0, 'pvpAvaMask'),
  ]);
}

/** A round photo, placed by its middle. */
export const ownFace = (state: State, x: number, y: number, photo: string): Phaser.GameObjects.Image =>
  photograph(state, x - PHOTO / 2, y - PHOTO / 2, photo, PHOTO, { isRound: true });
