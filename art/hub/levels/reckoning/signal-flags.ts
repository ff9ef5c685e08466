// A ship's flag of one colour above the sea.
import { tone } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import { across, at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export function signalFlag(colour: string): string {
  const cloth = 'M-70 -68Q-34 -84 8 -68T92 -70V14Q50 30 8 14T-70 16Z';
  const fold = (lightness: number) => tone(colour, lightness);
  return layers(
    rect([-125, -88, 250, 140], 0, downward('#7fcdf5', '#e6f8ff')),
    rect([-125, 44, 250, 50], 0, downward('#3fb0e0', '#1878b8')),
    at(-30, 14, thing('ship', 62, { outline: 1.6 })),
    toy(
      layers(
        rect([-80, -84, 9, 180], 4, across('#ffd9a0', '#a9653a')),
        path(
          cloth,
          across(fold(-0.06), [0.25, fold(0.04)], [0.5, fold(-0.08)], [0.75, fold(0.04)], [1, fold(-0.05)]),
        ),
      ),
    ),
  );
}
