// What a page's file lists.
import type { SoundClass } from './loudness.ts';
import type { Song } from './song.ts';
import type { Wave } from './wave.ts';

/** `file` is the place below the page's own folder. */
export type PageSound =
  | { file: string; class: Exclude<SoundClass, 'music'>; recipe: () => Wave | Promise<Wave> }
  | { file: string; class: 'music'; recipe: () => Song };

/** By the key under which the page loads it. */
export type PageSounds = Record<string, PageSound>;
