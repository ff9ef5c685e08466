// The sounds of the cat rescue: kittens mew as they fall, bounce on the trampoline, and bring coins.
import { bounce } from './kit/effects/machines.ts';
import { coin } from './kit/effects/rewards.ts';
import { plop } from './kit/effects/touch.ts';
import { listed } from './kit/page.ts';
import { inKey } from './kit/song.ts';
import { kitten } from './kit/voices/farm-animals.ts';
import { blend } from './kit/wave.ts';
import { playfulPuzzle } from './songs/playful-puzzle.ts';

export const sounds = listed((key) => `audio/${key}.mp3`, {
  small: {
    soundKitten: () => kitten(1.1),
    soundTrampoline: () => bounce(),
    soundDie: () => blend([plop(330)], [kitten(), 0.6, 0.08]),
    coinpush: () => coin(7),
  },
  music: { soundGame: () => inKey(playfulPuzzle(), 2, 144) },
});
