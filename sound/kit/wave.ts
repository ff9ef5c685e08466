// Sounds as mono samples, and the functions that shape and join them. Times are in seconds.

export const RATE = 44100;
export type Wave = Float32Array;

export const samples = (seconds: number) => Math.round(seconds * RATE);

export function wave(seconds: number, value: (second: number) => number): Wave {
  const out = new Float32Array(samples(seconds));
  for (let i = 0; i < out.length; i++) out[i] = value(i / RATE);
  return out;
}

/** Random numbers from 0 to 1, always the same ones for a seed, so that two builds give the same bytes. */
export function seededRandom(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/**
 * How a value moves while a sound lasts:
 *   520                      always the same value;
 *   '0:520 .12:595 .75:470'  points, each second:value;
 *   '5000>9000>1500'         values spread evenly over the sound;
 *   (second) => value        anything else.
 */
export type Curve = number | string | ((second: number) => number);

/** Turns a curve into a function of time. With `glide` it moves by equal ratios, as an ear hears pitch. */
export function follow(curve: Curve, seconds: number, glide = false): (second: number) => number {
  if (typeof curve === 'function') return curve;
  if (typeof curve === 'number') return () => curve;
  const points = readPoints(curve, seconds);
  if (points.length === 1) return () => points[0]!.value;
  let leg = 0;
  return (second) => {
    if (second < points[leg]!.at) leg = 0;
    while (leg < points.length - 2 && second >= points[leg + 1]!.at) leg++;
    const from = points[leg]!;
    const to = points[leg + 1]!;
    const way = to.at > from.at ? Math.min(1, Math.max(0, (second - from.at) / (to.at - from.at))) : 1;
    return glide && from.value > 0 && to.value > 0
      ? from.value * (to.value / from.value) ** way
      : from.value + (to.value - from.value) * way;
  };
}

function readPoints(text: string, seconds: number): { at: number; value: number }[] {
  const spread = text.split('>');
  const points =
    spread.length > 1
      ? spread.map((value, i) => ({ at: (seconds * i) / (spread.length - 1), value: Number(value) }))
      : text.split(' ').map((point) => {
          const [at, value] = point.split(':');
          return { at: Number(at), value: Number(value) };
        });
  if (points.some((point) => Number.isNaN(point.at + point.value))) throw new Error(`Not a curve: "${text}"`);
  return points;
}

/** The level of something struck: up within `attack`, then down by 60 dB within `decay`. */
export const ping = (attack: number, decay: number) => (second: number) =>
  second < attack ? second / attack : Math.exp((-6.91 * (second - attack)) / decay);

export function shape(sound: Wave, level: Curve): Wave {
  const at = follow(level, sound.length / RATE);
  return sound.map((value, i) => value * at(i / RATE));
}

/** Adds `sound` to `into`, `at` seconds from the start. What reaches past the end of `into` is cut off. */
export function add(into: Wave, sound: Wave, gain = 1, at = 0): void {
  const start = samples(at);
  const end = Math.min(sound.length, into.length - start);
  for (let i = Math.max(0, -start); i < end; i++) into[start + i]! += sound[i]! * gain;
}

export type Layer<Sound = Wave> = [sound: Sound, gain?: number, at?: number];

/** Adds up all layers, each multiplied by its gain. */
export function mix(...layers: Layer[]): Wave {
  const length = Math.max(...layers.map(([sound, , at = 0]) => samples(at) + sound.length));
  const out = new Float32Array(length);
  for (const [sound, gain, at] of layers) add(out, sound, gain, at);
  return out;
}

/** Mixes finished sounds. Each is first brought to the same peak, so the gains alone tell what stands out. */
export async function blend(...layers: Layer<Wave | Promise<Wave>>[]): Promise<Wave> {
  const sounds = await Promise.all(layers.map(([sound]) => sound));
  return mix(...layers.map(([, gain = 1, at], i): Layer => [sounds[i]!, gain / (peak(sounds[i]!) || 1), at]));
}

/** Makes a sound several times, one every `gap` seconds. `make` gets the number of the turn, from 0. */
export const repeat = (times: number, gap: number, make: (turn: number) => Wave) =>
  mix(...Array.from({ length: times }, (_, turn): Layer => [make(turn), 1, turn * gap]));

export const peak = (sound: Wave) => sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);

export const cut = (sound: Wave, seconds: number) => sound.slice(0, samples(seconds));

export const backwards = (sound: Wave) => sound.slice().reverse();

/** Plays a sound so many times as fast, and thus higher: a cat becomes a kitten. */
export function faster(sound: Wave, times: number): Wave {
  return new Float32Array(Math.floor(sound.length / times)).map((_, i) => {
    const whole = Math.floor(i * times);
    const rest = i * times - whole;
    return sound[whole]! * (1 - rest) + (sound[whole + 1] ?? 0) * rest;
  });
}

/** Pushes a sound against a soft ceiling, which makes it denser, louder and a little distorted. */
export const drive = (sound: Wave, push: number) =>
  sound.map((value) => Math.tanh(value * push) / Math.tanh(push));
