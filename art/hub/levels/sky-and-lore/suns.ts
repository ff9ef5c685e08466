// Stars from near by, in the colour of their heat.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { lit } from '../../../kit/colour.ts';
import { raysPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { around, at, circle, layers, outward, path } from '../../../kit/svg.ts';
import { outerSpace } from './grounds.ts';

const heat = { blue: '#4aa0ff', white: '#e9f0ff', yellow: '#ffc62e', red: '#ff4a2e' };

export const starOf: Draw<[colour: keyof typeof heat]> = (width, height, name) => {
  const colour = heat[name];
  const [x, y, r] = [width / 2, height / 2, height * 0.3];
  return layers(
    outerSpace(width, height),
    circle(x, y, r * 2.1, outward({}, [0.4, lit(colour, 0.06), 0.85], [0.65, colour, 0.35], [1, colour, 0])),
    path(
      raysPath(x, y, r * 1.75, { count: 18, width: 0.13 }),
      around([x, y], r * 1.75, [0.5, colour, 0.9], [1, colour, 0]),
    ),
    circle(
      x,
      y,
      r,
      outward(
        { x: 0.42, y: 0.38, radius: 0.62 },
        '#ffffff',
        [0.35, lit(colour, 0.1)],
        [0.8, colour],
        lit(colour, -0.07),
      ),
    ),
    at(x, y + r * 0.06, thingFace({ lid: colour, mood: 'glad', change: { mouth: 0.5 } }), {
      scale: r * 0.0135,
    }),
  );
};
