// How plants send their seeds away.

import { at, circle, clipped, d, downward, ellipse, layers, mirrored, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded, part } from './specimen.ts';

const seeds = {
  maple: () => {
    const wing = 'M54 30C62 18 84 20 94 40C104 62 98 84 88 92C74 84 58 62 53 44Z';
    const veins = 'M58 34Q82 40 92 70M57 38Q76 52 88 82M62 28Q84 30 94 52';
    const key = layers(
      moulded(path(wing, downward('#ffd98a', '#e39a4c'))),
      path(veins, { stroke: '#b36a2c', strokeWidth: 1.6, strokeOpacity: 0.8 }),
      part(ellipse(57, 34, 8, 10, downward('#b8783e', '#8a4f26'), -30)),
    );
    return layers(
      moulded(path('M50 28V4', { stroke: '#8a4f26', strokeWidth: 3.4 })),
      mirrored(100, key),
      key,
    );
  },
  dandelion: () => {
    const tuft = Array.from({ length: 17 }, (_, i) => {
      const angle = ((i - 8) / 8) * 1.25 - Math.PI / 2;
      const [x, y] = [50 + 44 * Math.cos(angle), 50 + 44 * Math.sin(angle)];
      return { line: d`M50 50L${x} ${y}`, tip: circle(x, y, 3, '#fff') };
    });
    return layers(
      path(tuft.map(({ line }) => line).join(''), { stroke: '#fff', strokeWidth: 2.2 }),
      tuft.map(({ tip }) => tip),
      path('M50 50V80', { stroke: '#fff', strokeWidth: 3 }),
      moulded(path('M50 76C56 82 55 94 50 99C45 94 44 82 50 76Z', downward('#b98a4f', '#7d5530'))),
    );
  },
  acorn: () => {
    const nut = 'M24 46C24 74 40 90 50 98C60 90 76 74 76 46Z';
    const cup = 'M18 48C16 28 32 18 50 18C68 18 84 28 82 48C72 54 28 54 18 48Z';
    const scales = [26, 34, 42].map((y, row) =>
      Array.from({ length: 8 }, (_, i) => `M${16 + i * 9 + (row % 2) * 4.5} ${y}q4.5 7 9 0`).join(''),
    );
    return layers(
      moulded(
        path('M50 20Q50 8 58 4', { stroke: '#7a5230', strokeWidth: 5 }),
        path(nut, downward('#d99a4e', '#a8662c')),
      ),
      part(path(cup, downward('#9a7a4c', '#755631'))),
      clipped(path(cup, '#000'), path(scales.join(''), { stroke: '#574021', strokeWidth: 1.8 })),
      ellipse(36, 66, 4, 11, { fill: '#fff', fillOpacity: 0.45 }, 14),
    );
  },
  burdock: () => {
    const hook = (reach: number) => `M0 -${reach - 20}V-${reach}q0 -6 5 -5`;
    const ring = (count: number, reach: number, colour: string) =>
      Array.from({ length: count }, (_, i) =>
        at(50, 54, path(hook(reach), { stroke: colour, strokeWidth: 2.4 }), {
          turn: ((i + reach / 7) / count) * 360,
        }),
      );
    return layers(
      ring(26, 40, '#5b6a2a'),
      moulded(path('M38 26Q40 6 50 4Q60 6 62 26Z', '#c95fb6')),
      moulded(circle(50, 54, 28, downward('#b4c45c', '#768638'))),
      ring(18, 31, '#d7e092'),
      ring(9, 21, '#e6edb0'),
    );
  },
};

export const acorn = seeds.acorn;

export const seedInTheAir = seenIn('garden', (name: keyof typeof seeds) => seeds[name](), { hangs: true });
