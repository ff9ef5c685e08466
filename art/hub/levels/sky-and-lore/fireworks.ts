// One burst over the roofs of a town.
import { firework } from '../../../kit/effects.ts';
import { chance } from '../../../kit/random.ts';
import { sky, stars } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers, rect } from '../../../kit/svg.ts';

export const burst: Draw<[colour: string]> = (w, h, colour) => {
  const random = chance(4);
  const houses = Array.from({ length: 13 }, (_, i) => {
    const [x, width, tall] = [(i * w) / 13, w / 13 + 1, h * random.between(0.08, 0.22)];
    const lamps = Array.from({ length: 2 }, (_, k) =>
      rect([x + width * (0.2 + 0.42 * k), h - tall + h * 0.04, width * 0.2, h * 0.028], 0.5, '#ffd97a'),
    );
    return layers(rect([x, h - tall, width, tall], 0, '#141034'), lamps);
  });
  return layers(
    sky(w, h, '#100c38', '#241c66', '#46388f'),
    stars([0, 0, w, h * 0.7], 22, 5),
    at(w / 2, h * 0.45, firework(0.34, colour, h * 0.66, 3)),
    layers(houses),
  );
};
