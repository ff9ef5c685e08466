// Walls, domes and roofs of which buildings are made, lit from the left. Each stands on its foot at (x, y).
import { lit } from '../../../kit/colour.ts';
import { across, d, downward, layers, path, polygon, rect } from '../../../kit/svg.ts';

/** An upright block. */
export const wall = (x: number, y: number, width: number, height: number, colour: string): string =>
  rect([x - width / 2, y - height, width, height], 0, across(lit(colour, 0.05), colour, lit(colour, -0.1)));

/** A block that grows narrower upwards. */
export const tapered = (
  x: number,
  y: number,
  [foot, top]: readonly [foot: number, top: number],
  height: number,
  colour: string,
): string =>
  path(
    polygon([
      [x - foot / 2, y],
      [x - top / 2, y - height],
      [x + top / 2, y - height],
      [x + foot / 2, y],
    ]),
    across(lit(colour, 0.05), colour, lit(colour, -0.1)),
  );

/** A row of openings with round tops. */
export function arcade(
  x: number,
  y: number,
  width: number,
  count: number,
  { height = 8, share = 0.6, dark = '#6b4a5e' } = {},
): string {
  const step = width / count;
  const half = (step * share) / 2;
  const arches = Array.from({ length: count }, (_, i) => {
    const middle = x - width / 2 + step * (i + 0.5);
    return d`M${middle - half} ${y}V${y - height + half}A${half} ${half} 0 0 1 ${middle + half} ${y - height + half}V${y}Z`;
  });
  return path(arches.join(''), downward(dark, lit(dark, 0.08)));
}

/** A row of plain openings. */
export function openings(
  x: number,
  y: number,
  width: number,
  count: number,
  { height = 5, share = 0.5, dark = '#5a4a6e' } = {},
): string {
  const step = width / count;
  return layers(
    Array.from({ length: count }, (_, i) =>
      rect(
        [x - width / 2 + step * (i + 0.5 - share / 2), y - height, step * share, height],
        step * share * 0.15,
        dark,
      ),
    ),
  );
}

/** An onion dome: it swells above its foot and is pointed at the top. */
export const onion = (x: number, y: number, width: number, height: number, colour: string): string => {
  const w = width / 2;
  const line = d`M${x - w * 0.62} ${y}C${x - w * 1.35} ${y - height * 0.3} ${x - w * 0.95} ${y - height * 0.62} ${x - w * 0.28} ${y - height * 0.76}Q${x - w * 0.04} ${y - height * 0.84} ${x} ${y - height}Q${x + w * 0.04} ${y - height * 0.84} ${x + w * 0.28} ${y - height * 0.76}C${x + w * 0.95} ${y - height * 0.62} ${x + w * 1.35} ${y - height * 0.3} ${x + w * 0.62} ${y}Z`;
  return path(line, across(lit(colour, 0.08), colour, lit(colour, -0.14)));
};

/** A roof that hangs in a soft curve and turns up at its ends, as in the Far East. */
export const sweptRoof = (
  x: number,
  y: number,
  width: number,
  top: number,
  height: number,
  colour: string,
) => {
  const [w, t] = [width / 2, top / 2];
  const line = d`M${x - w} ${y - height * 0.12}Q${x - w * 0.72} ${y - height * 0.2} ${x - t} ${y - height}H${x + t}Q${x + w * 0.72} ${y - height * 0.2} ${x + w} ${y - height * 0.12}Q${x + w * 0.8} ${y + height * 0.16} ${x + w * 0.6} ${y + height * 0.1}H${x - w * 0.6}Q${x - w * 0.8} ${y + height * 0.16} ${x - w} ${y - height * 0.12}Z`;
  return path(line, downward(lit(colour, 0.08), colour, lit(colour, -0.1)));
};
