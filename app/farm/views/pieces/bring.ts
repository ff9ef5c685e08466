// Pictures that come when they are needed, however often the line breaks meanwhile.
import type Phaser from 'phaser';
import { nextChance } from '../../../kit/outside/line.ts';
import type { State } from '../../../kit/screen/state.ts';

/** Fetches sheets that a thing shows. True as soon as they are there, false when the thing has gone before. */
export async function bring(
  thing: Phaser.GameObjects.GameObject,
  sheets: readonly string[],
): Promise<boolean> {
  const { pictures } = (thing.scene as State).page;
  while (thing.scene) {
    if (await pictures.load(thing, sheets)) return Boolean(thing.scene);
    await nextChance();
  }
  return false;
}
