// Two orange circles, one among giants and one among dwarfs: the eye takes them for different.
import { colours } from '../../../kit/colour.ts';
import { at, circle, layers, outward } from '../../../kit/svg.ts';

export interface Surrounded {
  /** Sizes of the two orange circles. */
  sizes: readonly [number, number];
  /** The dwarfs stand to the right. */
  mirrored?: boolean;
}

export function surrounded({ sizes, mirrored = false }: Surrounded): string {
  const round = (count: number, reach: number, size: number) =>
    Array.from({ length: count }, (_, i) => {
      const angle = ((i + 0.5) / count) * 2 * Math.PI;
      return circle(reach * Math.cos(angle), reach * Math.sin(angle), size, '#6d78c9');
    });
  const heart = (size: number) => circle(0, 0, size, outward({}, colours.orange, '#f47f12'));
  const giants = layers(round(5, 43, 20), heart(sizes[0]));
  const dwarfs = layers(round(9, 24, 4.5), heart(sizes[1]));
  return layers(at(mirrored ? 55 : -55, 0, giants), at(mirrored ? -66 : 66, 0, dwarfs));
}
