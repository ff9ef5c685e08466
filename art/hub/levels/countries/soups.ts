// Soups from straight above.
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { chance } from '../../../kit/random.ts';
import { limbPath } from '../../../kit/shapes.ts';
import { across, around, at, circle, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import type { CardDraw } from '../neighbours.ts';

interface Soup {
  broth: [light: string, dark: string];
  bowl: string;
  garnish: () => string;
}

/** Small things strewn over the soup; `one` draws a thing about its middle. */
function strewn(count: number, seed: number, one: (i: number) => string): string {
  const random = chance(seed);
  return layers(
    Array.from({ length: count }, (_, i) => {
      const angle = i * 2.4;
      const reach = 38 * Math.sqrt((i + 0.5) / count);
      return at(reach * Math.cos(angle), reach * Math.sin(angle), one(i), { turn: random() * 360 });
    }),
  );
}

const dill = '#4f9f2f';
const soups = {
  gazpacho: {
    broth: ['#ff8a5a', '#e0482a'],
    bowl: '#ffd23b',
    garnish: () => strewn(30, 3, (i) => rect([-4, -4, 8, 8], 1.5, ['#7fd04a', '#ffe27a', '#fff6e2'][i % 3]!)),
  },
  borscht: {
    broth: ['#d8344f', '#9a1a3a'],
    bowl: '#ffffff',
    garnish: () =>
      layers(
        strewn(20, 5, () => path('M-7 0Q0 -4 7 0', { stroke: '#f07a8a', strokeWidth: 3 })),
        path('M-20 2C-20 -14 -6 -18 4 -16C20 -14 24 0 16 10C8 20 -18 18 -20 2Z', '#fff'),
        path('M-8 2C-6 -8 8 -8 8 2C8 8 0 8 0 3', { stroke: '#dfe0ee', strokeWidth: 3 }),
        strewn(12, 6, () => path('M0 0L5 -3M0 0L6 1M0 0L3 4', { stroke: dill, strokeWidth: 1.8 })),
      ),
  },
  tomYum: {
    broth: ['#ffb45a', '#f0803a'],
    bowl: '#5a4a6a',
    garnish: () =>
      layers(
        strewn(8, 9, () => circle(0, 0, 4, { fill: '#ff6a3a', fillOpacity: 0.7 })),
        [
          [-18, -14, 20],
          [17, 10, 190],
          [-10, 20, 120],
        ].map(([x = 0, y = 0, turn = 0]) =>
          at(
            x,
            y,
            layers(
              path('M-14 4C-14 -12 12 -14 14 2C14 10 4 8 4 2C2 -4 -6 -2 -6 6Z', {
                fill: '#ff9a7a',
                stroke: '#e0603f',
                strokeWidth: 2,
              }),
              path('M-4 -7L-2 -2M4 -8V-3', { stroke: '#fff', strokeWidth: 2 }),
            ),
            { turn },
          ),
        ),
        [
          [16, -20],
          [-28, 4],
        ].map(([x = 0, y = 0]) =>
          at(
            x,
            y,
            layers(
              ellipse(0, 0, 10, 7, '#fff3dc'),
              path('M-2 7V12M2 7V12', { stroke: '#fff3dc', strokeWidth: 5 }),
            ),
          ),
        ),
        [
          [4, -4],
          [28, -4],
        ].map(([x = 0, y = 0]) => at(x, y, path('M-9 0Q0 -7 9 0Q0 7 -9 0Z', dill), { turn: 40 })),
      ),
  },
  miso: {
    broth: ['#f0c98a', '#d09a52'],
    bowl: '#a82a2f',
    garnish: () =>
      layers(
        strewn(9, 12, () =>
          rect([-6, -6, 12, 12], 1.5, { fill: '#fffdf5', stroke: '#e6d8bf', strokeWidth: 1.4 }),
        ),
        strewn(5, 2, () => path('M-12 0Q-6 -9 0 -1T12 -2Q6 8 0 4T-12 0Z', '#2f6a4f')),
        strewn(11, 4, () => circle(0, 0, 3, { fill: 'none', stroke: '#7fc43a', strokeWidth: 2 })),
      ),
  },
} satisfies Record<string, Soup>;

/** A paw that comes from the lower right with a spoon. */
function tasting(seat: number, x: number, y: number, scale: number): string {
  const [fur, paw] = [
    ['#ff9a4a', '#6a4058'],
    ['#9fb0cc', '#ffffff'],
    ['#b0703f', '#c98c5c'],
    ['#dba870', '#fff3e2'],
  ][seat] as [string, string];
  const spoon = path('M0 30V-30M-8 -40C-8 -58 8 -58 8 -40C8 -28 -8 -28 -8 -40Z', {
    fill: '#e3e9f4',
    stroke: '#f4f7fc',
    strokeWidth: 6,
  });
  const arm = layers(
    path(limbPath([14, 90], 20, [4, 16], 14), across(lit(fur, 0.06), fur, lit(fur, -0.08))),
    ellipse(2, 8, 15, 13, paw),
    path('M-5 -1V9M5 -1V9', { stroke: '#3b2148', strokeWidth: 2.6 }),
  );
  const box = [-30, -64, 70, 170] as const;
  const look = { size: 110, box, outline: 2.6, shadow: false };
  return at(x, y, layers(finished(spoon, look), finished(arm, look)), { scale, turn: -24 });
}

export const soup: CardDraw<keyof typeof soups> = (width, height, name, seat) => {
  const { broth, bowl, garnish } = soups[name];
  const [x, y, scale] = [width * 0.45, height / 2, height * 0.0078];
  const planks = [0, 0.25, 0.5, 0.75].map((share) => d`M0 ${height * share}H${width}`);
  const served = layers(
    ellipse(2, 6, 61, 60, { fill: '#0a1238', fillOpacity: 0.25 }),
    circle(0, 0, 60, around([-20, -26], 100, '#ffffff', '#cfd8e8')),
    circle(0, 0, 51, { fill: bowl, stroke: '#3b2148', strokeWidth: 2 }),
    circle(0, 0, 45, {
      fill: around([-14, -18], 66, ...broth),
      stroke: '#3b2148',
      strokeOpacity: 0.35,
      strokeWidth: 2,
    }),
    garnish(),
    path('M-40 -22A46 46 0 0 1 -16 -43', { stroke: '#fff', strokeOpacity: 0.75, strokeWidth: 4 }),
  );
  return layers(
    rect([0, 0, width, height], 0, downward('#d99a62', '#b9764a')),
    path(planks.join(''), { stroke: '#8a5234', strokeOpacity: 0.5, strokeWidth: 2 }),
    at(x, y, served, { scale }),
    tasting(seat, x + 62 * scale, y + 34 * scale, scale),
  );
};
