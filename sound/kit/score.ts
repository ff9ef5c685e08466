// Reads music that is written as text: notes, chords and drum patterns.

export interface Note {
  /** When the note starts and how long it is held: in beats for a song, in seconds for an effect. */
  at: number;
  length: number;
  /** MIDI number: 60 is middle C, written c4. */
  pitch: number;
  /** 0 to 1. */
  strength: number;
}

export const note = (at: number, length: number, pitch: number, strength: number): Note => ({
  at,
  length,
  pitch,
  strength,
});

const LETTERS: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const SIGNS: Record<string, number> = { '#': 1, b: -1 };

const DRUMS: Record<string, number> = {
  kick: 36,
  snare: 38,
  clap: 39,
  lowTom: 41,
  hat: 42,
  tom: 45,
  openHat: 46,
  crash: 49,
  woodblock: 76,
  lowWoodblock: 77,
  tambourine: 54,
  bongo: 60,
  lowBongo: 61,
  conga: 63,
  lowConga: 64,
  maracas: 70,
  guiro: 73,
  longGuiro: 74,
  shaker: 82,
};

/** Returns the MIDI number of a note, such as 'f#4' or 'bb3', or of a drum, such as 'kick'. */
export function pitch(name: string): number {
  if (name in DRUMS) return DRUMS[name]!;
  const [, letter, sign = '', octave] = /^([a-g])([#b]?)(-?\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`Not a note: "${name}"`);
  return 12 * (Number(octave) + 1) + LETTERS[letter]! + (SIGNS[sign] ?? 0);
}

interface Playing {
  /** Length of one step: 0.5 by default, which is half a beat in a song. */
  step?: number;
  /** When the first note starts: 0 by default. */
  from?: number;
  strength?: number;
  /** Part of its steps for which a note is held: 0.9 by default. */
  held?: number;
  /** Holds every note this long instead, for instruments that are struck and ring. */
  ring?: number;
}

/**
 * Reads a tune like 'd5:2 b4 r | g4+b4:4'. A number after a colon is the length in steps, 1 by default.
 * `r` is a rest, `+` joins notes that sound together, and `|` is only for the eye.
 */
export function notes(text: string, playing: Playing = {}): Note[] {
  const { step = 0.5, from = 0, strength = 0.75, held = 0.9, ring } = playing;
  let at = from;
  return text
    .split(/[\s|]+/)
    .filter(Boolean)
    .flatMap((word) => {
      const [names, steps = '1'] = word.split(':') as [string, string?];
      const start = at;
      const length = Number(steps) * step;
      at += length;
      if (names === 'r') return [];
      return names
        .split('+')
        .map((name) => ({ at: start, length: ring ?? length * held, pitch: pitch(name), strength }));
    });
}

export const transpose = (tune: Note[], semitones: number): Note[] =>
  tune.map((note) => ({ ...note, pitch: note.pitch + semitones }));

/**
 * Reads a pattern for each drum, with a sign for each sixteenth: X hard, x normal, o soft, - silent.
 * A pattern repeats until all `bars` are full.
 */
export function drums(bars: number, patterns: Record<string, string>): Note[] {
  const strengths: Record<string, number> = { X: 1, x: 0.75, o: 0.42 };
  return Object.entries(patterns).flatMap(([drum, pattern]) =>
    Array.from({ length: bars * 16 }, (_, i) => ({
      at: i / 4,
      length: 0.2,
      pitch: pitch(drum),
      strength: strengths[pattern[i % pattern.length]!] ?? 0,
    })).filter((note) => note.strength > 0),
  );
}

export interface Chord {
  at: number;
  length: number;
  name: string;
  /** One of the twelve semitones of an octave: 0 is C. */
  root: number;
  /** Semitones above the root. */
  tones: number[];
}

const CHORDS: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  M7: [0, 4, 7, 11],
  sus: [0, 5, 7],
  dim: [0, 3, 6],
};

/** Reads 'G Em7 Am7/D7 G': one chord a bar of four beats. A slash splits the bar; it names no bass note. */
export function chords(text: string): Chord[] {
  return text.split(' ').flatMap((bar, i) =>
    bar.split('/').map((name, k, shared) => {
      const [, letter, sign = '', kind] = /^([A-G])([#b]?)(.*)$/.exec(name) ?? [];
      const tones = CHORDS[kind ?? '?'];
      if (!letter || !tones) throw new Error(`Not a chord: "${name}"`);
      const length = 4 / shared.length;
      const root = (LETTERS[letter.toLowerCase()]! + (SIGNS[sign] ?? 0) + 12) % 12;
      return { at: 4 * i + k * length, length, name, root, tones };
    }),
  );
}

/** The first note from `lowest` upwards that is `tone` in some octave. */
const lift = (tone: number, lowest: number) => lowest + ((((tone - lowest) % 12) + 12) % 12);

export const bassNote = (chord: Chord, lowest: number) => lift(chord.root, lowest);

/** All tones of the chord within one octave, close together. */
export const voicing = (chord: Chord, lowest: number) =>
  chord.tones.map((tone) => lift(chord.root + tone, lowest)).sort((a, b) => a - b);

/** Holds each chord until the next, for strings and other soft backgrounds. */
export const held = (harmony: Chord[], lowest: number): Note[] =>
  harmony.flatMap((chord) =>
    voicing(chord, lowest).map((pitch) => ({
      at: chord.at,
      length: chord.length * 0.98,
      pitch,
      strength: 0.55,
    })),
  );
