// The print of the same boot on different ground, from above.
import { chance } from '../../../kit/random.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, between, circle, d, ellipse, layers, path, rect } from '../../../kit/svg.ts';

const SOLE = 'M0 -62C22 -62 28 -40 24 -16C22 -2 18 6 18 16H-18C-18 6 -22 -2 -24 -16C-28 -40 -22 -62 0 -62Z';
const HEEL = 'M-18 24H18V44C18 58 -18 58 -18 44Z';
const TREAD = `${Array.from({ length: 6 }, (_, i) => `M${i ? -18 : -12} ${-50 + i * 11}H${i ? 18 : 12}`).join('')}M-12 33H12M-12 43H12`;

const print = ([deep, light]: readonly [deep: string, light: string]) =>
  layers(
    at(2.4, 3, path(SOLE + HEEL, light)),
    path(SOLE + HEEL, deep),
    path(TREAD, { stroke: light, strokeWidth: 5 }),
  );

const grounds = {
  moon: (w: number, h: number) => {
    const random = chance(6);
    return layers(
      rect([0, 0, w, h], 0, between([0, 0], [w, h], '#c3c0cc', '#8f8b9c')),
      Array.from({ length: 50 }, () => {
        const [x, y, r] = [random() * w, random() * h, random.between(1, 5)];
        return ellipse(x, y, r * 1.4, r, '#aaa6b6') + ellipse(x + 1, y + 1.4, r * 1.1, r * 0.7, '#7d798b');
      }),
    );
  },
  snow: (w: number, h: number) => {
    const random = chance(3);
    return layers(
      rect([0, 0, w, h], 0, between([0, 0], [w, h], '#ffffff', '#d3e6fa')),
      Array.from({ length: 12 }, () =>
        ellipse(random() * w, random() * h, random.between(20, 50), random.between(5, 11), {
          fill: '#c3dbf5',
          fillOpacity: 0.4,
        }),
      ),
    );
  },
  beach: (w: number, h: number) =>
    layers(
      rect([0, 0, w, h], 0, between([0, 0], [0, h], '#ffe6a8', '#f0c878')),
      path(
        d`M0 ${h * 0.2}Q${w * 0.15} ${h * 0.34} ${w * 0.32} ${h * 0.2}T${w * 0.66} ${h * 0.18}T${w} ${h * 0.22}V0H0Z`,
        '#ffffff',
      ),
      path(
        d`M0 ${h * 0.14}Q${w * 0.15} ${h * 0.28} ${w * 0.32} ${h * 0.14}T${w * 0.66} ${h * 0.12}T${w} ${h * 0.16}V0H0Z`,
        '#3fc0e0',
      ),
      Array.from({ length: 30 }, (_, i) =>
        circle(((i * 37) % 100) * 0.01 * w, h * (0.4 + ((i * 53) % 60) * 0.01), 1.4, '#d9a858'),
      ),
    ),
  floor: (w: number, h: number) =>
    Array.from({ length: 6 }, (_, i) =>
      layers(
        rect([(i * w) / 6, 0, w / 6, h], 0, i % 2 ? '#c98a52' : '#d79a60'),
        path(d`M${(i * w) / 6} 0V${h}`, { stroke: '#8f5a34', strokeWidth: 2 }),
      ),
    ).join(''),
};

const marks: Record<keyof typeof grounds, readonly [deep: string, light: string]> = {
  moon: ['#6d697c', '#dedbe6'],
  snow: ['#8fb4dc', '#f3f9ff'],
  beach: ['#b8863e', '#ffeec0'],
  floor: ['#7a4a2c', '#b98256'],
};

export const bootPrint: Draw<[on: keyof typeof grounds]> = (w, h, on) =>
  layers(grounds[on](w, h), at(w / 2, h * 0.52, print(marks[on]), { turn: 74, scale: h / 112 }));
