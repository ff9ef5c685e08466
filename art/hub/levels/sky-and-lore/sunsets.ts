// A small sun going down behind the stones of Mars.
import { lit } from '../../../kit/colour.ts';
import { boulder, downs } from '../../../kit/scenery/land.ts';
import { sky } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { circle, layers, outward } from '../../../kit/svg.ts';

const light = { blue: '#4ea6f2', red: '#f2493a', green: '#4fc65c', yellow: '#ffc62e' };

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
    boulder(w * 0.14, h * 0.9, w * 0.17, h * 0.16, '#a04e35', 2),
    boulder(w * 0.8, h * 0.95, w * 0.24, h * 0.22, '#96462f', 5),
    boulder(w * 0.45, h * 0.97, w * 0.1, h * 0.09, '#b05a3c', 7),
  );
};
