// The types of a page's list of sounds, and `listed`, which makes such a list.
import type { SoundClass } from './loudness.ts';
import type { Song } from './song.ts';
import type { Wave } from './wave.ts';

type Recipe = () => Wave | Promise<Wave>;

/** `file` is the sound's path inside the page's folder. */
export type PageSound =
  | { file: string; class: Exclude<SoundClass, 'music'>; recipe: Recipe }
  | { file: string; class: 'music'; recipe: () => Song };

/** The sounds of one page, by the keys under which the page loads them. */
export type PageSounds = Record<string, PageSound>;

/** Recipes by loudness class, then by key. */
type Lists = { [Class in Exclude<SoundClass, 'music'>]?: Record<string, Recipe> } & {
  music?: Record<string, () => Song>;
};

/** Makes a page's list from its recipes. `fileOf` turns a key into a path inside the page's folder. */
export const listed = (fileOf: (key: string) => string, lists: Lists): PageSounds =>
  Object.fromEntries(
    Object.entries(lists).flatMap(([soundClass, recipes]) =>
      Object.entries(recipes).map(([key, recipe]) => [
        key,
        { file: fileOf(key), class: soundClass, recipe } as PageSound,
      ]),
    ),
  );
