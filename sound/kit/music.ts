// The app's moods as written songs. Each loops; `inKey` makes another piece for another place out of one.
import { isDrumKit } from './instruments.ts';
import { bassNote, type Chord, chords, drums, held, type Note, notes, transpose, voicing } from './score.ts';
import type { Song } from './song.ts';

const note = (at: number, length: number, pitch: number, strength: number): Note => ({
  at,
  length,
  pitch,
  strength,
});

/** The same song higher or lower, faster or slower. */
export const inKey = (song: Song, semitones: number, tempo = song.tempo): Song => ({
  ...song,
  tempo,
  harmony: song.harmony.map((chord) => ({ ...chord, root: (chord.root + semitones + 12) % 12 })),
  parts: song.parts.map((part) =>
    isDrumKit(part.instrument) ? part : { ...part, notes: transpose(part.notes, semitones) },
  ),
});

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

/** Everything hangs on the next answer: a bell over pulse and heartbeat. 28.8 s. */
export function tenseQuiz(): Song {
  const harmony = chords('Dm Dm Bb Bb Gm Gm A A Dm Bb Gm A');
  const bell = `
    a5:3 f5:3 e5:2 | f5:6 r:2 | d5:3 f5:3 a5:2 | bb5:6 r:2 | bb5:3 g5:3 f5:2 | g5:6 r:2 |
    a5:3 e5:3 c#5:2 | e5:6 r:2 | a5:3 f5:3 e5:2 | d5:3 f5:3 bb5:2 | g5:3 bb5:3 d6:2 | c#6:4 a5:4`;
  const pulse = harmony.flatMap((chord) =>
    [0, 0, 12, 0, 0, 0, 7, 0].map((above, i) =>
      note(chord.at + i / 2, 0.4, bassNote(chord, 33) + above, i === 0 ? 0.95 : above ? 0.8 : 0.62),
    ),
  );
  const timpani = harmony.flatMap((chord, bar) => {
    const pitch = bassNote(chord, 38);
    if (bar % 2 === 0) return [note(chord.at, 0.6, pitch, 0.85)];
    const roll = [0.45, 0.5, 0.58, 0.66].map((strength, i) =>
      note(chord.at + 3 + i / 4, 0.2, pitch, strength),
    );
    return [note(chord.at, 0.5, pitch, 0.6), ...roll];
  });
  const contrabass = harmony.map((chord) => note(chord.at, chord.length * 0.97, bassNote(chord, 33), 0.7));
  const heartbeat = drums(12, {
    woodblock: 'x---o---x---o---',
    hat: 'o-o-o-o-o-o-o-oo',
    kick: 'X--x----X--x----',
  });
  return {
    tempo: 100,
    bars: 12,
    harmony,
    parts: [
      { instrument: 'vibraphone', level: 0, notes: notes(bell, { strength: 0.7 }), reverb: 0.6, pan: 0.25 },
      { instrument: 'synthBass', level: -3, notes: pulse, reverb: 0.1 },
      { instrument: 'tremoloStrings', level: -3, notes: held(harmony, 62), reverb: 0.5, pan: -0.2 },
      { instrument: 'drums', level: -6, notes: heartbeat, reverb: 0.1 },
      { instrument: 'timpani', level: -9, notes: timpani, reverb: 0.4 },
      { instrument: 'contrabass', level: -10, notes: contrabass, pan: 0.2 },
    ],
  };
}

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
