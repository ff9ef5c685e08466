// Coiled snakes seen from above.
import { tone } from '../../../kit/colour.ts';
import { softPath } from '../../../kit/shapes.ts';
import { circle, d, ellipse, layers, type Point, path } from '../../../kit/svg.ts';
import { before, moulded, part } from './specimen.ts';

/** From the tail in the middle outwards to the neck. */
const coil: Point[] = Array.from({ length: 44 }, (_, i) => {
  const turn = (i / 43) * 2 * Math.PI * 2.15 + 0.4;
  const reach = 5 + (i / 43) * 38;
  return [50 + reach * Math.cos(turn), 54 + reach * Math.sin(turn) * 0.9];
});
const line = softPath(coil, { open: true });
const head: Point = [coil.at(-1)![0], coil.at(-1)![1]];

interface Snake {
  coat: string;
  /** Along the back. */
  back: () => string;
  /** On the head, which lies about the origin and looks up. */
  crown?: () => string;
}

const snakes = {
  grass: {
    coat: '#5f6b5a',
    back: () => path(line, { stroke: '#39433a', strokeWidth: 3, strokeDasharray: '2 7' }),
    crown: () => layers(ellipse(-5.4, 7, 3.8, 4.6, '#ffd23b'), ellipse(5.4, 7, 3.8, 4.6, '#ffd23b')),
  },
  adder: {
    coat: '#a99a86',
    back: () => {
      const zigzag = coil.slice(2).flatMap(([x, y], i): Point[] => {
        const [dx, dy] = [x - 50, y - 54];
        const length = Math.hypot(dx, dy) || 1;
        const side = i % 2 ? 2.6 : -2.6;
        return [[x + (dx / length) * side, y + (dy / length) * side]];
      });
      return path(`M${zigzag.map(([x, y]) => d`${x} ${y}`).join('L')}`, {
        stroke: '#2f2730',
        strokeWidth: 4.4,
      });
    },
    crown: () => path('M-6 10L0 0L6 10', { stroke: '#2f2730', strokeWidth: 4 }),
  },
  coral: {
    coat: '#e8402f',
    back: () =>
      layers(
        path(line, { stroke: '#2a2230', strokeWidth: 10.6, strokeDasharray: '8 14', strokeLinecap: 'butt' }),
        path(line, {
          stroke: '#ffd83b',
          strokeWidth: 10.6,
          strokeDasharray: '2.6 19.4',
          strokeDashoffset: -13,
          strokeLinecap: 'butt',
        }),
      ),
    crown: () => ellipse(0, -6, 7, 6, '#2a2230'),
  },
  rattle: {
    coat: '#d9b073',
    back: () => path(line, { stroke: '#8a5a30', strokeWidth: 7, strokeDasharray: '0.1 11' }),
    crown: () => path('M-8 2L-3 -6M8 2L3 -6', { stroke: '#8a5a30', strokeWidth: 2.4 }),
  },
} satisfies Record<string, Snake>;

export const coiledSnake = before(
  'meadow',
  (name: keyof typeof snakes) => {
    const { coat, back, crown }: Snake = snakes[name];
    const skull = 'M0 -15C7 -15 10 -8 10 0C10 8 6 13 0 13C-6 13 -10 8 -10 0C-10 -8 -7 -15 0 -15Z';
    return layers(
      moulded(path(line, { stroke: coat, strokeWidth: 12.5 })),
      path(line, { stroke: tone(coat, 0.08), strokeWidth: 6, strokeOpacity: 0.5 }),
      back(),
      `<g transform="translate(${head[0] - 9} ${head[1] + 1}) rotate(-84)">${layers(
        path('M0 -14V-24M0 -24L-4 -29M0 -24L4 -29', { stroke: '#e8343c', strokeWidth: 2.2 }),
        `<g transform="translate(-50 -50)">${part(`<g transform="translate(50 50)">${path(skull, coat)}</g>`)}</g>`,
        crown?.(),
        [-5.4, 5.4].map((x) => layers(circle(x, -5, 2.6, '#fff'), circle(x, -5.6, 1.7, '#1d1030'))),
      )}</g>`,
    );
  },
  { size: 0.9, foot: 0.91 },
);
