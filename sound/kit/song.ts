// Renders a written song in stereo: mixed, as loud as all music, and ready to loop without a seam.
import { isDrumKit, type Part, play, type Stereo } from './instruments.ts';
import { LOUDNESS, loudestMoment, setLoudness, wholeLoudness } from './loudness.ts';
import { type Chord, type Note, transpose } from './score.ts';
import { add, RATE, samples, seededRandom, type Wave } from './wave.ts';

export interface SongPart extends Omit<Part, 'volume'> {
  /** Loudness in dB against the melody, measured as heard: so the mix is right without listening. */
  level: number;
}

/** A sound around the music: waves, crickets, a rooster. */
export interface Surroundings {
  sound: () => Wave;
  /** In dB against the melody. */
  level: number;
  /** The beats on which the sound starts. */
  at: number[];
  /** From -1 (left) to 1 (right). */
  pan?: number;
}

/** All times are in beats. */
export interface Song {
  /** Beats a minute. */
  tempo: number;
  /** Number of bars, each of four beats. */
  bars: number;
  /** Where the second half of a beat begins: 0.5 straight, 0.58 lightly swung. */
  swing?: number;
  /** True for a song that plays once: it rings out at the end and has no loop. */
  once?: boolean;
  /** The chords: songs build their accompaniment from them, and a test checks the melodies against them. */
  harmony: Chord[];
  parts: SongPart[];
  around?: Surroundings[];
}

/** The same song higher or lower, faster or slower. */
export const inKey = (song: Song, semitones: number, tempo = song.tempo): Song => ({
  ...song,
  tempo,
  harmony: song.harmony.map((chord) => ({ ...chord, root: (chord.root + semitones + 12) % 12 })),
  parts: song.parts.map((part) =>
    isDrumKit(part.instrument) ? part : { ...part, notes: transpose(part.notes, semitones) },
  ),
});

/** The part of a file that repeats. More of the same lies on both sides, for browsers that jump back late. */
export interface Loop {
  start: number;
  seconds: number;
}

const RING_OUT = 4;
const LOOP_MARGIN = 0.1;

export async function renderSong(song: Song): Promise<{ channels: Wave[]; loop?: Loop }> {
  const seconds = (song.bars * 4 * 60) / song.tempo;
  if (!song.once && Math.abs(seconds * 300 - Math.round(seconds * 300)) > 1e-6) {
    throw new Error(`A loop of ${seconds} s ends between two samples: choose another tempo.`);
  }
  const random = seededRandom(99);
  const sum: Stereo = [
    new Float32Array(samples(seconds + RING_OUT)),
    new Float32Array(samples(seconds + RING_OUT)),
  ];
  for (const part of song.parts) {
    const notes = part.notes.map((note) => asPlayed(note, song, random));
    const played = await play([{ ...part, notes }], seconds + RING_OUT);
    const gain = 10 ** ((-20 + part.level - wholeLoudness(played)) / 20);
    for (const side of [0, 1] as const) add(sum[side], played[side], gain);
  }
  for (const { sound, level, at, pan = 0 } of song.around ?? []) {
    const heard = sound();
    const gain = 10 ** ((-20 + level - loudestMoment([heard])) / 20);
    for (const beat of at) {
      add(sum[0], heard, gain * Math.min(1, 1 - pan), (beat * 60) / song.tempo);
      add(sum[1], heard, gain * Math.min(1, 1 + pan), (beat * 60) / song.tempo);
    }
  }
  const whole = song.once ? sum : sum.map((channel) => foldTail(channel, samples(seconds)));
  const channels = setLoudness(whole, LOUDNESS.music, wholeLoudness);
  if (song.once) return { channels };
  return { channels: channels.map(withMargins), loop: { start: LOOP_MARGIN, seconds } };
}

/** Turns beats into seconds, as a person would play: a little early or late, harder on a bar's first beat. */
function asPlayed(
  { at, length, pitch, strength }: Note,
  { tempo, swing = 0.5 }: Song,
  random: () => number,
): Note {
  const beat = 60 / tempo;
  const within = at % 1;
  const swung = within < 0.5 ? within * 2 * swing : swing + (within - 0.5) * 2 * (1 - swing);
  const isFirst = at % 4 === 0;
  const accent = isFirst ? 1.08 : within > 0 ? 0.92 : 1;
  return {
    at: Math.max(0, (Math.floor(at) + swung) * beat + (isFirst ? 0 : (random() - 0.5) * 0.012)),
    length: length * beat,
    pitch,
    strength: Math.min(1, strength * accent * (0.94 + 0.12 * random())),
  };
}

/** Adds what rings on after the last bar to the beginning, where it sounds when the song repeats. */
function foldTail(channel: Wave, length: number): Wave {
  const out = channel.slice(0, length);
  for (let i = length; i < channel.length; i++) out[i % length]! += channel[i]!;
  return out;
}

function withMargins(channel: Wave): Wave {
  const margin = LOOP_MARGIN * RATE;
  const out = new Float32Array(channel.length + 2 * margin);
  return out.map((_, i) => channel[(i - margin + channel.length) % channel.length]!);
}
