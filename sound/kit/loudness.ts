// Measures how loud sounds seem, and gives each the loudness of its class: the app plays most at volume 1.
import { highPass } from './synthesis.ts';
import { peak, RATE, samples, type Wave } from './wave.ts';

/** Targets in LUFS: effects by their loudest 400 ms, music over its whole length. */
export const LOUDNESS = {
  /** Buttons, ticks that come by the dozen. */
  tap: -25,
  /** Pops, coins, whooshes, hits, animals on a plot. */
  small: -22,
  /** Right and wrong answers, rewards, voices, explosions. */
  answer: -18,
  /** Fanfares, with fireworks or applause. */
  big: -16,
  /** Rain, animals far away. */
  ambience: -32,
  music: -22,
};
export type SoundClass = keyof typeof LOUDNESS;

const CEILING = 0.84;

/** Weights a sound as the ear does: more treble, no rumble. K-weighting of ITU-R BS.1770, for 44.1 kHz. */
const asHeard = (sound: Wave) =>
  biquad(
    biquad(sound, [1.53084123, -2.650979995, 1.169079079], [-1.663655113, 0.712595428]),
    [1, -2, 1],
    [-1.98916967363, 0.98919903579],
  );

function biquad(sound: Wave, [b0, b1, b2]: [number, number, number], [a1, a2]: [number, number]): Wave {
  const out = new Float32Array(sound.length);
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i]!;
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = y;
    out[i] = y;
  }
  return out;
}

const lufs = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12);

/** Power in windows of 400 ms that begin `step` seconds apart. A shorter sound is filled up with silence. */
function windows(channels: Wave[], step: number): number[] {
  const width = samples(0.4);
  const heard = channels.map(asHeard);
  const length = Math.max(width, heard[0]!.length);
  const energy = new Float64Array(length + 1);
  for (const channel of heard) for (let i = 0; i < channel.length; i++) energy[i + 1]! += channel[i]! ** 2;
  for (let i = 0; i < length; i++) energy[i + 1]! += energy[i]!;
  const powers = [];
  for (let i = 0; i + width <= length; i += samples(step)) {
    powers.push((energy[i + width]! - energy[i]!) / width);
  }
  return powers;
}

export const loudestMoment = (channels: Wave[]) => lufs(Math.max(...windows(channels, 0.01)));

/** Loudness of a whole piece; silence and passages 10 dB below the rest don't count. */
export function wholeLoudness(channels: Wave[]): number {
  const mean = (powers: number[]) => powers.reduce((sum, power) => sum + power, 0) / (powers.length || 1);
  const audible = windows(channels, 0.1).filter((power) => lufs(power) > -70);
  const gate = lufs(mean(audible)) - 10;
  return lufs(mean(audible.filter((power) => lufs(power) > gate)));
}

/** Filters a sound as a phone's speaker does, which plays next to nothing below 350 Hz. */
export const throughPhone = (sound: Wave) => highPass(highPass(sound, 350, 0.54), 350, 1.3);

/** Leaves quiet values as they are and bends loud ones, so that none passes `CEILING`. */
function limit(value: number): number {
  const knee = CEILING * 0.6;
  const over = Math.abs(value) - knee;
  return over <= 0
    ? value
    : Math.sign(value) * (knee + (CEILING - knee) * Math.tanh(over / (CEILING - knee)));
}

/** Brings all channels together to `target`, in three rounds, since the limiter takes some loudness away. */
export function setLoudness(channels: Wave[], target: number, measure: (channels: Wave[]) => number): Wave[] {
  let result = channels;
  for (let round = 0; round < 3; round++) {
    const gain = 10 ** ((target - measure(result)) / 20);
    result = result.map((channel) => channel.map((value) => limit(value * gain)));
  }
  return result;
}

/** Makes an effect ready for its file: trims silence, fades both ends and sets the loudness of its class. */
export function finishEffect(sound: Wave, soundClass: SoundClass): Wave {
  const clean = highPass(sound, 30);
  const quiet = peak(clean) / 1000;
  const first = clean.findIndex((value) => Math.abs(value) > 3 * quiet);
  const last = clean.findLastIndex((value) => Math.abs(value) > quiet);
  if (first < 0) throw new Error('The sound is silent.');
  const trimmed = clean.slice(Math.max(0, first - samples(0.0005)), last + 1);
  const rise = samples(0.001);
  const fall = Math.min(samples(0.02), trimmed.length / 2);
  const faded = trimmed.map((value, i) => {
    const left = trimmed.length - 1 - i;
    return value * Math.min(1, i / rise) * (left < fall ? 0.5 - 0.5 * Math.cos((Math.PI * left) / fall) : 1);
  });
  return setLoudness([faded], LOUDNESS[soundClass], loudestMoment)[0]!;
}

/** Figures by which a sound can be judged without hearing it. */
export interface Measures {
  seconds: number;
  loudness: number;
  /** Highest sample in dB; 0 is the most that a file can hold. */
  peak: number;
  /** How many dB the sound loses on a phone's speaker. */
  phoneLoss: number;
  /** How the tone colour moves: mean frequency of each quarter, weighted by energy, in kHz. */
  colour: number[];
}

export function measure(channels: Wave[], soundClass: SoundClass): Measures {
  const loudness = soundClass === 'music' ? wholeLoudness : loudestMoment;
  const total = loudness(channels);
  const quarter = Math.floor(channels[0]!.length / 4);
  return {
    seconds: channels[0]!.length / RATE,
    loudness: total,
    peak: 20 * Math.log10(Math.max(...channels.map(peak))),
    phoneLoss: total - loudness(channels.map(throughPhone)),
    colour: [0, 1, 2, 3].map((i) => brightness(channels[0]!.subarray(i * quarter, (i + 1) * quarter)) / 1000),
  };
}

/** Finds the mean frequency in Hz without a spectrum, from the energies of the wave and of its slope. */
function brightness(sound: Wave): number {
  let [wave, slope] = [1e-12, 0];
  for (let i = 1; i < sound.length; i++) {
    wave += sound[i]! ** 2;
    slope += (sound[i]! - sound[i - 1]!) ** 2;
  }
  return (RATE / Math.PI) * Math.asin(Math.min(1, Math.sqrt(slope / wave) / 2));
}
