// Sounds that tell the player how the game goes: a right answer, a defeat, coins and fanfares.
import { type Instrument, perform } from '../instruments.ts';
import { notes } from '../score.ts';
import { add, blend, mix, samples, seededRandom, type Wave } from '../wave.ts';
import { chestLid, metal } from './materials.ts';

/** Plays bell-like notes, such as 'g5 c6', `gap` seconds apart. Each of them rings for `ring` seconds. */
export function chime(instrument: Instrument, tune: string, gap: number, ring = 0.7): Promise<Wave> {
  const struck = notes(tune, { step: gap, ring, strength: 0.85 });
  return perform(struck.at(-1)!.at + ring, { instrument, notes: struck, volume: 0.9, reverb: 0.25 });
}

/** Magic, gems, a shower of stars: up to seven notes that climb from `lowest`. */
export const sparkle = (count = 5, lowest = 84) =>
  perform(count * 0.055 + 0.6, {
    instrument: 'celesta',
    notes: [0, 4, 7, 12, 16, 19, 24]
      .slice(0, count)
      .map((above, i) => ({ at: i * 0.055, length: 0.6, pitch: lowest + above, strength: 0.7 })),
    volume: 0.9,
    reverb: 0.25,
  });

export const rightAnswer = () =>
  perform(
    0.9,
    {
      instrument: 'glockenspiel',
      notes: notes('g5 c6', { step: 0.09, ring: 0.85, strength: 0.92 }),
      volume: 0.9,
      reverb: 0.25,
    },
    {
      instrument: 'vibraphone',
      notes: notes('g4 c5+e5', { step: 0.09, ring: 0.8 }),
      volume: 0.7,
      reverb: 0.2,
    },
  );

/** A soft pluck on one step of a rising major pentatonic scale: a growing chain climbs from step 1 to 14. */
export function scalePluck(step = 1): Promise<Wave> {
  const pitch = 65 + 12 * Math.floor((step - 1) / 5) + [0, 2, 4, 7, 9][(step - 1) % 5]!;
  const struck = [{ at: 0, length: 0.2, pitch, strength: 0.9 }];
  return perform(
    0.45,
    { instrument: 'kalimba', notes: struck, volume: 0.9, reverb: 0.15 },
    { instrument: 'marimba', notes: struck, volume: 0.6, reverb: 0.1 },
  );
}

export const fanfare = () =>
  perform(
    2.6,
    {
      instrument: 'trumpet',
      notes: notes('e5 e5 g5:2 f5 a5:2 c6:9', { step: 0.14, strength: 0.92 }),
      volume: 0.9,
      reverb: 0.35,
    },
    {
      instrument: 'brass',
      notes: notes('r:2 g4+c5+e5:2 r f4+c5+f5:2 c4+g4+c5+e5+g5:9', { step: 0.14, strength: 0.8 }),
      volume: 0.75,
      reverb: 0.35,
    },
    {
      instrument: 'timpani',
      notes: notes('r:2 c3:3 f2:2 c3:7', { step: 0.14, strength: 0.85 }),
      volume: 0.9,
    },
    { instrument: 'drums', notes: notes('r:7 crash:7', { step: 0.14, strength: 0.8 }), volume: 0.6 },
    { instrument: 'glockenspiel', notes: notes('r:7 e6 c7:4', { step: 0.14 }), volume: 0.6 },
  );

/** Three notes downwards, and the last one sinks. */
export const defeat = () =>
  perform(
    1.9,
    {
      instrument: 'trombone',
      notes: notes('f4 d4 bb3:3', { step: 0.34 }),
      volume: 0.9,
      bend: '0:0 1:0 1.6:-1.2',
    },
    { instrument: 'bassoon', notes: notes('f3 d3 bb2:3', { step: 0.34 }), volume: 0.7, reverb: 0.2 },
  );

/** One coin lands: a clink, never a tune. */
export const coin = (seed = 1) =>
  mix(
    [metal(3300 * (1 + 0.05 * seed), 0.16, seed), 0.7],
    [metal(4150 * (1 + 0.04 * seed), 0.34, seed + 3), 1, 0.045],
  );

/** Coins clink, from a handful (4 in 0.14 s) to a whole piggy bank (26 in 1.3 s). */
export function coins(count: number, seconds: number, seed = 1): Wave {
  const random = seededRandom(seed);
  const pile = new Float32Array(samples(seconds + 0.4));
  for (let i = 0; i < count; i++) {
    const clink = metal(2900 + 2600 * random(), 0.12 + 0.2 * random(), seed + i);
    add(pile, clink, 0.5 + 0.5 * random(), seconds * ((i + 0.7 * random()) / count) ** 0.9);
  }
  return pile;
}

/** The lid of a chest opens, and coins clink inside. */
export const chestOfCoins = () => blend([chestLid(), 0.8], [coins(12, 0.6), 0.8, 0.3]);
