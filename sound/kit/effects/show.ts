// A quiz show: its audience, its telephone, and the wait for the verdict.
import { perform } from '../instruments.ts';
import { notes } from '../score.ts';
import { bandPass, noise, room } from '../synthesis.ts';
import { sing } from '../voice.ts';
import { add, blend, cut, type Layer, mix, ping, samples, seededRandom, shape, type Wave } from '../wave.ts';
import { wood } from './materials.ts';
import { fanfare } from './rewards.ts';

/** People clap, near enough to hear each of them. */
function clapping(seconds: number, people = 14, seed = 3): Wave {
  const random = seededRandom(seed);
  const hall = new Float32Array(samples(seconds));
  for (let person = 0; person < people; person++) {
    const hz = 900 + 1300 * random();
    const pause = 1 / (3.2 + 1.4 * random());
    const strength = 0.3 + 0.7 * random();
    for (let at = pause * random(); at < seconds; at += pause * (0.92 + 0.16 * random())) {
      const hands = bandPass(noise(0.03, Math.floor(random() * 1e6)), hz * (0.95 + 0.1 * random()), 2.2);
      add(hall, shape(hands, ping(0.0006, 0.022 + 0.012 * random())), strength * (0.7 + 0.5 * random()), at);
    }
  }
  return room(hall, { decay: 0.7, wet: 0.3, tail: 0 });
}

function cheering(): Wave {
  const random = seededRandom(50);
  return mix(
    ...Array.from({ length: 7 }, (_, i): Layer => {
      const hz = 230 + 240 * random();
      const voice = sing({
        seconds: 1.3,
        pitch: `0:${hz} .3:${hz * 1.4} 1.3:${hz * 1.15}`,
        level: '0:0 .15:1 .8:.8 1.3:0',
        resonances: [
          { hz: '0:450 .25:800', width: 110 },
          { hz: '0:1600 .25:1300', width: 130 },
          { hz: 2700, width: 180 },
          { hz: 3600, width: 250 },
        ],
        spacing: 1000,
        softAbove: 4000,
        breath: 0.25,
        jitter: 0.02,
        seed: i + 1,
      });
      return [voice, 1, 0.1 + 0.5 * random()];
    }),
  );
}

const energy = (sound: Wave) => sound.reduce((sum, value) => sum + value ** 2, 0);

/** A far hall and people close by applaud equally loud. The applause dies down in the last `fade` seconds. */
export async function applause(seconds: number, { fade = 1.2, cheer = false } = {}): Promise<Wave> {
  const bursts = [55, 60, 65, 58, 63].flatMap((pitch, i) =>
    Array.from({ length: Math.ceil(seconds / 2.7) }, (_, k) => {
      return { at: 0.13 * i + 2.7 * k, length: 3, pitch, strength: 0.8 };
    }),
  );
  const hall = await perform(seconds, { instrument: 'applause', notes: bursts, volume: 0.9, reverb: 0.25 });
  const near = clapping(seconds);
  const layers: Layer[] = [[hall], [near, 1.1 * Math.sqrt(energy(hall) / energy(near))]];
  if (cheer) layers.push([cheering(), 0.02]);
  return shape(cut(mix(...layers), seconds), `0:0 .25:1 ${seconds - fade}:.9 ${seconds}:0`);
}

/** The top prize: fanfares over ten seconds of applause. */
export const triumph = () =>
  blend([fanfare()], [fanfare(), 1, 2.2], [applause(8.8, { cheer: true, fade: 3 }), 0.6, 1.1]);

/** Six seconds of tension without a closing note, since the verdict cuts them off. */
export function suspense(): Promise<Wave> {
  const roll = Array.from({ length: 96 }, (_, i) => {
    return { at: i / 16, length: 0.06, pitch: 38, strength: 0.15 + (0.2 * i) / 96 };
  });
  const everyHalf = { step: 0.5, strength: 0.8 };
  return perform(
    6,
    { instrument: 'contrabass', notes: notes('d2', { step: 6, held: 1 }), volume: 0.5 },
    { instrument: 'tremoloStrings', notes: notes('a4+bb4+d5', { step: 6, held: 1 }), volume: 1 },
    { instrument: 'woodblock', notes: notes('e5 c5 '.repeat(6), everyHalf), volume: 0.9 },
    { instrument: 'timpani', notes: roll },
    { instrument: 'drums', notes: notes('kick '.repeat(12), { ...everyHalf, strength: 0.6 }) },
  );
}

/** A telephone rings twice, then somebody picks up: 4 s. */
export const phoneCall = () =>
  blend(
    [
      perform(3.2, {
        instrument: 'telephone',
        notes: notes('d4 d4', { step: 1.8, ring: 1 }),
        volume: 0.9,
        reverb: 0.2,
      }),
    ],
    [wood(420), 0.5, 3.5],
  );
