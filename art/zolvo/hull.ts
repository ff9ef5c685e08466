// What ships and bosses are built from: metal, moulded parts, glass and fire.
import { colours, tone } from '../kit/colour.ts';
import { finished } from '../kit/finish.ts';
import { type Box, circle, downward, ellipse, layers, path } from '../kit/svg.ts';

/** Bare metal, lit from above. */
export const steel = () => downward('#e3e9fa', [0.5, '#98a4c6'], '#525d88');
export const darkSteel = () => downward('#7d88b0', [0.5, '#525c86'], '#333a60');

/** Painted metal in one colour. */
export const paint = (colour: string) =>
  downward(tone(colour, 0.11, 0.95, 10), [0.5, colour], tone(colour, -0.14, 1, -8));

/** Gives a part of a vehicle its outline, rim and shade; `size` is the vehicle's width. */
export function moulded(part: string, box: Box, size: number, outline = size * 0.029): string {
  return finished(part, { size, box, outline, light: 0.7, shade: 0.42, shadow: false });
}

/** The fire of an engine: `length` below its nozzle at (x, y), above it if negative. */
export function fire(x: number, y: number, width: number, length: number, colour = '#2f8bff'): string {
  const ends = [
    [0, '#fff'],
    [0.28, tone(colour, 0.24, 0.6)],
    [0.6, colour],
    [1, colour, 0],
  ] as const;
  const fill =
    length > 0
      ? downward(...ends)
      : downward(...ends.map(([at, c, o]) => [1 - at, c, o] as const).toReversed());
  const middle = y + length * 0.42;
  return layers(
    ellipse(x, middle, width * 0.95, Math.abs(length) * 0.62, { fill: colour, fillOpacity: 0.28 }),
    ellipse(x, middle, width / 2, Math.abs(length) * 0.58, fill),
  );
}

/** A pane of coloured glass with a light on it. */
export function pane(outline: string, colour: string, shine: string, line = 2.6): string {
  return layers(
    path(outline, {
      fill: downward(tone(colour, 0.2, 0.6), [0.45, colour], tone(colour, -0.25)),
      stroke: colours.ink,
      strokeWidth: line,
    }),
    path(shine, { fill: '#fff', fillOpacity: 0.88 }),
  );
}

/** A small lamp or rivet. */
export const lamp = (x: number, y: number, radius: number, colour: string) =>
  layers(
    circle(x, y, radius, { fill: colour, stroke: colours.ink, strokeWidth: radius * 0.5 }),
    circle(x - radius * 0.3, y - radius * 0.35, radius * 0.36, { fill: '#fff', fillOpacity: 0.9 }),
  );
