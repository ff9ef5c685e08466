// The sounds of the space shooter. Rocks burst many times a minute: their explosion is short and not the loudest.
import { explosion } from './kit/effects/machines.ts';
import { spaceAction } from './kit/music.ts';
import type { PageSounds } from './kit/page.ts';

export const sounds: PageSounds = {
  explode: { file: 'audio/explode.mp3', class: 'answer', recipe: () => explosion(0.9) },
  music: { file: 'audio/music.mp3', class: 'music', recipe: spaceAction },
};
