// Storms, and the rainbow after them.
import { outOfFocus } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { chance } from '../../../kit/random.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { bush } from '../../../kit/scenery/plants.ts';
import { cloud, glow, sky } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, type Box, clipped, d, layers, path, rect } from '../../../kit/svg.ts';
import { type CardDraw, neighbour } from '../neighbours.ts';
import type { View } from '../places/place.ts';

const BOLT = 'M0 0L-20 44H-7L-20 80L14 34H1L14 0Z';

const storm: View = (w, h) => {
  const random = chance(5);
  const scene = layers(
    sky(w, h, '#2c2f5e', '#56609a', '#8f9cc4'),
    glow(w * 0.14, h * 0.3, w * 0.22, h * 0.5, '#cfd8ff', 0.6),
    cloud(-w * 0.08, -h * 0.2, w * 0.6, 3, { top: '#7d86b4', foot: '#454c82' }),
    cloud(w * 0.42, -h * 0.24, w * 0.68, 5, { top: '#737cab', foot: '#3c4276' }),
    downs(w, h * 0.66, h, h * 0.04, ['#5b9a62', '#2f6a50'], { seed: 2 }),
    bush(w * 0.97, h * 0.7, w * 0.2, '#3a7a58', { seed: 3 }),
  );
  const rain = Array.from(
    { length: 46 },
    () => d`M${random() * w} ${random() * h}l${-h * 0.025} ${h * 0.09}`,
  );
  return layers(
    outOfFocus(w, h, scene),
    at(w * 0.14, h * 0.16, path(BOLT, { fill: '#fff6a8', stroke: '#ffd42e', strokeWidth: 3 }), {
      scale: h / 140,
    }),
    at(w * 0.9, h * 0.12, path(BOLT, { fill: '#fff6a8', stroke: '#ffd42e', strokeWidth: 3 }), {
      scale: h / 190,
    }),
    contactShadow(w / 2, h * 0.91, h * 0.72, 0.45),
    path(rain.join(''), { stroke: '#dfe8ff', strokeOpacity: 0.5, strokeWidth: 1.6 }),
  );
};

interface Shelter {
  /** Where an animal sits in the shelter: its middle, foot and height, as shares of the shelter's size. */
  seat: readonly [x: number, foot: number, height: number];
  /** The pane through which the animal is seen. */
  window?: Box;
}

const shelters: Record<string, Shelter> = {
  automobile: { seat: [0.5, 0.72, 0.38], window: [0.3, 0.36, 0.46, 0.22] },
  'deciduous-tree': { seat: [0.2, 1, 0.42] },
  tent: { seat: [0.5, 0.98, 0.42] },
  umbrella: { seat: [0.26, 1, 0.46] },
};

export const inTheStorm: CardDraw<string> = (width, height, name, seat) => {
  const size = height * 0.84;
  const { seat: place, window }: Shelter = shelters[name]!;
  const [x, foot, tall] = place.map((share) => share * size) as [number, number, number];
  const guest = neighbour(seat, x, foot, tall, { mood: 'scared', change: { look: [0.3, -1] } });
  const pane = window?.map((share) => share * size) as Box | undefined;
  return layers(
    storm(width, height),
    at(
      width / 2 - size / 2,
      height * 0.97 - size,
      thing(name, size) + (pane ? clipped(rect(pane, size * 0.06, '#000'), guest) : guest),
    ),
  );
};

const bands = {
  r: '#f23b3b',
  o: '#ff9326',
  y: '#ffe02e',
  g: '#43c94a',
  b: '#35b3ff',
  i: '#3b55e0',
  v: '#9a48e0',
};

/** The colours from the outer edge inwards: `rainbow('roygbiv')`. */
export const rainbow: Draw<[order: string]> = (w, h, order) => {
  const [x, y, radius, band] = [w / 2, h * 0.93, h * 0.8, h * 0.072];
  return layers(
    outOfFocus(w, h, sky(w, h, '#59b7f5', '#c9efff')),
    [...order].map((letter, i) => {
      const r = radius - i * band;
      return path(d`M${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}`, {
        stroke: bands[letter as keyof typeof bands],
        strokeWidth: band + 0.6,
        strokeLinecap: 'butt',
      });
    }),
    downs(w, h * 0.86, h, h * 0.03, ['#a4e64b', '#4fae38'], { seed: 4 }),
    cloud(w * 0.01, h * 0.62, w * 0.34, 2) + cloud(w * 0.66, h * 0.62, w * 0.34, 7),
  );
};
