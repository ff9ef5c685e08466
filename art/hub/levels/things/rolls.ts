// Household rolls, their end hanging down.
import { circle, clipped, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

interface Roll {
  colour: [string, string];
  pattern: () => string | string[];
  /** Half its width; 70 unless told. */
  half?: number;
}

const grid = (step: number, draw: (x: number, y: number) => string) =>
  Array.from({ length: 200 }, (_, i) => {
    const row = Math.floor(i / 14);
    return draw(((i % 14) - 6.5 + (row % 2) / 2) * step, row * step * 0.87 - 62);
  });

const rolls = {
  bubbles: {
    colour: ['#d9f3ff', '#a8dcf2'],
    pattern: () =>
      grid(13, (x, y) =>
        layers(
          circle(x, y, 5.4, { fill: '#f4fcff', stroke: '#6fb8d8', strokeWidth: 1.6 }),
          circle(x - 1.6, y - 1.6, 1.5, '#fff'),
        ),
      ),
  },
  foil: {
    colour: ['#f4f7fb', '#98a3b8'],
    pattern: () =>
      path('M-70 -10L-30 30L-60 66M-40 -20L10 20L-10 70M0 -30L40 40L20 70M50 -20L30 10L66 50', {
        stroke: '#fff',
        strokeWidth: 5,
        strokeOpacity: 0.8,
      }),
  },
  gift: {
    colour: ['#ff7a8f', '#e0405f'],
    pattern: () => grid(20, (x, y) => circle(x, y, 5, '#ffe27a')),
  },
  tape: { colour: ['#f0cf98', '#c9984e'], pattern: () => '', half: 20 },
} satisfies Record<string, Roll>;

export function roll(name: keyof typeof rolls): string {
  const { colour, pattern, half = 70 }: Roll = rolls[name];
  const sheet = `M${-half} -34H${half}V66${half > 30 ? `Q${half / 2} 74 0 66T${-half} 66` : `l-8 6l-8 -6l-8 6l-8 -6l-8 6`}Z`;
  const top = rect([-half, -70, half * 2, 52], 24, downward(colour[0], colour[1]));
  return glossy(
    layers(
      path(sheet, downward(colour[1], colour[0])),
      clipped(path(sheet, '#000'), layers(pattern())),
      top,
      clipped(rect([-half, -70, half * 2, 52], 24, '#000'), layers(pattern())),
      ellipse(half - 2, -44, 13, 26, colour[1]),
      ellipse(half - 2, -44, 7, 14, '#8a5a34'),
      path(`M${-half + 8} -60H${half - 18}`, { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.6 }),
    ),
  );
}
