// The music of the cat rescue.
import { bassNote, chords, drums, note, notes, transpose, voicing } from '../kit/score.ts';
import type { Song } from '../kit/song.ts';

/** Somebody clever is up to something: marimba, then clarinet, over plucked strings. 30 s. */
export function playfulPuzzle(): Song {
  const harmony = chords('F F Bb C7 F Dm Gm/C7 F Bb C Am Dm Gm C7 F/Bb C7');
  const first = `
    c5 f5 r a5 g5 f5 r c5 | d5:2 c5 a4 c5:3 r | d5 f5 r bb5 a5 g5 r f5 | g5:2 e5 c5 e5:3 r |
    c5 f5 r a5 g5 f5 r c5 | d5:2 f5 a5 d6:3 r | bb5 a5 g5 f5 e5 g5 r e5 | f5:2 r c5 f5:2 r:2`;
  const second = `
    f5:3 d5 bb4:2 d5:2 | e5:3 g5 e5:2 c5:2 | c5 e5 a5:2 g5 e5 c5:2 | d5 f5 a5:2 r:4 |
    bb4 d5 g5:2 f5 d5 bb4:2 | e5 g5 bb5:2 a5 g5 e5:2 | a5:2 f5:2 d5 f5 bb5:2 | g5 e5 c5 e5 g5:2 r:2`;
  const flourish = 'r:4 a6 f6 d6 a5 | r:8 | r:8 | r:8 | r:6 c6 e6';
  const bass = harmony.flatMap((chord) => {
    const root = bassNote(chord, 36);
    const { at } = chord;
    if (chord.length < 4) return [note(at, 0.6, root, 0.85), note(at + 1, 0.5, root + 7, 0.65)];
    const walk = [note(at + 3, 0.4, root + 2, 0.6), note(at + 3.5, 0.4, root + 4, 0.6)];
    return [
      note(at, 0.6, root, 0.85),
      note(at + 2, 0.6, root - 5, 0.75),
      ...(chord.name === 'C7' ? walk : []),
    ];
  });
  const offBeats = harmony.flatMap((chord) =>
    Array.from({ length: chord.length / 2 }, (_, i) => chord.at + 1 + 2 * i).flatMap((at) =>
      voicing(chord, 60).map((pitch) => note(at, 0.35, pitch, 0.7)),
    ),
  );
  const woodblocks = drums(16, {
    woodblock: '----x-------x-x-',
    lowWoodblock: '--------x-------',
    shaker: 'x-o-x-o-x-o-x-o-',
    kick: 'x-------x-------',
    clap: `${'-'.repeat(60)}x---`,
  });
  const doubled = [
    ...transpose(notes(first, { strength: 0.6 }), 12),
    ...notes(flourish, { from: 44, strength: 0.75 }),
  ];
  const bassoon = transpose(bass, 12).map((n) => ({ ...n, length: 0.4 }));
  return {
    tempo: 128,
    bars: 16,
    swing: 0.58,
    harmony,
    parts: [
      { instrument: 'marimba', level: 0, notes: notes(first, { strength: 0.85 }), reverb: 0.25 },
      { instrument: 'clarinet', level: -1, notes: notes(second, { from: 32, held: 0.7 }), pan: 0.15 },
      { instrument: 'xylophone', level: -9, notes: doubled, pan: 0.3 },
      { instrument: 'bass', level: -3, notes: bass, reverb: 0.1 },
      { instrument: 'pizzicato', level: -3, notes: offBeats, reverb: 0.25, pan: -0.3 },
      { instrument: 'bassoon', level: -9, notes: bassoon, reverb: 0.2, pan: -0.1 },
      { instrument: 'drums', level: -6, notes: woodblocks, reverb: 0.15 },
    ],
  };
}
