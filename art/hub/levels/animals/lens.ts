// A magnifying glass held before an animal, and what it shows.
import { finished } from '../../../kit/finish.ts';
import { around, at, circle, clipped, downward, ellipse, layers, rect } from '../../../kit/svg.ts';

/** `inside` is drawn about the middle of the glass. */
export function magnified(x: number, y: number, radius: number, inside: string): string {
  const handle = at(0, 0, rect([-8, radius + 6, 16, radius * 1.1], 8, downward('#8a5a3c', '#5d3a2a')), {
    turn: -38,
  });
  const rim = circle(0, 0, radius + 3.5, { fill: 'none', stroke: '#f2b52e', strokeWidth: 7 });
  return at(
    x,
    y,
    layers(
      finished(handle + rim, { size: 110, box: [-radius * 2.4, -radius * 2.4, radius * 4.8, radius * 4.8] }),
      clipped(circle(0, 0, radius, '#000'), inside),
      circle(0, 0, radius, around([0, 0], radius, [0.75, '#fff', 0], [1, '#fff', 0.4])),
      ellipse(
        -radius * 0.42,
        -radius * 0.5,
        radius * 0.34,
        radius * 0.15,
        { fill: '#fff', fillOpacity: 0.7 },
        -35,
      ),
    ),
  );
}
