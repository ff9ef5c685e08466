// One throat for all people and animals: a buzzing source, then the resonances of throat and mouth.
import { saw } from './synthesis.ts';
import { type Curve, follow, RATE, seededRandom, type Wave, wave } from './wave.ts';

export interface Voice {
  seconds: number;
  /** Pitch of the vocal cords, in Hz. */
  pitch: Curve;
  level: Curve;
  /** Frequency and width of each resonance, both in Hz. The width is 200 by default. */
  resonances: { hz: Curve; width?: number }[];
  /** Distance in Hz between the resonances above the listed ones: the smaller the animal, the wider. */
  spacing: number;
  /** The source grows softer above this frequency, in Hz: low for a mumble, high for a scream. */
  softAbove: Curve;
  /** From 0 (relaxed) to 0.95 (shrill). */
  press?: Curve;
  /** Air in the voice, 0 to 1. */
  breath: Curve;
  /** How unevenly the vocal cords swing. */
  jitter: number;
  /** Strength of a growl, 0 to 1. The growl beats at `growlHz`, or by default at half the pitch. */
  rough?: Curve;
  growlHz?: number;
  /** Lets level and pitch tremble together, `hz` times a second. `level` and `pitch` tell how much. */
  shake?: { hz: number; level: Curve; pitch: Curve };
  seed?: number;
}

/** Lets a voice sound, with its pitch multiplied by `higher`. */
export function sing(voice: Voice, higher = 1): Wave {
  const { seconds, jitter, growlHz, shake } = voice;
  const pitch = follow(voice.pitch, seconds, true);
  const level = follow(voice.level, seconds);
  const softAbove = follow(voice.softAbove, seconds, true);
  const press = follow(voice.press ?? 0, seconds);
  const breath = follow(voice.breath, seconds);
  const rough = follow(voice.rough ?? 0, seconds);
  const shakeLevel = follow(shake?.level ?? 0, seconds);
  const shakePitch = follow(shake?.pitch ?? 0, seconds);
  const mouth = resonators(voice);
  const random = seededRandom(voice.seed ?? 7);

  let [phase, growl, lastCord, soft, drift, driftTo] = [0, 0, 0, 0, 0, 0];
  return wave(seconds, (t) => {
    const trembling = shake ? Math.sin(2 * Math.PI * shake.hz * t) : 0;
    drift += (driftTo - drift) * 0.003;
    const hz = pitch(t) * higher * (1 + drift) * (1 + shakePitch(t) * trembling);
    const step = hz / RATE;
    phase += step;
    if (phase >= 1) {
      phase -= 1;
      driftTo = (random() * 2 - 1) * jitter * 3;
    }
    growl += (growlHz ?? hz / 2) / RATE;
    const growling = saw(phase, step) * (1 - rough(t) * (0.5 + 0.5 * Math.sin(2 * Math.PI * growl)));
    const air = (random() * 2 - 1) * (0.35 + 0.65 * (1 - phase)) * 1.4;
    const cord = growling * (1 - breath(t)) + air * breath(t);

    const pressed = (cord - press(t) * lastCord) / (1 - 0.75 * press(t));
    lastCord = cord;
    soft += (1 - Math.exp((-2 * Math.PI * softAbove(t)) / RATE)) * (pressed - soft);
    return mouth(soft, t) * level(t) * (1 - shakeLevel(t) * (0.5 + 0.5 * trembling));
  });
}

/** Returns a filter with all resonances in series: the listed ones, then one every `spacing` Hz to 12 kHz. */
function resonators({ seconds, resonances, spacing }: Voice): (value: number, second: number) => number {
  const listed = resonances.map(({ hz, width = 200 }) => ({ hz: follow(hz, seconds, true), width }));
  const highest = Math.max(...listed.flatMap(({ hz }) => [hz(0), hz(seconds / 2), hz(seconds)]));
  const higher = [];
  for (let hz = highest + spacing; hz < 12000; hz += spacing)
    higher.push({ hz: () => hz, width: 120 + hz * 0.09 });
  const all = [...listed, ...higher].map((resonance) => ({
    ...resonance,
    a: 0,
    b: 0,
    c: 0,
    last: 0,
    before: 0,
  }));
  let untilMove = 0;
  return (value, second) => {
    if (untilMove-- === 0) {
      untilMove = 31;
      for (const r of all) {
        const radius = Math.exp((-Math.PI * r.width) / RATE);
        r.c = -radius * radius;
        r.b = 2 * radius * Math.cos((2 * Math.PI * Math.min(0.45 * RATE, r.hz(second))) / RATE);
        r.a = 1 - r.b - r.c;
      }
    }
    let out = value;
    for (const r of all) {
      out = r.a * out + r.b * r.last + r.c * r.before;
      r.before = r.last;
      r.last = out;
    }
    return out;
  };
}
