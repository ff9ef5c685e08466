// Fetches pictures when they are needed, and tries again however often the connection fails.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';

/** Fetches the sheets that a thing shows. True once they are there, false if the thing has gone meanwhile. */
export function bring(thing: Phaser.GameObjects.GameObject, sheets: readonly string[]): Promise<boolean> {
  const { pictures } = (thing.scene as State).page;
  return pictures.loadWithRetry(thing, sheets, () => Boolean(thing.scene));
}
