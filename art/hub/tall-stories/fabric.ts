// Wool and what is made of it.
import { lit } from '../../kit/colour.ts';
import { across, at, type Box, clipped, d, layers, path, rect } from '../../kit/svg.ts';
import { toy } from './telling.ts';

/** Stocking stitch that fills a shape. */
export function knitted(shape: string, [x, y, width, height]: Box, colour: string, size = 9): string {
  const rows = Math.ceil(height / (size * 0.85));
  const columns = Math.ceil(width / (size * 1.15));
  const stitches = Array.from({ length: rows * columns }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    return d`M${x + column * size * 1.15} ${y + row * size * 0.85}l${size * 0.55} ${size * 0.6}l${size * 0.55} ${-size * 0.6}`;
  }).join('');
  return layers(
    path(shape, lit(colour, -0.1)),
    clipped(path(shape, '#000'), path(stitches, { stroke: lit(colour, 0.03), strokeWidth: size * 0.42 })),
  );
}

const sockShape = 'M-20 -58H20V8C20 14 26 18 36 20C58 24 60 52 36 54H-2C-18 54 -20 40 -20 28Z';

/** A striped sock about 80 wide and 112 high, its toe to the right. */
export function sock(colour: string, stripe: string): string {
  const stripes = [-34, -12, 10].map((y) => rect([-24, y, 48, 11], 0, stripe));
  return toy(
    [-26, -68, 92, 126],
    path(sockShape, across(lit(colour, 0.04), colour, lit(colour, -0.05))),
    clipped(
      path(sockShape, '#000'),
      layers(stripes, at(46, 38, path('M-14 -22C-4 -4 -4 8 -14 24H20V-24Z', stripe))),
    ),
    rect([-24, -64, 48, 15], 6, stripe),
  );
}
