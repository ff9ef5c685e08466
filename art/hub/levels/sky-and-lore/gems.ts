// What jewellers set in gold.
import { lit } from '../../../kit/colour.ts';
import { glintPath } from '../../../kit/shapes.ts';
import { circle, clipped, ellipse, layers, outward, type Point, path, polygon } from '../../../kit/svg.ts';
import { velvet } from './grounds.ts';
import { before, modelled } from './modelled.ts';

/** A cut stone from above: its table, and a ring of facets that catch the light differently. */
function cut(colour: string, rx: number, ry: number, sides: number): string {
  const corner = (i: number, share: number): Point => {
    const angle = ((i + 0.5) / sides) * 2 * Math.PI;
    return [50 + rx * share * Math.cos(angle), 50 + ry * share * Math.sin(angle)];
  };
  const facets = Array.from({ length: sides }, (_, i) => {
    const facing = Math.cos(((i + 1) / sides) * 2 * Math.PI + 2.4);
    return [
      path(
        polygon([corner(i, 1), corner(i + 1, 1), corner(i + 1, 0.8), corner(i, 0.8)]),
        lit(colour, -0.1 + facing * 0.13),
      ),
      path(
        polygon([corner(i, 0.8), corner(i + 1, 0.8), corner(i + 1, 0.55), corner(i, 0.55)]),
        lit(colour, 0.02 + facing * 0.13),
      ),
    ].join('');
  });
  const table = polygon(Array.from({ length: sides }, (_, i) => corner(i, 0.56)));
  return layers(
    facets,
    path(table, lit(colour, 0.1)),
    clipped(path(table, '#000'), path('M14 66L56 14H70L28 74Z', { fill: '#fff', fillOpacity: 0.4 })),
    path(glintPath(27, 26, 13), '#fff'),
  );
}

const stones = {
  pearl: () =>
    layers(
      circle(
        50,
        50,
        42,
        outward({ x: 0.36, y: 0.3, radius: 0.8 }, '#ffffff', [0.45, '#fdf1ee'], [0.75, '#e9d3e2'], '#b9a6d0'),
      ),
      ellipse(36, 32, 12, 7, { fill: '#fff', fillOpacity: 0.95 }, -35),
      ellipse(62, 74, 15, 6, { fill: '#bfe6ff', fillOpacity: 0.5 }, -25),
    ),
  diamond: () => cut('#a9dcf5', 46, 46, 10),
  ruby: () => cut('#e0244e', 50, 38, 12),
  emerald: () => cut('#1fae5e', 50, 42, 8),
};

export const gems = before<keyof typeof stones>(velvet, (size, name) => modelled(size, stones[name]()), {
  size: 0.8,
  foot: 0.9,
});
