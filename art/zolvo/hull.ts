// The materials of ships and bosses: metal, moulded parts, glass and fire.
import { colours, tone } from '../kit/colour.ts';
import { finished } from '../kit/finish.ts';
import { type Box, between, circle, d, downward, ellipse, layers, outward, path } from '../kit/svg.ts';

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
  const halo = outward({}, [0, colour, 0.75], [0.5, colour, 0.3], [1, colour, 0]);
  const tongue = (share: number, fill: string) => {
    const [half, tip] = [(width / 2) * share, y + length * (0.4 + 0.6 * share)];
    return path(
      d`M${x - half} ${y}C${x - half * 1.25} ${y + length * 0.4} ${x - half * 0.5} ${y + length * 0.7} ${x} ${tip}C${x + half * 0.5} ${y + length * 0.7} ${x + half * 1.25} ${y + length * 0.4} ${x + half} ${y}Z`,
      fill,
    );
  };
  const root = [x, y] as const;
  const outer = between(root, [x, y + length], [0, tone(colour, 0.2, 0.7)], [0.5, colour], [1, colour, 0.1]);
  const inner = between(
    root,
    [x, y + length * 0.8],
    [0, '#fff'],
    [0.6, tone(colour, 0.25, 0.5)],
    [1, colour, 0.2],
  );
  return layers(
    ellipse(x, y + length * 0.4, width * 1.05, Math.abs(length) * 0.75, halo),
    tongue(1, outer),
    tongue(0.6, inner),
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
