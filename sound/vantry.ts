// The sounds of the quiz show. It has no music, only the hall, a telephone and the wait for the verdict.
import { chime } from './kit/effects/rewards.ts';
import { applause, phoneCall, suspense, triumph } from './kit/effects/show.ts';
import { perform } from './kit/instruments.ts';
import { listed } from './kit/page.ts';
import { notes } from './kit/score.ts';
import { murmur } from './kit/voices/people.ts';
import { blend, shape } from './kit/wave.ts';

/** The audience is asked: neighbours talk for two seconds, then a soft pulse climbs while everybody votes. */
const askAudience = () =>
  blend(
    [shape(murmur(3.4), '0:0 .3:1 2:.9 3.4:0'), 1.6],
    [
      perform(
        4.2,
        {
          instrument: 'marimba',
          notes: notes('d4 a4 d5 a4 '.repeat(4), { step: 0.24 }),
          volume: 0.8,
          reverb: 0.3,
        },
        {
          instrument: 'vibraphone',
          notes: notes('f4:4 g4:4 a4:4 d5:4', { step: 0.24, ring: 1.2 }),
          volume: 0.6,
          reverb: 0.4,
        },
        {
          instrument: 'drums',
          notes: notes('kick r kick r '.repeat(4), { step: 0.24, strength: 0.5 }),
          volume: 0.5,
        },
      ),
      0.8,
      1.9,
    ],
  );

const right = () =>
  blend(
    [chime('vibraphone', 'g4 c5 e5 g5', 0.08, 1.1), 1],
    [chime('glockenspiel', 'r:4 c6 e6 g6', 0.08, 1), 0.55],
    [applause(2.1, { fade: 1.3 }), 0.45, 0.4],
  );

/** A dull chord that sinks twice. */
const wrong = () =>
  perform(
    2,
    {
      instrument: 'brass',
      notes: notes('f3+ab3+c4:2 e3+g3+b3:2 d3+f3+ab3:5', { step: 0.18 }),
      volume: 0.8,
      reverb: 0.35,
    },
    {
      instrument: 'tremoloStrings',
      notes: notes('f4:2 e4:2 d4+ab4:5', { step: 0.18 }),
      volume: 0.8,
      reverb: 0.35,
    },
    { instrument: 'timpani', notes: notes('r:4 d3:5', { step: 0.18, strength: 0.9 }), volume: 0.9 },
  );

export const sounds = listed((key) => `assets/audio/${key}.mp3`, {
  small: { audience: askAudience },
  answer: { call: phoneCall, correctAnswer: right, selectAnswer: suspense, wrongAnswer: wrong },
  big: { millionWinning: triumph },
});
