// Who looks out of a spoon.
import { at, circle, clipped, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const face = layers(
  path('M-30 44C-30 24 30 24 30 44V60H-30Z', '#4fa8e8'),
  path('M-21 -2C-22 -30 22 -30 21 -2C21 22 10 31 0 31S-21 22 -21 -2Z', '#ffd3ac'),
  path('M-24 2C-30 -34 -6 -42 8 -36C26 -34 28 -14 24 2C20 -8 14 -16 4 -18C-8 -14 -20 -12 -24 2Z', '#8a4a26'),
  [-8, 8].map((x) => layers(circle(x, 3, 3.4, '#3b2148'), circle(x - 1, 2, 1.2, '#fff'))),
  path('M-8 15Q0 24 8 15', { stroke: '#b0453a', strokeWidth: 3 }),
  [-15, 15].map((x) => circle(x, 12, 4, { fill: '#ff8f8f', fillOpacity: 0.6 })),
);

const reflections = {
  upright: face,
  upsideDown: at(0, 6, face, { turn: 180 }),
  sideways: at(2, 4, face, { turn: 90 }),
  headless: layers(
    path('M-30 44C-30 24 30 24 30 44V60H-30Z', '#4fa8e8'),
    path('M-7 26H7V33Q0 38 -7 33Z', '#ffd3ac'),
  ),
};

export function inSpoon(how: keyof typeof reflections): string {
  const bowl = ellipse(0, 0, 46, 62, '#000');
  const spoon = layers(
    path('M-8 50L-6 130H6L8 50Z', downward('#c9d2e0', '#8b96ab')),
    ellipse(0, 0, 53, 69, downward('#f2f6fb', '#9aa6ba')),
    ellipse(0, 0, 46, 62, downward('#b9c6d8', '#eef3f9')),
    clipped(bowl, at(0, 2, reflections[how], { scale: 1.22 })),
    path('M-34 -22C-30 -38 -22 -46 -12 -50', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.8 }),
  );
  return at(0, -8, glossy(spoon, { box: [-60, -72, 120, 170] }));
}
