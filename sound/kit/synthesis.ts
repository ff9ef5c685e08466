// The sources of our own sounds (tones and noise), and what shapes them: filters and a small room.
import { type Curve, follow, RATE, samples, seededRandom, type Wave, wave } from './wave.ts';

/**
 * Correction that rounds the corners of a wave where it jumps, at phase 0: add it to a jump upwards, subtract
 * it from one downwards. `phase` goes from 0 to 1, by `step` each sample. A sharp corner has overtones above
 * the hearing range, which would fold back as a whistle.
 */
function roundedEdge(phase: number, step: number): number {
  if (phase < step) return -((1 - phase / step) ** 2);
  if (phase > 1 - step) return (1 - (1 - phase) / step) ** 2;
  return 0;
}

export const saw = (phase: number, step: number) => 2 * phase - 1 - roundedEdge(phase, step);

const SHAPES = {
  sine: (phase: number) => Math.sin(2 * Math.PI * phase),
  triangle: (phase: number) => 1 - 4 * Math.abs(phase - 0.5),
  saw,
  square: (phase: number, step: number) =>
    (phase < 0.5 ? 1 : -1) + roundedEdge(phase, step) - roundedEdge((phase + 0.5) % 1, step),
};

export function tone(shape: keyof typeof SHAPES, seconds: number, pitch: Curve): Wave {
  const hz = follow(pitch, seconds, true);
  let phase = 0;
  return wave(seconds, (second) => {
    const step = Math.min(0.49, hz(second) / RATE);
    phase = (phase + step) % 1;
    return SHAPES[shape](phase, step);
  });
}

export function noise(seconds: number, seed = 1): Wave {
  const random = seededRandom(seed);
  return wave(seconds, () => random() * 2 - 1);
}

/** Noise that loses 3 dB an octave, like wind and water. */
export function pinkNoise(seconds: number, seed = 1): Wave {
  let [slow, middle, quick] = [0, 0, 0];
  return noise(seconds, seed).map((white) => {
    slow = 0.99765 * slow + white * 0.099046;
    middle = 0.963 * middle + white * 0.2965164;
    quick = 0.57 * quick + white * 1.0526913;
    return (slow + middle + quick + white * 0.1848) * 0.25;
  });
}

/** A state-variable filter, whose cutoff may move as fast as it likes without clicks. */
function filter(sound: Wave, keep: 'low' | 'band' | 'high', cutoff: Curve, sharpness: number): Wave {
  const hz = follow(cutoff, sound.length / RATE, true);
  const damping = 1 / sharpness;
  let [band, low, g, scale] = [0, 0, 0, 0];
  return sound.map((value, i) => {
    if (i % 16 === 0) {
      g = Math.tan((Math.PI * Math.min(0.48 * RATE, Math.max(10, hz(i / RATE)))) / RATE);
      scale = 1 / (1 + g * (g + damping));
    }
    const push = value - low;
    const nowBand = scale * (band + g * push);
    const nowLow = low + g * nowBand;
    band = 2 * nowBand - band;
    low = 2 * nowLow - low;
    if (keep === 'low') return nowLow;
    return keep === 'band' ? nowBand * damping : value - damping * nowBand - nowLow;
  });
}

export const lowPass = (sound: Wave, hz: Curve, sharpness = Math.SQRT1_2) =>
  filter(sound, 'low', hz, sharpness);
export const highPass = (sound: Wave, hz: Curve, sharpness = Math.SQRT1_2) =>
  filter(sound, 'high', hz, sharpness);
export const bandPass = (sound: Wave, hz: Curve, sharpness = Math.SQRT1_2) =>
  filter(sound, 'band', hz, sharpness);

interface Room {
  /** Seconds until the echo has lost 60 dB. */
  decay: number;
  wet: number;
  /** How dull the walls are, 0 to 1. */
  dull?: number;
  /** For how many seconds the echo may outlast the sound: `decay` by default. */
  tail?: number;
}

/** Plays a sound in a small room: four echoes that feed themselves, blurred by two all-pass filters. */
export function room(sound: Wave, { decay, wet, dull = 0.35, tail = decay }: Room): Wave {
  const dry = new Float32Array(sound.length + samples(tail));
  dry.set(sound);
  let echo = new Float32Array(dry.length);
  for (const delay of [0.0297, 0.0371, 0.0411, 0.0437]) {
    const line = new Float32Array(samples(delay));
    const back = 10 ** ((-3 * delay) / decay);
    let dulled = 0;
    for (let i = 0; i < dry.length; i++) {
      const place = i % line.length;
      const heard = line[place]!;
      dulled = heard * (1 - dull) + dulled * dull;
      line[place] = dry[i]! + dulled * back;
      echo[i]! += heard / 4;
    }
  }
  for (const delay of [0.005, 0.0017]) {
    const line = new Float32Array(samples(delay));
    echo = echo.map((value, i) => {
      const place = i % line.length;
      const heard = line[place]!;
      line[place] = value + heard * 0.6;
      return heard - line[place]! * 0.6;
    });
  }
  return dry.map((value, i) => value + echo[i]! * wet);
}
