// Masks that were worn for a show, for a feast, or for dear life.
import { raysPath } from '../../../kit/shapes.ts';
import { across, circle, downward, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { canal } from './grounds.ts';
import { before, bothSides, modelled } from './modelled.ts';

const hole = '#3b2148';

const kinds = {
  beak: () =>
    layers(
      path('M2 30Q56 16 110 30Q108 38 56 34Q6 38 2 30Z', downward('#4a3f58', '#2c2438')),
      path('M30 26Q34 -2 58 -2Q82 -2 84 26Q56 20 30 26Z', downward('#574a68', '#352b44')),
      path(
        'M32 34H84C96 60 88 90 62 96C52 98 44 92 42 84C20 84 -6 88 -30 104C-20 78 6 56 30 54Z',
        across('#d8a56a', '#b97c45', '#8a5430'),
      ),
      path('M-22 97C-4 80 18 72 42 72', { stroke: '#7a4726', strokeWidth: 2.4 }),
      path('M64 34Q60 62 66 94', { stroke: '#7a4726', strokeWidth: 2.4, strokeDasharray: '4 4' }),
      [40, 74].map((x) => circle(x, 52, 10, { fill: '#2b2038', stroke: '#ffd35a', strokeWidth: 4 })),
      [37, 71].map((x) => circle(x, 49, 3, '#bfe6ff')),
    ),
  cat: () =>
    layers(
      path(
        'M12 58C2 30 4 10 8 -2C22 4 30 12 36 20Q50 14 64 20C70 12 78 4 92 -2C96 10 98 30 88 58C84 80 66 92 50 92C34 92 16 80 12 58Z',
        downward('#ffffff', '#eadff2'),
      ),
      bothSides(path('M14 10Q16 22 26 26Q22 14 14 10Z', '#ff9fb4')),
      bothSides(path('M18 50Q30 34 42 52Q30 60 18 50Z', { fill: hole, stroke: '#ffc22a', strokeWidth: 3 })),
      path('M44 64H56L50 72Z', '#ff7a9a'),
      path('M50 72V78M50 78Q42 86 36 80M50 78Q58 86 64 80', { stroke: hole, strokeWidth: 2.6 }),
      path('M50 20V44M38 24Q42 36 46 44M62 24Q58 36 54 44', { stroke: '#e0a02a', strokeWidth: 3 }),
    ),
  /** Black velvet with nothing but eyes: its wearer kept silent. */
  velvet: () =>
    layers(
      ellipse(50, 48, 39, 50, outward({ x: 0.36, y: 0.26, radius: 0.85 }, '#6f6284', '#3a3050', '#1f1830')),
      bothSides(
        path('M17 42Q30 28 43 43Q30 54 17 42Z', { fill: '#a974e8', stroke: '#17101f', strokeWidth: 3 }),
      ),
      path('M50 42Q46 56 45 62Q50 68 55 62', { stroke: '#8d7fa6', strokeWidth: 3 }),
      path('M24 22Q34 8 48 6', { stroke: '#a99bc2', strokeWidth: 3.4 }),
    ),
  sun: () =>
    layers(
      path(raysPath(50, 48, 60, { count: 14, width: 0.3 }), '#ff9326'),
      circle(50, 48, 38, outward({ x: 0.38, y: 0.32, radius: 0.75 }, '#fff3a8', '#ffcf3a', '#f59a1c')),
      bothSides(ellipse(36, 42, 7, 5, hole)),
      bothSides(circle(28, 58, 6, { fill: '#ff7a3a', fillOpacity: 0.6 })),
      path('M36 62Q50 74 64 62', { stroke: hole, strokeWidth: 4 }),
      path('M50 42L46 56H52', { stroke: '#c9761a', strokeWidth: 3 }),
    ),
};

export const masks = before<keyof typeof kinds>(
  canal,
  (size, kind) => modelled(size, kinds[kind](), { canvas: [-32, -14, 152, 120] }),
  { size: 0.78, foot: 0.89 },
);
