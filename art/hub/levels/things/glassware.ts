// Glasses with something in them, and glass over a candle.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { tone } from '../../../kit/colour.ts';
import { flatThing } from '../../../kit/package-art.ts';
import { glow } from '../../../kit/scenery/sky.ts';
import { at, clipped, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { candleFlame } from '../candle-flame.ts';
import { glossy } from './stage.ts';

export interface Filled {
  /** How full the glass is, from 0 to 1. */
  level: number;
  drink: string;
  /** What lies on the bottom. */
  sunk?: string;
}

export function filledGlass({ level, drink, sunk }: Filled): string {
  const [top, foot, wide, narrow] = [-68, 62, 40, 31];
  const outline = d`M${-wide} ${top}L${-narrow} ${foot}Q0 ${foot + 12} ${narrow} ${foot}L${wide} ${top}Z`;
  const surface = foot - 8 - (foot - 8 - (top + 12)) * level;
  const half = narrow + ((wide - narrow) * (foot - surface)) / (foot - top);
  return glossy(
    layers(
      path(outline, downward('#f1f9fd', '#d7eaf5')),
      level > 0 &&
        clipped(
          path(outline, '#000'),
          layers(
            rect([-wide, surface, wide * 2, foot - surface - 4], 0, downward(drink, tone(drink, -0.05))),
            ellipse(0, surface, half, 6.5, tone(drink, 0.06)),
            sunk ?? '',
          ),
        ),
      path(
        d`M${-narrow + 1} ${foot - 5}Q0 ${foot + 5} ${narrow - 1} ${foot - 5}L${narrow} ${foot}Q0 ${foot + 12} ${-narrow} ${foot}Z`,
        '#e9f5fb',
      ),
      ellipse(0, top, wide, 7, { fill: '#fff', fillOpacity: 0.75, stroke: '#b9d4e4', strokeWidth: 1.5 }),
      path(d`M${-wide + 12} ${top + 20}L${-narrow + 9} ${foot - 20}`, {
        stroke: '#fff',
        strokeWidth: 6,
        strokeOpacity: 0.75,
      }),
    ),
  );
}

/** Glasses upside down over a candle, which is the same under each. */
const covers = {
  small: {
    glass: 'M-17 62V4C-17 -2 -12 -6 -4 -7L-3 -26H-16V-31H16V-26H3L4 -7C12 -6 17 -2 17 4V62Z',
    halfWidth: 17,
  },
  tumbler: { glass: 'M-32 62L-26 -20Q-26 -26 -20 -26H20Q26 -26 26 -20L32 62Z', halfWidth: 32 },
  jar: { glass: 'M-40 62V48H-50V-32Q-50 -48 -34 -48H34Q50 -48 50 -32V48H40V62Z', halfWidth: 50 },
  tank: { glass: 'M-104 62V-64Q-104 -70 -98 -70H98Q104 -70 104 -64V62Z', halfWidth: 104 },
};

export type Cover = keyof typeof covers;

export function candleUnder(cover: Cover): string {
  const candle = layers(
    rect([-8, 30, 16, 32], 3, downward('#fff7e6', '#e8d3b0')),
    path('M0 30V24', { stroke: '#4a2a1c', strokeWidth: 2.4 }),
  );
  const { glass, halfWidth } = covers[cover];
  return layers(
    glow(0, 14, 70, 62, '#ffd27a', 0.75),
    ellipse(0, 63, halfWidth + 10, 7, { fill: '#4a1a2e', fillOpacity: 0.28 }),
    at(0, 62, layers(glossy(at(0, -62, candle), { shadow: false, outline: 2 }), candleFlame(0, -34, 0.8)), {
      scale: 1.16,
    }),
    path(glass, { fill: '#dff4ff', fillOpacity: 0.34, stroke: '#3b2148', strokeWidth: 5.5 }),
    path(glass, { stroke: '#f4fcff', strokeWidth: 2.6 }),
  );
}

const oilBottle = () =>
  layers(
    path('M33 12H51V26C51 32 62 36 62 46V78Q62 83 57 83H27Q22 83 22 78V46C22 36 33 32 33 26Z', '#eef7e4'),
    path('M35 28H49C50 36 59 38 59 47V77Q59 80 56 80H28Q25 80 25 77V47C25 38 34 36 35 28Z', {
      fill: downward('#ffe25a', '#f0a81c'),
    }),
    rect([33, 3, 18, 12], 3, '#a8683a'),
    rect([25, 50, 34, 20], 0, '#fff6e2'),
    path('M42 53C50 60 47 67 42 67C37 67 34 60 42 53Z', '#f0a81c'),
    path('M30 46Q30 42 34 40', { stroke: '#fff', strokeWidth: 3, strokeOpacity: 0.8 }),
  );

/** An egg at the bottom of a glass of water, and what is to go in. */
export const eggWith = (name: string): string => {
  const egg = layers(
    ellipse(2, 40, 25, 18, { fill: downward('#fff0dc', '#eab98a'), stroke: '#a8703f', strokeWidth: 1.8 }, -8),
    at(2, 40, thingFace({ lid: '#f4d3ae', change: { look: [0, -1], brows: 1 }, brow: false, line: 4.6 }), {
      scale: 0.36,
    }),
  );
  return layers(
    at(-44, 0, filledGlass({ level: 0.78, drink: '#8fd0f2', sunk: egg })),
    glossy(at(18, -28, name === 'oil' ? oilBottle() : flatThing(name, 84))),
  );
};
