// Ships in flight and rocks around them, for larger scenes.
import { mix } from '../kit/colour.ts';
import { blurred } from '../kit/finish.ts';
import { at, downward, ellipse, layers, outward } from '../kit/svg.ts';
import { rock, rocks } from './rocks.ts';
import { type ShipColour, ship } from './ships.ts';

/**
 * A whole rock of a `kind` from 1 to 15, its middle at (x, y); `haze`, 0 to 1, fades it into the distance.
 */
export function floating(kind: number, x: number, y: number, { scale = 1, turn = 0, haze = 0 } = {}): string {
  const { width, height, colour } = rocks[kind - 1]!;
  const body = rock(width, height, kind, mix(colour, '#4a3aa0', haze), 0);
  return at(x, y, at(-width / 2, -height / 2, body), { scale, turn });
}

/** A ship of this `height`, with the light that it leaves behind. */
export function flying(colour: ShipColour, x: number, y: number, height: number, turn = 14): string {
  const width = height * 0.79;
  const light = downward([0, '#bff0ff', 0.9], [0.4, '#2f8bff', 0.55], [1, '#2f4bff', 0]);
  const trail = ellipse(0, height * 0.95, width * 0.2, height * 0.62, light);
  return at(
    x,
    y,
    layers(
      ellipse(0, 0, width, height * 0.8, outward({}, [0, '#6fb4ff', 0.34], [1, '#6fb4ff', 0])),
      blurred(trail, 2.4, [-width * 0.3, height * 0.3, width * 0.6, height * 1.3]),
      at(-width / 2, -height / 2, ship(width, height, colour)),
    ),
    { turn },
  );
}
