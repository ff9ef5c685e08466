// A candle aboard a space station, and flames that it could have.
import { flatThing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, circle, clipped, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { outerSpace } from './grounds.ts';
import { modelled } from './modelled.ts';

const blue = (y: number) =>
  outward({ y, radius: 0.6 }, [0, '#ffe98a'], [0.28, '#fff6cf'], [0.5, '#6fc4ff'], [0.85, '#2f6ff0']);
const DROP = 'M0 -34C7 -18 14 -10 14 2A14 14 0 0 1 -14 2C-14 -10 -7 -18 0 -34Z';

const flames = {
  ball: () => circle(0, -8, 17, blue(0.5)),
  upright: () => path(DROP, blue(0.68)),
  sideways: () => at(4, -8, path(DROP, blue(0.68)), { turn: 90 }),
  drooping: () => at(0, -14, path(DROP, blue(0.68)), { turn: 180 }),
};

export const weightlessCandle: Draw<[flame: keyof typeof flames]> = (w, h, flame) => {
  const side = h * 0.84;
  const porthole = (x: number) =>
    layers(
      circle(x, h * 0.4, h * 0.27, '#8d99b8'),
      clipped(
        circle(x, h * 0.4, h * 0.22, '#000'),
        layers(outerSpace(w, h), at(x - h * 0.14, h * 0.38, flatThing('globe-showing-americas', h * 0.44))),
      ),
    );
  const candle = layers(
    rect([32, 62, 36, 36], 5, across('#ffffff', '#f3ead8', '#cdbfae')),
    ellipse(50, 63, 18, 5, '#fff9ec'),
    path('M50 62V50', { stroke: '#3b2148', strokeWidth: 3 }),
  );
  return layers(
    rect([0, 0, w, h], 0, across('#dfe6f4', '#f5f8fd', '#cbd5ea')),
    path(`M0 ${h * 0.78}H${w}M${w * 0.34} 0V${h}M${w * 0.66} 0V${h}`, { stroke: '#b3bfd8', strokeWidth: 3 }),
    porthole(w * 0.12) + porthole(w * 0.88),
    circle(w / 2, h * 0.36, h * 0.42, outward({}, [0, '#8fd0ff', 0.65], [1, '#fff', 0])),
    at(
      w / 2 - side / 2,
      h * 0.1,
      layers(
        modelled(side, candle),
        modelled(side, at(50, 46, flames[flame](), { scale: 1.35 }), { outline: 1.8, shadow: false }),
      ),
    ),
  );
};
