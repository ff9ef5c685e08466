// What is heard from far away: weather, insects, the neighbour's animals.
import { perform } from '../instruments.ts';
import { notes } from '../score.ts';
import { highPass, lowPass, pinkNoise, room, tone } from '../synthesis.ts';
import { add, dice, mix, samples, shape, type Wave } from '../wave.ts';
import { grains } from './materials.ts';

export const rain = (seconds: number, seed = 1) =>
  mix(
    [highPass(pinkNoise(seconds, seed), 350), 0.5],
    [grains(seconds, { rate: 140, band: [900, 6500], seconds: 0.014, sharpness: 4 }, seed + 1), 0.9],
  );

/** Three crickets, each with its own song. */
export function crickets(seconds: number, seed = 1): Wave {
  const night = new Float32Array(samples(seconds));
  const roll = dice(seed);
  for (const cricket of [0, 1, 2]) {
    const chirp = shape(
      tone('sine', 0.028, 4100 + 500 * cricket),
      (t) => Math.sin((Math.PI * t) / 0.028) ** 2,
    );
    for (let at = 0.1 * cricket; at < seconds - 0.2; at += 0.62 + 0.13 * cricket) {
      for (const turn of [0, 1, 2])
        add(night, chirp, 0.5 - 0.12 * cricket, at + 0.034 * turn + 0.01 * roll());
    }
  }
  return night;
}

/** Two calls of a bird. */
export const birdsong = () =>
  perform(1.8, {
    instrument: 'birds',
    notes: [
      { at: 0, length: 0.8, pitch: 64, strength: 0.75 },
      { at: 0.7, length: 0.8, pitch: 67, strength: 0.75 },
    ],
    reverb: 0.6,
  });

/** Any sound, from behind the hill. */
export const farAway = (sound: Wave) =>
  room(lowPass(sound, 2600, 0.6), { decay: 0.9, wet: 0.5, dull: 0.5, tail: 0.7 });

/**
 * Two seconds of a quiet tune, for two halves that a timer plays by turns: 'g4 b4 d5 b4' over 'g2'.
 * Each rings 0.6 s into the next, so that a late timer leaves no hole.
 */
export const guitarPhrase = (tune: string, bass: string) =>
  perform(
    2.6,
    { instrument: 'guitar', notes: notes(tune, { step: 0.5, ring: 0.95 }), reverb: 0.35 },
    { instrument: 'bass', notes: notes(bass, { step: 1.8, strength: 0.35 }), volume: 0.7 },
  );
