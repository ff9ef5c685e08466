// What a page's file lists.
import type { SoundClass } from './loudness.ts';
import type { Song } from './song.ts';
import type { Wave } from './wave.ts';

type Recipe = () => Wave | Promise<Wave>;

/** `file` is the place below the page's own folder. */
export type PageSound =
  | { file: string; class: Exclude<SoundClass, 'music'>; recipe: Recipe }
  | { file: string; class: 'music'; recipe: () => Song };

/** By the key under which the page loads it. */
export type PageSounds = Record<string, PageSound>;

/** Recipes by how loud they are meant, then by key. */
type Lists = { [Class in Exclude<SoundClass, 'music'>]?: Record<string, Recipe> } & {
  music?: Record<string, () => Song>;
};

/** A page's sounds; `fileOf` tells where the sound of a key lies. */
export const listed = (fileOf: (key: string) => string, lists: Lists): PageSounds =>
  Object.fromEntries(
    Object.entries(lists).flatMap(([soundClass, recipes]) =>
      Object.entries(recipes).map(([key, recipe]) => [
        key,
        { file: fileOf(key), class: soundClass, recipe } as PageSound,
      ]),
    ),
  );
