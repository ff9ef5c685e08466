// What several stories need and no package has.
import { colours, lit } from '../../kit/colour.ts';
import { circle, d, downward, layers, path, rect } from '../../kit/svg.ts';
import { toy } from './telling.ts';

/** The same thing in several places: `many((x, y) => circle(x, y, 4, '#fff'), [20, 30], [50, 40])`. */
export const many = <Place extends readonly (number | string)[] | []>(
  draw: (...place: Place) => string,
  ...places: Place[]
): string => places.map((place) => draw(...place)).join('');

/** A line with an outline: string, hose, straw. `rings` are stripes across it, with their dashes. */
export function cord(
  line: string,
  colour: string,
  width: number,
  rings?: readonly [colour: string, dashes: string],
): string {
  return layers(
    path(line, { stroke: colours.ink, strokeWidth: width + 4.4 }),
    path(line, { stroke: colour, strokeWidth: width }),
    rings &&
      path(line, { stroke: rings[0], strokeWidth: width, strokeDasharray: rings[1], strokeLinecap: 'butt' }),
  );
}

export const wheel = (x: number, y: number, radius: number, hub = '#d9dfee') =>
  toy(
    [x - radius, y - radius, radius * 2, radius * 2],
    circle(x, y, radius, '#4a4460'),
    circle(x, y, radius * 0.56, hub),
    circle(x, y, radius * 0.18, '#4a4460'),
  );

/** Spokes about (x, y), each from `inner` to `outer`. */
export function spokes(x: number, y: number, inner: number, outer: number, count: number): string {
  return Array.from({ length: count }, (_, i) => {
    const [dx, dy] = [Math.cos((i / count) * 2 * Math.PI), Math.sin((i / count) * 2 * Math.PI)];
    return d`M${x + inner * dx} ${y + inner * dy}L${x + outer * dx} ${y + outer * dy}`;
  }).join('');
}

/** A bed from its foot: whoever sleeps there looks out above the blanket, which begins at `y`. */
export function bed(x: number, y: number, width: number, colour: string, sleeper: string): string {
  const half = width / 2;
  const hem = y + 2;
  const squares = [0.2, 0.4, 0.6, 0.8]
    .map((share) => d`M${x - half + width * share} ${hem + 18}V250`)
    .join('');
  const wood = downward(lit(colours.wood, 0.06), lit(colours.wood, -0.05));
  return layers(
    toy(
      [x - half - 10, y - 96, width + 20, 350 - y],
      path(d`M${x - half} 250V${y - 62}Q${x} ${y - 118} ${x + half} ${y - 62}V250Z`, wood),
    ),
    toy(
      [x - half * 0.78, y - 48, width * 0.78, 70],
      rect([x - half * 0.76, y - 44, width * 0.76, 62], 26, '#ffffff'),
    ),
    sleeper,
    toy(
      [x - half - 8, y - 8, width + 16, 262 - y],
      path(
        d`M${x - half - 4} 250V${hem + 8}Q${x} ${hem - 14} ${x + half + 4} ${hem + 8}V250Z`,
        downward(lit(colour, 0.05), lit(colour, -0.05)),
      ),
      path(
        d`M${x - half - 4} ${hem + 20}V${hem + 6}Q${x} ${hem - 16} ${x + half + 4} ${hem + 6}V${hem + 20}Q${x} ${hem} ${x - half - 4} ${hem + 20}Z`,
        '#fff',
      ),
    ),
    path(squares + d`M${x - half} ${(hem + 268) / 2}H${x + half}`, {
      stroke: '#fff',
      strokeOpacity: 0.4,
      strokeWidth: 3,
    }),
  );
}
