// A small sun going down behind the stones of Mars.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { boulder, downs } from '../../../kit/scenery/land.ts';
import { sky } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, downward, layers, outward, path, rect } from '../../../kit/svg.ts';

const light = { blue: '#4ea6f2', red: '#f2493a', green: '#4fc65c', yellow: '#ffc62e' };

/** A rover, 100 high; the middle of its foot is the origin. */
const rover = () =>
  finished(
    layers(
      path('M0 -40V-64M-34 -34L-30 -14M34 -34L30 -14', { stroke: '#8a94b5', strokeWidth: 6 }),
      path('M-44 -48H40L34 -28H-38Z', downward('#fff6e2', '#e0b878')),
      path('M-40 -52H18', { stroke: '#3f7fd8', strokeWidth: 7 }),
      [-34, 0, 34].map((x) => circle(x, -11, 11, '#4a4468') + circle(x, -11, 4.4, '#c9d2e4')),
      rect([-27, -100, 54, 38], 10, downward('#ffffff', '#cfd8ea')),
      at(
        0,
        -79,
        thingFace({ lid: '#f3f6fc', mood: 'glad', change: { look: [0.9, -0.4], mouth: 0 }, lips: 15 }),
        {
          scale: 0.56,
        },
      ),
    ),
    { size: 110, box: [-50, -104, 100, 106], outline: 2.6 },
  );

export const marsSunset: Draw<[colour: keyof typeof light]> = (w, h, name) => {
  const glow = light[name];
  const [x, y] = [w * 0.5, h * 0.5];
  return layers(
    sky(w, h, lit(glow, -0.28), [0.4, lit(glow, -0.1)], [0.66, lit(glow, 0.08)]),
    circle(
      x,
      y,
      h * 0.62,
      outward({}, [0, '#ffffff', 0.95], [0.18, lit(glow, 0.16), 0.9], [0.55, glow, 0.5], [1, glow, 0]),
    ),
    circle(x, y, h * 0.085, '#ffffff'),
    downs(w, h * 0.66, h, h * 0.06, ['#a8553a', '#7c3a2c'], { seed: 8, hills: 3 }),
    downs(w, h * 0.76, h, h * 0.03, ['#c4633c', '#8a3f2a'], { seed: 3, hills: 4 }),
    boulder(w * 0.07, h * 0.86, w * 0.16, h * 0.14, '#a04e35', 2),
    boulder(w * 0.8, h * 0.95, w * 0.24, h * 0.22, '#96462f', 5),
    boulder(w * 0.52, h * 0.97, w * 0.1, h * 0.09, '#b05a3c', 7),
    at(w * 0.26, h * 0.95, rover(), { scale: h * 0.0042 }),
  );
};
