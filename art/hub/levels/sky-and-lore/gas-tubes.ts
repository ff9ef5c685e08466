// Glass tubes with a little gas in them and a strong current: a bright sign on a wall at night.
import { lit } from '../../../kit/colour.ts';
import { blurred } from '../../../kit/finish.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, d, define, layers, outward, path, rect } from '../../../kit/svg.ts';

const glowOf = { helium: '#ff9fb0', neon: '#ff4a1e', argon: '#a86aff', xenon: '#5fa8ff' };

const rays = Array.from({ length: 12 }, (_, i) => {
  const [x, y] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)];
  const tip = i % 2 ? 44 : 49;
  return d`M${33 * x} ${33 * y}L${tip * x} ${tip * y}`;
});
/** A laughing sun about the origin, 100 wide. */
const SIGN = `M0 -25A25 25 0 1 1 -0.1 -25M-9 -8V-4M9 -8V-4M-11 5Q0 17 11 5${rays.join('')}`;

function bricks(width: number, height: number): string {
  const brick = height * 0.13;
  const courses = define(
    'pattern',
    `width="${brick * 2}" height="${brick * 2}" patternUnits="userSpaceOnUse"`,
    layers(
      rect([0, 0, brick * 2, brick * 2], 0, '#1d1838'),
      [0, 1].flatMap((row) =>
        [-1, 0, 1].map((i) =>
          rect([(i * 2 + row) * brick + 1, row * brick + 1, brick * 2 - 2, brick - 2], 2, '#2f2856'),
        ),
      ),
    ),
  );
  return rect([0, 0, width, height], 0, courses);
}

export const gasTube: Draw<[gas: keyof typeof glowOf]> = (width, height, gas) => {
  const colour = glowOf[gas];
  const [x, y, scale] = [width / 2, height / 2, height * 0.0088];
  const sign = (stroke: string, strokeWidth: number, strokeOpacity = 1) =>
    at(x, y, path(SIGN, { stroke, strokeWidth, strokeOpacity }), { scale });
  return layers(
    bricks(width, height),
    circle(x, y, height * 0.95, outward({}, [0, colour, 0.6], [1, colour, 0])),
    path(d`M${x - 16} 0V${height * 0.2}M${x + 16} 0V${height * 0.2}`, { stroke: '#140f2a', strokeWidth: 4 }),
    blurred(sign(colour, 13, 0.8), 5, [0, 0, width, height]),
    sign(lit(colour, -0.04), 6.4),
    sign('#ffffff', 2.6, 0.92),
  );
};
