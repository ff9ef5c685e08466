// What this realm's drawings have in common: a canvas of 100 by 100, and grounds of their own.
import { finished } from '../../../kit/finish.ts';
import type { ThingFinish } from '../../../kit/package-art.ts';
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

/** Half of a symmetrical drawing on that canvas, and its mirror image. */
export const bothSides = (half: string) => layers(half, mirrored(100, half));

/** A square subject of the given size, its corner at the origin, and its place as shares of the picture. */
export interface Placing {
  size?: number;
  foot?: number;
  middle?: number;
}

/** A way of drawing levels: one ground, and before it whatever the level names. */
export const before =
  <Shown>(
    ground: View,
    subject: (size: number, shown: Shown) => string,
    { size = 0.84, foot = 0.93, middle = 0.5 }: Placing = {},
  ): Draw<[shown: Shown]> =>
  (width, height, shown) => {
    const side = height * size;
    return layers(
      ground(width, height),
      at(width * middle - side / 2, height * foot - side, subject(side, shown)),
    );
  };
