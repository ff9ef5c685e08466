// A square ring for blowing bubbles, and a bubble that may have come out of it.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { starPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { places } from '../places.ts';
import { heart } from './figures.ts';
import { toy } from './stage.ts';

const { garden } = places;

const outlines = {
  round: () => circle(0, 0, 46, skin()),
  square: () => rect([-40, -40, 80, 80], 10, skin(0.72)),
  star: () => path(starPath(0, 4, 52, { inner: 27 }), skin()),
  heart: () => at(0, 2, path(heart(92), skin())),
};

/** `radius`: where its rim begins to shine, as a share of its width. */
const skin = (radius = 0.5) => ({
  fill: outward(
    { radius },
    [0, '#fff', 0.15],
    [0.62, '#9fe8ff', 0.35],
    [0.85, '#ff9ae0', 0.6],
    [1, '#8affd8', 0.85],
  ),
  stroke: '#fff',
  strokeWidth: 3.5,
});

/** An animal waves the ring, beside a bubble of this shape. */
export const bubble: Draw<[shape: keyof typeof outlines, guest: number]> = (width, height, shape, guest) => {
  const ring = layers(
    path('M0 0L18 -36', { stroke: '#ff5247', strokeWidth: 7 }),
    at(25, -50, rect([-17, -17, 34, 34], 5, { stroke: '#ffc61f', strokeWidth: 7 }), { turn: 26 }),
  );
  const waving = smallAnimal(garden.guests[guest]!, 'glad', { look: [1, -0.5] });
  const small = [
    [118, 118, 8],
    [228, 126, 9],
  ] as const;
  return layers(
    garden.view(width, height),
    at(44, height * 0.96, waving, { scale: 0.5 }),
    at(84, height * 0.7, toy(ring, { box: [-12, -84, 70, 94] })),
    at(
      184,
      height * 0.46,
      layers(outlines[shape](), ellipse(-15, -18, 10, 5.5, { fill: '#fff', fillOpacity: 0.9 }, -35)),
      { scale: 1.08 },
    ),
    small.map(([x, y, r]) => circle(x, y, r, skin())),
    garden.front(width, height),
  );
};
