// A square ring for blowing bubbles, and the bubble that is said to come out.
import { starPath } from '../../../kit/shapes.ts';
import { at, circle, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { heart } from './figures.ts';
import { toy } from './stage.ts';

const outlines = {
  round: () => circle(0, 0, 46, skin()),
  square: () => rect([-40, -40, 80, 80], 10, skin()),
  star: () => path(starPath(0, 4, 52, { inner: 27 }), skin()),
  heart: () => at(0, 2, path(heart(92), skin())),
};

const skin = () => ({
  fill: outward({}, [0, '#fff', 0.15], [0.62, '#9fe8ff', 0.35], [0.85, '#ff9ae0', 0.6], [1, '#8affd8', 0.85]),
  stroke: '#fff',
  strokeWidth: 3.5,
});

export function bubble(shape: keyof typeof outlines): string {
  const ring = layers(
    path('M-66 30L-98 76', { stroke: '#ff5247', strokeWidth: 11 }),
    at(-52, 6, rect([-24, -24, 48, 48], 6, { stroke: '#ffc61f', strokeWidth: 9 }), { turn: 34 }),
  );
  return layers(
    toy(ring),
    at(
      42,
      -14,
      layers(outlines[shape](), ellipse(-15, -18, 10, 5.5, { fill: '#fff', fillOpacity: 0.9 }, -35)),
    ),
    [
      [4, 54, 7],
      [88, 58, 9],
      [-24, -58, 6],
    ].map(([x, y, r]) => circle(x!, y!, r!, skin())),
  );
}
