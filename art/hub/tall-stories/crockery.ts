// Cups, pots and pans with something in them, which is drawn between their back and their front.
import { colours, lit } from '../../kit/colour.ts';
import { across, at, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { prop, toy } from './telling.ts';

interface Vessel {
  x: number;
  /** The rim's middle is at (`x`, `y`). */
  y: number;
  width: number;
  colour: string;
  /** Colour of the liquid. */
  liquid: string;
  saucer?: false;
}

/**
 * Package drawings that hold things. For the mouth of each: how far down its middle is, its width and its
 * height, as shares of the drawing's size.
 */
const mouths = { basket: [0.365, 0.78, 0.13], bucket: [0.125, 0.78, 0.15] } as const;

/** A basket or bucket by its middle; `inside` reaches over the rim at the back, not at the front. */
export function full(vessel: keyof typeof mouths, x: number, y: number, size: number, ...inside: string[]) {
  const [level, width, height] = mouths[vessel];
  const [rim, rx, ry] = [y + (level - 0.5) * size, (width * size) / 2, (height * size) / 2];
  const front = d`M${x - size} ${rim}H${x - rx}A${rx} ${ry} 0 0 0 ${x + rx} ${rim}H${x + size}V${y + size}H${x - size}Z`;
  const whole = () => prop(vessel, x, y, size);
  return layers(whole(), ...inside, clipped(path(front, '#000'), whole()));
}

/** Drawings that stand in a liquid, cut off at its surface. */
export const dipped = (surface: number, ...drawings: string[]) =>
  clipped(rect([-100, -200, 580, surface + 200], 0, '#000'), layers(drawings));

const rimHeight = 0.13;

function surface({ x, y, width, colour, liquid }: Vessel): string {
  const [rx, ry] = [width / 2, width * rimHeight];
  return layers(
    ellipse(x, y, rx, ry, lit(colour, -0.12)),
    ellipse(x, y + ry * 0.2, rx * 0.93, ry * 0.82, downward(lit(liquid, -0.05), lit(liquid, 0.05))),
  );
}

/** A wide cup with its saucer; `inside` is drawn upon the liquid. */
export function cup(vessel: Vessel, ...inside: string[]): string {
  const { x, y, width: w, colour, saucer = true } = vessel;
  const [rx, ry] = [w / 2, w * rimHeight];
  const bowl = d`M${x - rx} ${y}C${x - rx} ${y + w * 0.36} ${x - rx * 0.6} ${y + w * 0.52} ${x - rx * 0.4} ${y + w * 0.54}H${x + rx * 0.4}C${x + rx * 0.6} ${y + w * 0.52} ${x + rx} ${y + w * 0.36} ${x + rx} ${y}A${rx} ${ry} 0 0 1 ${x - rx} ${y}Z`;
  const handle = d`M${x + rx * 0.94} ${y + w * 0.1}C${x + rx * 1.5} ${y + w * 0.04} ${x + rx * 1.4} ${y + w * 0.4} ${x + rx * 0.76} ${y + w * 0.34}`;
  const back = toy(
    [x - rx * 1.4, y - ry, w * 1.5, w * 0.8],
    saucer && ellipse(x, y + w * 0.56, rx * 1.3, ry * 1.05, lit(colour, -0.03)),
    saucer && ellipse(x, y + w * 0.55, rx * 0.8, ry * 0.6, lit(colour, -0.12)),
    path(handle, { stroke: colour, strokeWidth: w * 0.075 }),
    ellipse(x, y, rx, ry, colour),
  );
  const front = toy(
    [x - rx, y, w, w * 0.56],
    path(bowl, across(lit(colour, 0.03), colour, lit(colour, -0.06))),
  );
  return layers(back, surface(vessel), ...inside, front);
}

/** A cooking pot with two handles. */
export function pot(vessel: Vessel, height: number, ...inside: string[]): string {
  const { x, y, width: w, colour } = vessel;
  const [rx, ry] = [w / 2, w * rimHeight];
  const body = d`M${x - rx} ${y}V${y + height - 14}Q${x - rx} ${y + height} ${x - rx + 16} ${y + height + ry * 0.3}Q${x} ${y + height + ry * 0.8} ${x + rx - 16} ${y + height + ry * 0.3}Q${x + rx} ${y + height} ${x + rx} ${y + height - 14}V${y}A${rx} ${ry} 0 0 1 ${x - rx} ${y}Z`;
  const ear = (side: number) =>
    path(d`M${x + side * rx} ${y + 22}h${side * 20}v18h${-side * 20}`, {
      stroke: colours.ink,
      strokeWidth: 8,
    });
  const metal = across(lit(colour, 0.06), [0.3, lit(colour, 0.12)], [0.6, colour], lit(colour, -0.12));
  return layers(
    toy([x - rx, y - ry, w, ry * 2], ellipse(x, y, rx, ry, colour)),
    surface(vessel),
    ...inside,
    ear(-1) + ear(1),
    toy([x - rx, y, w, height + ry], path(body, metal)),
  );
}

/** A frying pan seen from half above, its handle to the right. */
export function pan(x: number, y: number, width: number, ...inside: string[]): string {
  const [rx, ry] = [width / 2, width * 0.2];
  return layers(
    toy(
      [x - rx, y - ry, width * 1.6, ry * 2.6],
      path(d`M${x + rx * 0.9} ${y + ry * 0.1}L${x + rx * 1.75} ${y - ry * 0.5}`, {
        stroke: '#4a4460',
        strokeWidth: 15,
      }),
      ellipse(x, y + 12, rx, ry, '#3d3850'),
      ellipse(x, y, rx, ry, '#6d6786'),
    ),
    ellipse(x, y + 2, rx * 0.92, ry * 0.87, downward('#34304a', '#524c6c')),
    at(0, 0, layers(inside)),
  );
}
