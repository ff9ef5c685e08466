// The music of the match-3's levels.
import { bassNote, chords, drums, note, notes, voicing } from '../kit/score.ts';
import type { Song } from '../kit/song.ts';

/** Marimba and pan flute take turns over hand drums, light enough to think beside. 38.4 s. */
export function jungleTrail(): Song {
  const harmony = chords('Am Am F G Am Am F/G Am C G Dm Am F C Dm G');
  const first = `
    a4 c5 e5:2 d5 c5 a4:2 | r:2 e5 g5 a5:2 g5 e5 | f5:2 c5 a4 c5:3 r | b4 d5 g5:2 d5:3 r |
    a4 c5 e5:2 d5 c5 a4:2 | r:2 e5 g5 a5:2 c6 a5 | f5 a5 c5:2 b4 d5 g4:2 | a4:4 r:4`;
  const second = `
    e5:3 g5 c6:4 | b5:3 a5 g5:4 | f5:3 a5 d6:2 a5:2 | c6:2 b5 a5 e5:4 |
    f5:3 g5 a5:2 c6:2 | g5:3 e5 c5:4 | d5:2 f5:2 a5:2 f5:2 | g5:2 d5:2 b4:3 r`;
  const plucked = harmony.flatMap((chord) => {
    const [low = 0, middle = 0, high = 0] = voicing(chord, 60);
    const pattern = [low, high, middle, high, low + 12, high, middle, high];
    return pattern
      .slice(0, chord.length * 2)
      .map((pitch, i) => note(chord.at + i / 2, 0.6, pitch, i % 4 ? 0.5 : 0.65));
  });
  const bass = harmony.flatMap((chord) => {
    const root = bassNote(chord, 33);
    if (chord.length < 4) return [note(chord.at, 1.4, root, 0.8)];
    return [note(chord.at, 1.3, root, 0.85), note(chord.at + 2.5, 0.9, root + 7, 0.65)];
  });
  const hands = drums(16, {
    lowConga: 'x-----x-----x---',
    conga: '----o-----x---o-',
    bongo: '--o-----o---o--o',
    shaker: 'x-o-x-o-x-o-x-o-',
    guiro: `${'-'.repeat(56)}x-------`,
  });
  return {
    tempo: 100,
    bars: 16,
    swing: 0.54,
    harmony,
    parts: [
      { instrument: 'marimba', level: 0, notes: notes(first, { strength: 0.8 }), reverb: 0.3, pan: -0.1 },
      { instrument: 'panFlute', level: -2, notes: notes(second, { from: 32 }), reverb: 0.45, pan: 0.15 },
      { instrument: 'kalimba', level: -9, notes: plucked, reverb: 0.35, pan: 0.35 },
      { instrument: 'bass', level: -5, notes: bass, reverb: 0.1 },
      { instrument: 'drums', level: -7, notes: hands, reverb: 0.2 },
    ],
  };
}
