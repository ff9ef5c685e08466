// Coats seen from very near.
import { tone } from '../../../kit/colour.ts';
import { chance } from '../../../kit/random.ts';
import { type Box, d, layers, path, rect } from '../../../kit/svg.ts';

type Comb = (x: number, y: number) => number;
const downwards: Comb = () => 1.4;

/** Short hairs all over a box, combed downwards or as `comb` tells for each place. */
export function fur(
  box: Box,
  colour: string,
  { seed = 1, length = 12, count = 260, comb = downwards } = {},
): string {
  const [left, top, width, height] = box;
  const random = chance(seed);
  const strokes = [-0.07, 0.06].map((shade) => {
    const lines = Array.from({ length: count / 2 }, () => {
      const [x, y] = [left + random() * width, top + random() * height];
      const angle = comb(x, y) + random.between(-0.25, 0.25);
      const reach = length * random.between(0.7, 1.4);
      return d`M${x} ${y}l${Math.cos(angle) * reach} ${Math.sin(angle) * reach}`;
    });
    return path(lines.join(''), { stroke: tone(colour, shade), strokeWidth: 1.6, strokeOpacity: 0.7 });
  });
  return layers(rect(box, 0, colour), strokes);
}
