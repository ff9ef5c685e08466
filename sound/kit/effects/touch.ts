// Sounds that answer a finger: clicks, pops, plops and things that fly in and out.
import { bandPass, highPass, noise, pinkNoise, tone } from '../synthesis.ts';
import { mix, ping, shape, type Wave } from '../wave.ts';

/** A button's click. Buttons that should sound different take 700 to 1900 Hz. */
export const click = (hz = 1100) =>
  mix(
    [shape(tone('sine', 0.05, `0:${hz} .02:${hz * 0.55}`), ping(0.0008, 0.045))],
    [shape(bandPass(noise(0.012, 3), hz * 3, 1.2), ping(0.0005, 0.008)), 0.8],
  );

/** A bubble. 380, 450 and 530 Hz make three of a kind. */
export const pop = (hz = 420, rise = 2.1) =>
  mix(
    [
      shape(tone('sine', 0.14, `0:${hz} .05:${hz * rise} .14:${hz * rise * 1.05}`), ping(0.002, 0.13)),
      1,
      0.004,
    ],
    [shape(bandPass(noise(0.01, 5), 2500, 1), ping(0.0005, 0.008)), 0.35],
  );

/** A drop into water, or a seed into soft earth. */
export const plop = (hz = 480) =>
  mix(
    [shape(tone('triangle', 0.2, `0:${hz} .03:${hz * 0.8} .12:${hz * 2.4}`), ping(0.003, 0.2))],
    [shape(bandPass(noise(0.02, 8), 1800, 2), ping(0.001, 0.015)), 0.3],
  );

interface Flight {
  /** Pitch of the air in Hz: `low` at the start, `high` when it is loudest. */
  low?: number;
  high?: number;
  /** When the air is loudest, from 0 (at the start) to 1 (at the end). */
  nearest?: number;
}

/** Something flies in. Played backwards it flies out. */
export function whoosh(seconds = 0.32, { low = 350, high = 2600, nearest = 0.55 }: Flight = {}): Wave {
  const near = seconds * nearest;
  const air = bandPass(pinkNoise(seconds), `0:${low} ${near}:${high} ${seconds}:${low * 1.5}`, 1.1);
  return shape(highPass(air, 180), (t) =>
    t < near
      ? Math.sin(((Math.PI / 2) * t) / near) ** 2.2
      : Math.cos(((Math.PI / 2) * (t - near)) / (seconds - near)) ** 1.6,
  );
}

/** Clouds close in. Played backwards they part. */
export const cloud = () => whoosh(0.55, { low: 250, high: 1500, nearest: 0.65 });
