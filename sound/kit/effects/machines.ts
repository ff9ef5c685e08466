// Engines, tools and weapons.
import { bandPass, lowPass, noise, pinkNoise, room, tone } from '../synthesis.ts';
import {
  type Curve,
  dice,
  drive,
  follow,
  type Layer,
  mix,
  ping,
  RATE,
  repeat,
  shape,
  type Wave,
  wave,
} from '../wave.ts';
import { wood } from './materials.ts';
import { metal } from './rewards.ts';

/** Bigger is longer: 0.8 a bomb among tiles, 1 a ship. */
export function explosion(size = 1, seed = 1): Wave {
  const seconds = 0.9 * size + 0.25;
  const roll = dice(seed);
  const blast = shape(
    lowPass(noise(seconds, seed), `0:12000 .06:6500 ${0.3 * size}:2200 ${seconds}:350`),
    (t) => Math.min(1, t / 0.002) * (0.35 * Math.exp(-22 * t) + 0.65 * Math.exp((-3.2 * t) / size)),
  );
  const thump = shape(tone('sine', seconds, `0:150 .08:68 ${seconds}:34`), ping(0.003, 0.75 * size));
  const sparks = wave(seconds, (t) => (roll() < 0.006 * Math.exp((-3 * t) / size) ? 6 * roll() - 3 : 0));
  const debris = shape(bandPass(sparks, '2200>500', 0.8), `0:0 .08:1 ${seconds * 0.7}:.15 ${seconds}:0`);
  const all = mix([blast, 1.5], [thump, 0.7], [debris, 0.7]);
  return room(drive(all, 2.2), { decay: 0.8 * size, wet: 0.16, tail: 0.6 });
}

export function laser(hz = 1900, seconds = 0.22): Wave {
  const falling = (from: number) => `0:${from} ${seconds / 2}:${from * 0.28} ${seconds}:${from * 0.11}`;
  const beam = mix(
    [tone('saw', seconds, falling(hz)), 0.6],
    [tone('square', seconds, falling(hz * 1.01)), 0.4],
    [shape(noise(0.02, 4), ping(0.0005, 0.015)), 0.5],
  );
  const shot = drive(shape(lowPass(beam, '9000>1200', 1.5), ping(0.001, seconds * 1.15)), 1.8);
  return room(shot, { decay: 0.25, wet: 0.12 });
}

export const rocket = () =>
  shape(
    drive(
      mix(
        [bandPass(pinkNoise(1.1, 2), '0:300 .3:1500 1.1:500', 0.8), 2],
        [lowPass(noise(1.1, 5), '0:200 .2:420 1.1:120')],
      ),
      1.5,
    ),
    '0:0 .04:1 .4:.8 1.1:0',
  );

export const alarm = () =>
  repeat(3, 0.32, () => shape(lowPass(tone('square', 0.26, '0:620 .22:930'), 3000), '0:0 .01:1 .22:1 .26:0'));

/** A motor by its strokes a second: a tractor drives up from 34 to 9, a generator starts from 8 to 32. */
export function engine(seconds: number, strokes: Curve, level: Curve): Wave {
  const rate = follow(strokes, seconds, true);
  const roll = dice(4);
  let [phase, unevenness] = [0, 0];
  const pulses = wave(seconds, (t) => {
    phase += (rate(t) * (1 + unevenness)) / RATE;
    if (phase < 1) return 0;
    phase -= 1;
    unevenness = 0.12 * (roll() - 0.5);
    return 12 * (0.7 + 0.6 * roll());
  });
  const motor = mix(
    [bandPass(pulses, 95, 1.3), 2.2],
    [bandPass(pulses, 210, 1.8), 1.6],
    [bandPass(pulses, 620, 1.2), 0.7],
    [bandPass(pinkNoise(seconds, 4), 900), 0.12],
  );
  return shape(drive(motor, 1.4), level);
}
export const tractorArrives = () => engine(1.6, '0:34 1:20 1.6:9', '0:0 .5:.8 1.3:1 1.6:0');
export const tractorLeaves = () => engine(1.6, '0:9 .5:20 1.6:36', '0:0 .1:1 .8:.9 1.6:0');
export const generator = () => engine(0.9, '0:8 .6:30 .9:32', '0:0 .1:1 .7:1 .9:0');

/** Two strokes of a saw, three blows of a hammer. */
export function building(): Wave {
  const sawing = [1700, 2300].map((hz, i): Layer => {
    return [shape(bandPass(pinkNoise(0.15, 3 + i), hz, 2.2), '0:0 .05:1 .12:.8 .15:0'), 0.9, 0.16 * i];
  });
  const hammering = [0.42, 0.66, 0.9].flatMap((at): Layer[] => [
    [wood(260 + 60 * at, 5), 1, at],
    [metal(2100, 0.06, 4), 0.25, at],
  ]);
  return mix(...sawing, ...hammering);
}

/** One stroke of an air pump. */
export const pump = () =>
  mix(
    [shape(bandPass(pinkNoise(0.5, 2), '0:700 .4:2100 .5:2400', 1.4), '0:0 .05:.5 .38:1 .44:0'), 1.5],
    [wood(150), 0.5, 0.42],
  );

/** A balloon bursts. */
export const burst = () =>
  mix(
    [shape(lowPass(noise(0.3, 6), '0:12000 .02:5000 .3:700'), ping(0.0003, 0.09)), 1.4],
    [shape(tone('sine', 0.1, '0:420 .05:130'), ping(0.001, 0.08)), 0.8],
  );
