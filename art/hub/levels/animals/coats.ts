// Coats so near that only their pattern is seen.
import { chance } from '../../../kit/random.ts';
import { softPath } from '../../../kit/shapes.ts';
import { ellipse, layers, type Point, path, polygon } from '../../../kit/svg.ts';
import { fur } from './fur.ts';
import { wholeCard } from './specimen.ts';

/** Places spread evenly over the card, a little out of order. */
function spread(
  columns: number,
  rows: number,
  seed: number,
  jitter = 0.22,
): { x: number; y: number; share: number }[] {
  const random = chance(seed);
  return Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    return {
      x: ((column + 0.5 + (row % 2) * 0.5 + random.between(-jitter, jitter)) * 250) / columns - 10,
      y: ((row + 0.5 + random.between(-jitter, jitter)) * 176) / rows,
      share: random(),
    };
  });
}

/** An uneven patch about a point. */
function blot(x: number, y: number, radius: number, seed: number): string {
  const random = chance(seed);
  const points = Array.from({ length: 9 }, (_, i): Point => {
    const angle = (i / 9) * 2 * Math.PI;
    const reach = radius * random.between(0.75, 1.25);
    return [x + reach * Math.cos(angle), y + reach * Math.sin(angle)];
  });
  return softPath(points);
}

const coats = {
  dalmatian: () =>
    layers(
      fur([0, 0, 250, 176], '#f8f6f4'),
      path(
        spread(5, 4, 3)
          .map(({ x, y, share }, i) => blot(x, y, 9 + 7 * share, i))
          .join(''),
        '#2f2a38',
      ),
    ),
  leopard: () =>
    layers(
      fur([0, 0, 250, 176], '#f5b84e'),
      spread(6, 4, 5, 0.14).map(({ x, y, share }, i) =>
        layers(
          path(blot(x, y, 12 + 4 * share, i), '#d98a2e'),
          path(blot(x, y, 13 + 4 * share, i), {
            stroke: '#3b2430',
            strokeWidth: 7,
            strokeDasharray: `${17 + 8 * share} 9`,
            strokeLinecap: 'butt',
          }),
        ),
      ),
    ),
  giraffe: () =>
    layers(
      fur([0, 0, 250, 176], '#fbe3b0'),
      spread(5, 4, 9, 0.1).map(({ x, y }, i) => {
        const random = chance(i + 2);
        const corners = Array.from({ length: 6 }, (_, k): Point => {
          const angle = ((k + 0.5) / 6) * 2 * Math.PI;
          const reach = random.between(20, 27);
          return [x + reach * 1.05 * Math.cos(angle), y + reach * 0.92 * Math.sin(angle)];
        });
        return path(polygon(corners), { fill: '#b8682c', stroke: '#b8682c', strokeWidth: 4 });
      }),
    ),
  cow: () =>
    layers(
      fur([0, 0, 250, 176], '#fffaf2'),
      path(blot(52, 40, 44, 3) + blot(186, 70, 56, 7) + blot(84, 154, 34, 12), '#4a3430'),
    ),
  cheetah: () =>
    layers(
      fur([0, 0, 250, 176], '#f7c668'),
      spread(9, 6, 12).map(({ x, y, share }) =>
        ellipse(x, y, 7 + 2.4 * share, 6 + 2 * share, '#3b2430', share * 60),
      ),
    ),
  tiger: () => {
    const stripes = Array.from({ length: 9 }, (_, i) => {
      const x = 8 + i * 29;
      return `M${x - 7} -6C${x + 10} 30 ${x - 8} 52 ${x + 3} 86C${x + 12} 56 ${x + 12} 28 ${x + 9} -6ZM${x + 4} 182C${x - 10} 150 ${x + 8} 130 ${x + 14} 98C${x + 24} 130 ${x + 12} 150 ${x + 20} 182Z`;
    });
    return layers(fur([0, 0, 250, 176], '#f5912e'), path(stripes.join(''), '#33212c'));
  },
  lion: () => fur([0, 0, 250, 176], '#e5ac58', { count: 420, length: 16 }),
};

export const coatPattern = wholeCard((whose: keyof typeof coats) => coats[whose]());
