// The hours of the day: what each makes of the sky and of every colour below it.
import { mix } from '../../kit/colour.ts';
import { glow, moon, sky, stars, sun, veil } from '../../kit/scenery/sky.ts';
import { layers, type Point, type Stop } from '../../kit/svg.ts';

interface Light {
  sky: Stop[];
  /** The colour that the air lays over things; `share` is how thickly, from 0 to 1. */
  air: string;
  share: number;
  /** The lamp at (`x`, `y`), in shares of the picture. Without one, the sky is brightest there. */
  lamp?: 'sun' | 'moon';
  x: number;
  y: number;
}

const lights = {
  morning: {
    sky: ['#ff9fb2', '#ffd3a8', '#fff1cf'],
    air: '#ffc9a8',
    share: 0.24,
    lamp: 'sun',
    x: 0.2,
    y: 0.42,
  },
  day: { sky: ['#3fb2f7', '#a6e3ff', '#e2f8ff'], air: '#bfe9ff', share: 0.04, lamp: 'sun', x: 0.82, y: 0.14 },
  evening: {
    sky: ['#6a4bc4', '#ff7d7a', '#ffce7a'],
    air: '#d5568a',
    share: 0.3,
    lamp: 'sun',
    x: 0.6,
    y: 0.5,
  },
  dusk: { sky: ['#2c2a78', '#7a55b8', '#f59ab0'], air: '#4a3a92', share: 0.5, x: 0.5, y: 0.55 },
  night: {
    sky: ['#0f1450', '#2b3a92', '#5c74c8'],
    air: '#1a2268',
    share: 0.62,
    lamp: 'moon',
    x: 0.76,
    y: 0.2,
  },
  mist: { sky: ['#a9c7d6', '#d5e6ea', '#f2f7f4'], air: '#d3e2e6', share: 0.42, x: 0.5, y: 0.4 },
} satisfies Record<string, Light>;

export type Hour = keyof typeof lights;

/** A colour as it looks at that hour; `distance` from 0, near, to 1, where the air swallows it. */
export function seen(colour: string, hour: Hour, distance = 0): string {
  const { air, share, sky } = lights[hour] as Light;
  const inAir = mix(colour, air, share);
  return mix(inAir, sky.at(-1) as string, distance * 0.7);
}

/** Where the sun or the moon stands, or the sky is brightest. */
export function lampAt(width: number, height: number, hour: Hour, seed = 1): Point {
  const { x, y }: Light = lights[hour];
  return [width * (seed % 2 ? x : 1 - x), height * y];
}

export function heaven(width: number, height: number, hour: Hour, seed = 1): string {
  const light: Light = lights[hour];
  const [x, y] = lampAt(width, height, hour, seed);
  return layers(
    sky(width, height, ...light.sky),
    (hour === 'night' || hour === 'dusk') &&
      stars([0, 0, width, height * 0.55], hour === 'night' ? 70 : 26, seed),
    light.lamp === 'moon' && moon(x, y, height * 0.075),
    light.lamp === 'sun' &&
      sun(x, y, height * 0.05, { reach: width * 0.9, rays: hour === 'day' ? 0.3 : 0.2 }),
    (hour === 'evening' || hour === 'morning') && [
      veil(width * 0.05, height * 0.2, width * 0.5, '#fff2e0', 0.5),
      veil(width * 0.5, height * 0.32, width * 0.45, '#ffe0cf', 0.5),
    ],
    hour === 'dusk' && glow(x, height * 0.6, width * 0.7, height * 0.3, '#ffc0a0', 0.6),
  );
}
