// What the drawings of this folder share: a canvas of 100 by 100, and grounds of their own.
import { finished } from '../../../kit/finish.ts';
import type { ThingFinish } from '../../../kit/package-art.ts';
import { type Staging, staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, type Box, layers, mirrored } from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';

/** A drawing on a canvas of 100 by 100, shown `size` large with the house finish. */
export function modelled(
  size: number,
  drawing: string,
  { canvas = [0, 0, 100, 100], ...finish }: ThingFinish & { canvas?: Box } = {},
): string {
  const scale = size / 100;
  const [x, y, width, height] = canvas;
  const box: Box = [x * scale, y * scale, width * scale, height * scale];
  return finished(at(0, 0, drawing, { scale }), { size, box, ...finish });
}

/** Half of a symmetrical drawing on the canvas of 100 by 100, together with its mirror image. */
export const bothSides = (half: string) => layers(half, mirrored(100, half));

/** Makes the `draw` of a level: one ground for all four cards, and before it the thing that each names. */
export const before =
  <Shown>(
    ground: View,
    subject: (size: number, shown: Shown) => string,
    staging?: Staging,
  ): Draw<[shown: Shown]> =>
  (width, height, shown) =>
    staged(width, height, ground, (size) => subject(size, shown), staging);
