// Flags on a golden pole, all in the same wind.
import { flying as flyingCloth, flyingFlag } from '../../../kit/flying-flag.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, type Box, layers, path, rect } from '../../../kit/svg.ts';
import { openSea } from './water.ts';

const inTheWind = (width: number, height: number): [cloth: Box, foot: number] => [
  [(width - height * 0.96) / 2 + 5, height * 0.13, height * 0.96, height * 0.72],
  height * 1.1,
];

/** By the country's two-letter code. */
export const flying: Draw<[code: string]> = (width, height, code) =>
  layers(backdrop(width, height, 'meadow', 2), flyingFlag(code, ...inTheWind(width, height)));

const [red, yellow, blue, white] = ['#e8362f', '#ffd21f', '#2468c9', '#ffffff'];

/** Flags that ships talk with, 100 wide and 75 high. */
const signals = {
  manOverboard: [rect([0, 0, 100, 75], 0, yellow), path('M0 0H100V75Z', red)],
  diverBelow: [rect([0, 0, 100, 75], 0, white), path('M50 0H100L76 37.5L100 75H50Z', blue)],
  allHealthy: [rect([0, 0, 100, 75], 0, yellow)],
  aboutToSail: [rect([0, 0, 100, 75], 0, blue), rect([30, 22, 40, 31], 0, white)],
};

export const signalled: Draw<[signal: keyof typeof signals]> = (width, height, signal) =>
  layers(
    openSea(width, height),
    flyingCloth(
      (wide) => at(0, 0, layers(signals[signal]), { scale: wide / 100 }),
      ...inTheWind(width, height),
    ),
  );
