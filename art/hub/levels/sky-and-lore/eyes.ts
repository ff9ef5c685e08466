// An eye of the cast from near by; `pupil` is how wide its pupil stands, as a share of the iris.
import { singleBrow, singleEye } from '../../../kit/animals/face.ts';
import { posed } from '../../../kit/animals/pose.ts';
import { tone } from '../../../kit/colour.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';

const skin = '#ffd0a8';
const look = { iris: '#3f9ad8', lid: skin, brow: '#8a4f34', lashes: true };

const freckles = [
  [-29, 10],
  [-24, 14],
  [-33, 15],
  [29, 10],
  [24, 14],
  [33, 15],
] as const;

export const eye: Draw<[shown: { pupil: number }]> = (width, height, { pupil }) => {
  const pose = posed('calm', { pupils: pupil * 1.55, brows: 0.5 });
  const face = layers(
    ellipse(-29, 13, 10, 5.5, { fill: '#ff6f8e', fillOpacity: 0.4 }),
    ellipse(29, 13, 10, 5.5, { fill: '#ff6f8e', fillOpacity: 0.4 }),
    freckles.map(([x, y]) => circle(x, y, 0.9, '#d98a5e')),
    path('M-17 -16Q0 -27 18 -15', { stroke: tone(skin, -0.14), strokeWidth: 2.2 }),
    singleEye(look, pose),
    singleBrow(look, pose),
  );
  return layers(
    rect([0, 0, width, height], 0, outward({ radius: 0.8 }, tone(skin, 0.04), tone(skin, -0.07))),
    at(width / 2, height * 0.61, face, { scale: height / 51 }),
  );
};
