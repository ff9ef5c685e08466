// A bear's cart on a level road, with wheels of any shape.
import { smallAnimal } from '../../../kit/animals/herd.ts';
import { colours, tone } from '../../../kit/colour.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { regular } from './figures.ts';
import { toy } from './stage.ts';

/** Corners of each kind of wheel, and how large it is. */
const wheels = { round: [0, 24], square: [4, 29], triangle: [3, 33], hexagon: [6, 26] } as const;

export function cart(kind: keyof typeof wheels): string {
  const [corners, radius] = wheels[kind];
  const axle = 66 - (corners ? radius * Math.cos(Math.PI / corners) : radius);
  const wheel = (x: number) => {
    const tyre = (size: number, paint: string) =>
      corners ? path(regular(corners, size), paint) : circle(0, 0, size, paint);
    return at(
      x,
      axle,
      layers(tyre(radius, '#4b4a63'), tyre(radius * 0.6, '#ffd76a'), circle(0, 0, 4, '#4b4a63')),
    );
  };
  return layers(
    rect([-130, 62, 260, 30], 0, downward('#c9c3cf', '#9a93a6')),
    at(-14, axle - 24, smallAnimal('bear', 'glad'), { scale: 0.52 }),
    toy(
      layers(
        path(`M62 ${axle - 22}L100 ${axle - 62}`, { stroke: '#6a5140', strokeWidth: 6 }),
        rect([-72, axle - 40, 144, 36], 11, downward(tone(colours.red, 0.06), tone(colours.red, -0.06))),
        rect([-62, axle - 32, 124, 5], 2.5, { fill: '#fff', fillOpacity: 0.55 }),
        wheel(-42),
        wheel(42),
      ),
    ),
  );
}
