// Beads as large as a fist, on a jeweller's velvet.
import { circle, clipped, ellipse, layers, outward, path, type Stop } from '../../../kit/svg.ts';
import { velvet } from './grounds.ts';
import { before, modelled } from './modelled.ts';

/** A round bead. Drawings `inside` it lie between the stone's colour and the light on it. */
const round = (stops: Stop[], inside: string | string[] = '') =>
  layers(
    circle(50, 50, 42, outward({ x: 0.36, y: 0.3, radius: 0.8 }, ...stops)),
    clipped(circle(50, 50, 42, '#000'), layers(inside)),
    ellipse(36, 30, 12, 7, { fill: '#fff', fillOpacity: 0.95 }, -35),
  );

const beads = {
  pearl: () =>
    round(
      ['#ffffff', [0.45, '#fdf1ee'], [0.75, '#e9d3e2'], '#b9a6d0'],
      ellipse(62, 74, 15, 6, { fill: '#bfe6ff', fillOpacity: 0.5 }, -25),
    ),
  moonstone: () =>
    round(
      ['#f2f8ff', [0.4, '#c9dcf2'], [0.75, '#93aed6'], '#5f74ab'],
      ellipse(
        56,
        58,
        30,
        9,
        outward({}, [0, '#ffffff', 0.95], [0.5, '#8fd0ff', 0.7], [1, '#8fd0ff', 0]),
        -32,
      ),
    ),
  amber: () =>
    round(
      ['#ffe48a', [0.4, '#ffb52e'], [0.75, '#e07a12'], '#9a4508'],
      [
        ellipse(60, 60, 4.5, 8, '#5a2508', 35),
        path('M58 54l-9 -4M62 58l9 -3M56 62l-9 3M61 65l7 6M57 67l-4 8', {
          stroke: '#5a2508',
          strokeWidth: 1.8,
        }),
        circle(34, 66, 3, { fill: '#fff3b8', fillOpacity: 0.7 }),
        circle(72, 38, 2.2, { fill: '#fff3b8', fillOpacity: 0.7 }),
      ],
    ),
  jade: () =>
    round(
      ['#d6f5cf', [0.4, '#7fce92'], [0.75, '#3c9a68'], '#1d6348'],
      path('M10 62C30 48 40 66 60 56S84 44 96 52M18 82C36 70 52 84 78 70', {
        stroke: '#d6f5cf',
        strokeWidth: 4,
        strokeOpacity: 0.45,
      }),
    ),
};

export const bead = before<keyof typeof beads>(velvet, (size, name) => modelled(size, beads[name]()), {
  size: 0.8,
  foot: 0.9,
});
