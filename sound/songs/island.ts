// The music of the match-3's island, by day and by night.
import { crickets, surf } from '../kit/effects/weather.ts';
import { bassNote, chords, drums, held, note, notes, voicing } from '../kit/score.ts';
import type { Song } from '../kit/song.ts';
import { owl, songbird } from '../kit/voices/birds.ts';
import { frog } from '../kit/voices/wild-animals.ts';

/** A steel drum at the beach; each wave takes its time. 40 s. */
export function sunnyIsland(): Song {
  const harmony = chords('C F C G C F C/G C F C G C F C Dm/G C');
  const tune = `
    g5:3 e5 c5:2 e5:2 | f5:2 a5:2 c6:3 r | g5:3 e5 c5:2 e5:2 | d5:4 r:4 |
    g5:3 e5 c5:2 e5:2 | f5:2 a5:2 c6:2 a5:2 | g5:2 e5:2 d5:2 b4:2 | c5:5 r:3 |
    a5:3 g5 f5:2 c5:2 | e5:3 d5 c5:4 | d5:2 g5:2 b5:2 g5:2 | e5:5 r:3 |
    a5:3 g5 f5:2 a5:2 | g5:2 e5:2 c5:4 | d5:2 f5:2 d5:2 b4:2 | c5:5 r:3`;
  const strummed = harmony.flatMap((chord) =>
    Array.from({ length: chord.length }, (_, i) => chord.at + i + 0.5).flatMap((at) =>
      voicing(chord, 57).map((pitch) => note(at, 0.4, pitch, 0.55)),
    ),
  );
  const bass = harmony.flatMap((chord) => {
    const root = bassNote(chord, 33);
    if (chord.length < 4) return [note(chord.at, 1.5, root, 0.75)];
    return [note(chord.at, 1.4, root, 0.8), note(chord.at + 2, 1.4, root + 7, 0.65)];
  });
  const beat = drums(16, {
    shaker: 'o-x-o-x-o-x-o-x-',
    lowBongo: 'x-----o---x-----',
    bongo: '------x-----o-o-',
  });
  return {
    tempo: 96,
    bars: 16,
    swing: 0.55,
    harmony,
    parts: [
      { instrument: 'steelDrum', level: 0, notes: notes(tune, { strength: 0.7 }), reverb: 0.4, pan: 0.1 },
      { instrument: 'guitar', level: -6, notes: strummed, reverb: 0.2, pan: -0.3 },
      { instrument: 'bass', level: -5, notes: bass, reverb: 0.1 },
      { instrument: 'drums', level: -12, notes: beat, reverb: 0.2 },
    ],
    around: [
      { sound: () => surf(5), level: -14, at: [0, 12.8, 25.6, 38.4, 51.2] },
      { sound: () => songbird(), level: -20, at: [20, 45], pan: 0.6 },
    ],
  };
}

/** Crickets, an owl, a frog, and hardly any tune. 40 s. */
export function nightJungle(): Song {
  const harmony = chords('Am F C G Am F Dm G F C Dm Am');
  const tune = `
    e5:4 c5:4 | a4:6 r:2 | g5:4 e5:4 | d5:6 r:2 | e5:4 a5:4 | c5:6 r:2 |
    f5:4 d5:4 | b4:6 r:2 | a5:4 c5:4 | e5:6 r:2 | d5:4 f5:4 | e5:6 r:2`;
  const drops = harmony.flatMap((chord) => {
    const [low = 0, middle = 0, high = 0] = voicing(chord, 69);
    return [low, high, middle].map((pitch, i) => note(chord.at + 1 + i, 1.5, pitch, 0.4));
  });
  const bass = harmony.map((chord) => note(chord.at, 3.6, bassNote(chord, 40), 0.5));
  return {
    tempo: 72,
    bars: 12,
    harmony,
    parts: [
      { instrument: 'panFlute', level: 0, notes: notes(tune, { held: 0.97, strength: 0.5 }), reverb: 0.7 },
      { instrument: 'kalimba', level: -7, notes: drops, reverb: 0.6, pan: 0.3 },
      { instrument: 'slowStrings', level: -9, notes: held(harmony, 57), reverb: 0.6, pan: -0.2 },
      { instrument: 'bass', level: -9, notes: bass, reverb: 0.3 },
    ],
    around: [
      { sound: () => crickets(4.6), level: -9, at: [0, 6, 12, 18, 24, 30, 36, 42], pan: -0.5 },
      { sound: () => crickets(3.4, 5), level: -12, at: [3, 11, 21, 29, 39], pan: 0.6 },
      { sound: () => owl(), level: -10, at: [9, 33], pan: 0.4 },
      { sound: () => frog(0.9), level: -13, at: [15, 26, 45], pan: -0.3 },
    ],
  };
}
