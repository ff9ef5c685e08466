// People as a gull sees them: a hat and two shoulders.
import { starPath } from '../../../kit/shapes.ts';
import { around, circle, d, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { cobbles } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const shoulders = (coat: string, trim: string) =>
  layers(
    ellipse(50, 54, 66, 27, coat),
    path('M-8 54A58 20 0 0 0 108 54', { stroke: trim, strokeWidth: 4 }),
    ellipse(-10, 64, 11, 13, coat) + ellipse(110, 64, 11, 13, coat),
  );

const lobes = (radius: number, count: number, size: number, fill: string) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * 2 * Math.PI;
    return circle(50 + radius * Math.cos(angle), 50 + radius * Math.sin(angle), size, fill);
  });

const crownGems = Array.from({ length: 8 }, (_, i) => {
  const angle = (i / 8 + 0.0625) * 2 * Math.PI;
  return circle(50 + 33 * Math.cos(angle), 50 + 33 * Math.sin(angle), 3.4, i % 2 ? '#3fa9ff' : '#ff4f63');
});

const seen = {
  pirate: () =>
    layers(
      shoulders('#a8323a', '#ffcf4a'),
      path(
        'M50 4C58 6 62 14 66 24C74 44 88 62 96 74C100 84 92 90 82 88C62 84 38 84 18 88C8 90 0 84 4 74C12 62 26 44 34 24C38 14 42 6 50 4Z',
        '#3a3146',
      ),
      path(
        'M50 10C56 12 58 18 62 27C70 46 82 62 90 75C92 82 86 84 80 82C62 78 38 78 20 82C14 84 8 82 10 75C18 62 30 46 38 27C42 18 44 12 50 10Z',
        {
          stroke: '#ffcf4a',
          strokeWidth: 2.6,
        },
      ),
      circle(50, 56, 20, around([44, 48], 26, '#6a5d7c', '#332a40')),
      path('M72 34C86 18 104 18 112 26C104 26 100 34 90 38C84 42 76 44 72 34Z', '#ff6a50'),
    ),
  king: () =>
    layers(
      shoulders('#fffaf0', '#e8dcc8'),
      path('M4 48l4 5M14 62l4 5M-4 60l3 5M86 62l4 5M96 50l4 5M104 62l3 5', {
        stroke: '#2f2838',
        strokeWidth: 4,
      }),
      path(starPath(50, 50, 46, { points: 10, inner: 38 }), outward({}, '#ffe88a', '#f2a51c')),
      circle(50, 50, 27, outward({ x: 0.4, y: 0.35 }, '#e0455a', '#9a1d3c')),
      crownGems,
      path('M50 28V72M28 50H72', { stroke: '#ffd24a', strokeWidth: 6 }),
    ),
  cook: () =>
    layers(
      shoulders('#ffffff', '#c7d3e6'),
      path('M36 76L50 84L64 76L64 90L50 84L36 90Z', '#ff5247'),
      lobes(28, 9, 16, '#cfdaec'),
      lobes(22, 7, 15, '#ffffff'),
      path(
        Array.from({ length: 9 }, (_, i) => {
          const angle = ((i + 0.5) / 9) * 2 * Math.PI;
          const [c, s] = [Math.cos(angle), Math.sin(angle)];
          return d`M${50 + 12 * c} ${50 + 12 * s}L${50 + 30 * c} ${50 + 30 * s}`;
        }).join(''),
        { stroke: '#a9b8d4', strokeWidth: 3 },
      ),
      circle(50, 50, 5, '#dbe2ef'),
    ),
  cowboy: () =>
    layers(
      shoulders('#3f7fd0', '#dff0ff'),
      path(
        'M50 2C70 2 78 22 78 50C78 78 70 98 50 98C30 98 22 78 22 50C22 22 30 2 50 2Z',
        outward({}, '#c98a4c', '#9a5d2b'),
      ),
      ellipse(50, 50, 21, 29, '#6d3d1c'),
      ellipse(50, 49, 19, 27, outward({ x: 0.35, y: 0.3 }, '#e0a766', '#a96a34')),
      path('M50 30V70M42 34Q40 44 44 50M58 34Q60 44 56 50', { stroke: '#7d4a22', strokeWidth: 3.4 }),
    ),
};

export const fromAbove = before<keyof typeof seen>(
  cobbles,
  (size, who) => modelled(size, seen[who](), { canvas: [-26, 0, 152, 100] }),
  { size: 0.8, foot: 0.9 },
);
