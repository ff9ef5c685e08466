// The music that opens the farm.
import { bassNote, chords, drums, held, note, notes, voicing } from '../kit/score.ts';
import type { Song } from '../kit/song.ts';

/** A morning on the farm: flute over a picked guitar. 30 s. */
export function calmFarm(): Song {
  const harmony = chords('G Em7 C D G Em7 Am7 D7 C Bm7 Am7/D7 G');
  const melody = `
    d5:2 b4 g4 a4:2 b4:2 | g4:3 e4 g4:4 | e5:2 c5 g4 a4:2 c5:2 | b4:3 a4 a4:3 r |
    d5:2 b4 g4 a4:2 b4:2 | g4:2 b4:2 e5:4 | e5 d5 c5:2 a4:2 c5:2 | b4:2 a4 f#4 a4:3 r |
    e5:2 g5:2 e5:2 c5:2 | d5:3 b4 d5:4 | c5:2 b4 a4 d5:2 c5:2 | b4 a4 g4:4 r:2`;
  const answers = `
    r:8 | r:4 d6 b5 g5:2 | r:8 | r:4 a5 d6 f#6:2 | r:8 | r:4 g5 b5 e6:2 |
    r:8 | r:4 a5 c6 d6:2 | r:8 | r:4 b5 d6 f#6:2 | r:8 | r:2 d6 b5 g5 b5 d6:2`;
  const picked = harmony.flatMap((chord) => {
    const [low = 0, middle = 0, high = 0] = voicing(chord, 55);
    const pattern = [bassNote(chord, 43), low, middle, high, low + 12, high, middle, low];
    return pattern
      .slice(0, chord.length * 2)
      .map((pitch, i) => note(chord.at + i / 2, 0.9, pitch, i % 4 ? 0.5 : 0.62));
  });
  const bass = harmony.flatMap((chord) => {
    const root = bassNote(chord, 31);
    const { at } = chord;
    if (chord.length < 4) return [note(at, 1.8, root, 0.75)];
    return [note(at, 1.8, root, 0.8), note(at + 2, 1.3, root + 7, 0.65), note(at + 3.5, 0.45, root, 0.55)];
  });
  const brushes = drums(12, {
    shaker: 'o-x-o-x-o-x-o-x-',
    woodblock: '------------x---',
    kick: 'o---------o-----',
  });
  return {
    tempo: 96,
    bars: 12,
    swing: 0.54,
    harmony,
    parts: [
      { instrument: 'flute', level: 0, notes: notes(melody, { held: 0.95 }), reverb: 0.45, pan: 0.05 },
      { instrument: 'guitar', level: -3, notes: picked, pan: -0.35 },
      { instrument: 'bass', level: -5, notes: bass, reverb: 0.1 },
      { instrument: 'celesta', level: -9, notes: notes(answers, { strength: 0.6 }), reverb: 0.5, pan: 0.45 },
      { instrument: 'slowStrings', level: -13, notes: held(harmony, 59), reverb: 0.5, pan: 0.2 },
      { instrument: 'brushDrums', level: -12, notes: brushes, reverb: 0.2 },
    ],
  };
}
