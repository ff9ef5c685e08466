// The music of the farm's harvest.
import { bassNote, type Chord, chords, drums, note, notes, transpose, voicing } from '../kit/score.ts';
import type { Song } from '../kit/song.ts';

/** A fiddle leads the dance, an accordion its middle part; the banjo never rests. Plays once, 61 s. */
export function barnDance(): Song {
  const turn = 'G G C D G G C/D G';
  const harmony = chords(`${turn} ${turn} C G D G C G A7 D7 ${turn}`);
  const reel = `
    g4 b4 d5 b4 g5:2 d5 b4 | d5 e5 d5 b4 d5:2 b4:2 | c5 e5 g5 e5 c5:2 e5:2 | d5 f#5 a5 f#5 d5:2 r:2 |
    g4 b4 d5 b4 g5:2 d5 b4 | d5 e5 d5 b4 g4:2 b4:2 | c5 e5 g5 e5 d5 c5 a4 f#4 | g4:2 b4 d5 g4:3 r`;
  const answer = `
    g5:2 d5 e5 d5 b4 g4:2 | b4 d5 g5 d5 b5:2 g5:2 | e5 g5 c6 g5 e5:2 c5:2 | f#5 a5 d6 a5 f#5:2 d5:2 |
    g5:2 d5 e5 d5 b4 g4:2 | b4 d5 g5 d5 b4:2 d5:2 | e5 c5 g4 c5 d5 f#5 a5 c6 | b5:2 g5:2 g5:3 r`;
  const middle = `
    e5:3 d5 c5:2 e5:2 | d5:3 b4 g4:4 | f#5:3 e5 d5:2 f#5:2 | g5:2 d5:2 b4:4 |
    e5:3 f#5 g5:2 e5:2 | d5:2 g5:2 b5:4 | a5:3 g5 e5:2 c#5:2 | d5:2 f#5:2 a5:2 c6:2`;
  const bass = harmony.flatMap((chord) => {
    const root = bassNote(chord, 31);
    const first = note(chord.at, 0.8, root, 0.85);
    return chord.length < 4 ? [first] : [first, note(chord.at + 2, 0.8, root + 7, 0.75)];
  });
  const rolled = (chord: Chord) => {
    const [low = 0, middle = 0, high = 0] = voicing(chord, 55);
    const pattern = [low, high, middle, high + 12, low, high, middle, high];
    return pattern
      .slice(0, chord.length * 2)
      .map((pitch, i) => note(chord.at + i / 2, 0.45, pitch, i % 4 ? 0.6 : 0.8));
  };
  const chops = harmony.flatMap((chord) =>
    Array.from({ length: chord.length / 2 }, (_, i) => chord.at + 1 + 2 * i).flatMap((at) =>
      voicing(chord, 57).map((pitch) => note(at, 0.3, pitch, 0.6)),
    ),
  );
  const beat = drums(32, {
    kick: 'X-------x-------',
    clap: '----x-------x---',
    tambourine: '--o-x-o---o-x-o-',
    crash: `x${'-'.repeat(255)}`,
  });
  const fiddle = [
    ...notes(reel, { strength: 0.85 }),
    ...notes(answer, { from: 32, strength: 0.85 }),
    ...notes(reel, { from: 96, strength: 0.9 }),
  ];
  return {
    tempo: 126,
    bars: 32,
    swing: 0.53,
    once: true,
    harmony,
    parts: [
      { instrument: 'fiddle', level: 0, notes: fiddle, reverb: 0.3, pan: 0.1 },
      { instrument: 'accordion', level: -1, notes: notes(middle, { from: 64, held: 0.95 }), pan: 0.25 },
      {
        instrument: 'harmonica',
        level: -8,
        notes: transpose(notes(reel, { from: 96, strength: 0.6 }), 12),
        pan: 0.4,
      },
      { instrument: 'banjo', level: -6, notes: harmony.flatMap(rolled), reverb: 0.15, pan: -0.35 },
      { instrument: 'guitar', level: -9, notes: chops, reverb: 0.15, pan: -0.15 },
      { instrument: 'bass', level: -4, notes: bass, reverb: 0.1 },
      { instrument: 'drums', level: -9, notes: beat, reverb: 0.15 },
    ],
  };
}
