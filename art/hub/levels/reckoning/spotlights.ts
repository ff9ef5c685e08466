// A red and a green beam that meet on a dark wall.
import { circle, clipped, layers, outward, path } from '../../../kit/svg.ts';

export function spotlights(meeting: string): string {
  const spot = (x: number, light: string) =>
    circle(x, 6, 60, outward({}, light, [0.9, light], [1, light, 0.75]));
  const beam = (x: number, light: string) =>
    path(`M${x * 3.4} -110L${x - 58} -4L${x + 58} -4Z`, { fill: light, fillOpacity: 0.16 });
  return layers(
    beam(-36, '#ff5a4a') + beam(36, '#4ae06a'),
    spot(-36, '#ff3b2f') + spot(36, '#27cf4f'),
    clipped(circle(-36, 6, 59, '#000'), circle(36, 6, 59, meeting)),
  );
}
