// The sounds of the space shooter. Rocks burst many times a minute, so the explosion is short and not in the
// loudest class.
import { explosion } from './kit/effects/machines.ts';
import { listed } from './kit/page.ts';
import { spaceAction } from './songs/space-action.ts';

export const sounds = listed((key) => `audio/${key}.mp3`, {
  answer: { explode: () => explosion(0.9) },
  music: { music: spaceAction },
});
