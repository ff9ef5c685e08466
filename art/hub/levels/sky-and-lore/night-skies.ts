// The Moon over the hills, and a bright star beside it, or where no star can be.
import { downs } from '../../../kit/scenery/land.ts';
import { glow, moon, sky } from '../../../kit/scenery/sky.ts';
import { glintPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, d, layers, outward, path } from '../../../kit/svg.ts';

interface Night {
  /** The side to which the crescent opens, in degrees clockwise from the right. A full Moon has none. */
  horns?: number;
  /** The bright star, in radii of the Moon from its middle. */
  star: readonly [x: number, y: number];
}

export const nightSky: Draw<[night: Night]> = (w, h, { horns, star }) => {
  const [x, y, r] = [w * 0.5, h * 0.42, h * 0.29];
  const crescent = d`M0 ${-r}A${r} ${r} 0 1 0 0 ${r}A${r * 1.16} ${r * 1.16} 0 0 1 0 ${-r}Z`;
  const far = [
    [0.08, 0.14],
    [0.2, 0.42],
    [0.9, 0.16],
    [0.82, 0.5],
    [0.12, 0.62],
    [0.95, 0.4],
  ];
  return layers(
    sky(w, h, '#131a52', '#2c3c94', '#5f6cc4'),
    far.map(([fx, fy]) => circle(w * fx!, h * fy!, 1.8, '#ffffff')),
    glow(x, y, r * 1.9, r * 1.9, '#ffe9b0', 0.35),
    horns === undefined
      ? moon(x, y, r)
      : at(x, y, path(crescent, outward({ x: 0.3, y: 0.4, radius: 0.8 }, '#fffdf0', '#ffe6a0')), {
          turn: horns,
        }),
    path(glintPath(x + star[0] * r, y + star[1] * r, h * 0.09), '#ffffff'),
    downs(w, h * 0.84, h, h * 0.05, ['#2a3a78', '#16204e'], { seed: 5 }),
  );
};
