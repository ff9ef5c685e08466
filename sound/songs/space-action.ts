// The music of the space shooter.
import { bassNote, type Chord, chords, drums, held, type Note, note, notes, voicing } from '../kit/score.ts';
import type { Song } from '../kit/song.ts';

/** Full speed between the stars: a saw lead over sixteenths. 30 s. */
export function spaceAction(): Song {
  const harmony = chords('Em Em C D Em G C B Am C G D Am C D B7');
  const lead = `
    e5:3 g5 b5:4 | a5:2 g5 f#5 g5:2 e5:2 | c5:3 e5 g5:4 | f#5:2 a5:2 d6:3 r |
    e5:3 g5 b5:4 | d6:2 b5 a5 b5:2 g5:2 | e5:2 g5:2 c6:4 | b5:2 f#5:2 d#5:3 r |
    c6:3 b5 a5:4 | g5:2 e5:2 c6:2 e6:2 | d6:3 b5 g5:4 | f#5:2 a5:2 d6:4 |
    e6:3 c6 a5:4 | g5:2 c6:2 e6:4 | f#6:3 e6 d6:2 a5:2 | b5:4 d#6:2 f#6:2`;
  const sixteenths = (play: (chord: Chord, i: number) => Note) =>
    harmony.flatMap((chord) => Array.from({ length: 16 }, (_, i) => play(chord, i)));
  const bass = sixteenths((chord, i) =>
    note(chord.at + i / 4, 0.2, bassNote(chord, 28) + (i % 4 === 2 ? 12 : 0), i % 4 ? 0.72 : 0.95),
  );
  const arpeggio = sixteenths((chord, i) => {
    const [low = 0, middle = 0, high = 0] = voicing(chord, 64);
    const pitch = [low, middle, high, middle, low + 12, high, middle, high][i % 8]!;
    return note(chord.at + i / 4, 0.22, pitch, i % 4 ? 0.55 : 0.75);
  });
  const stabs = harmony.flatMap((chord) =>
    voicing(chord, 55).flatMap((pitch) => [
      note(chord.at, 1.4, pitch, 0.8),
      note(chord.at + 1.5, 0.4, pitch, 0.7),
      note(chord.at + 2.5, 1.2, pitch, 0.75),
    ]),
  );
  const beat = drums(16, {
    kick: 'X---x---X---x-x-',
    snare: '----X-------X---',
    hat: 'x-o-x-o-x-o-x-o-',
    openHat: '--------------x-',
    crash: `X${'-'.repeat(127)}`,
    tom: `${'-'.repeat(120)}x-x-----`,
    lowTom: `${'-'.repeat(124)}xxxx`,
  });
  return {
    tempo: 128,
    bars: 16,
    harmony,
    parts: [
      { instrument: 'sawLead', level: -1, notes: notes(lead, { strength: 0.8 }), reverb: 0.35, chorus: 0.3 },
      { instrument: 'synthBass', level: -2, notes: bass },
      { instrument: 'synthBrass', level: -8, notes: stabs, reverb: 0.4, pan: 0.2 },
      { instrument: 'polySynth', level: -9, notes: arpeggio, pan: -0.35 },
      { instrument: 'synthStrings', level: -10, notes: held(harmony, 67), reverb: 0.5, pan: 0.1 },
      { instrument: 'powerDrums', level: 0, notes: beat, reverb: 0.1 },
    ],
  };
}
