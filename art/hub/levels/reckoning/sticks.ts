// Frames of wooden strips with a bolt at each corner.
import { circle, layers, path, polygon } from '../../../kit/svg.ts';
import { cornersOf } from './figures.ts';
import { toy } from './stage.ts';

export function frame(corners: number): string {
  const bolts = cornersOf(corners, 70 - corners * 1.5).map(
    ([x, y]) => [x, corners === 3 ? y + 14 : y] as const,
  );
  const strips = (colour: string, width: number) =>
    path(polygon(bolts), { stroke: colour, strokeWidth: width });
  return layers(
    toy(strips('#e0a05a', 19)),
    strips('#eebc7c', 7),
    bolts.map(([x, y]) => circle(x, y, 7, '#5d6382') + circle(x - 1.5, y - 1.5, 3, '#c9d2e6')),
  );
}
