// The sounds of the level quiz: an answer is judged, a level or a duel ends.
import { buzz } from './kit/effects/machines.ts';
import { chime, defeat, fanfare } from './kit/effects/rewards.ts';
import { listed } from './kit/page.ts';

export const sounds = listed((key) => `audio/${key}.mp3`, {
  answer: {
    true: () => chime('vibraphone', 'e5 b5', 0.08, 0.45),
    false: () => buzz(0.4, 280),
    fail: defeat,
  },
  big: { winner: fanfare },
});
