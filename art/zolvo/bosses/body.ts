// Tools to draw the six bosses, which all come nose down, are symmetrical, and look at the player.
import { colours, tone } from '../../kit/colour.ts';
import {
  type Box,
  circle,
  clipped,
  d,
  ellipse,
  layers,
  mirrored,
  outward,
  path,
  polygon,
  rect,
} from '../../kit/svg.ts';
import { moulded } from '../hull.ts';

/** Tools for a boss of this width and height. */
export function builder(width: number, height: number) {
  const canvas: Box = [0, 0, width, height];
  return {
    middle: width / 2,
    /** A left half and its mirror image. */
    both: (half: string) => half + mirrored(width, half),
    part: (drawing: string) => moulded(drawing, canvas, 110, 2.3),
    smallPart: (drawing: string) => moulded(drawing, canvas, 60, 2),
  };
}

export interface EyeLook {
  iris?: string;
  /** The pupil is narrow as a reptile's, not round. */
  slit?: boolean;
  /** Colour of a lid that frowns; `frown` is its slope in degrees, positive towards the nose. */
  lid?: string;
  frown?: number;
  white?: string;
}

/** An angry eye that looks down at the player. */
export function eye(x: number, y: number, radius: number, look: EyeLook = {}): string {
  const { iris = '#ffb31f', slit = false, lid, frown = 20, white = '#fff' } = look;
  const line = { stroke: colours.ink, strokeWidth: Math.max(1.4, radius * 0.17) };
  const ball = circle(x, y, radius, '#000');
  const looking = y + radius * 0.18;
  return layers(
    circle(x, y, radius, { fill: white, ...line }),
    clipped(
      ball,
      layers(
        circle(
          x,
          looking,
          radius * 0.68,
          outward({ y: 0.65 }, tone(iris, 0.16), [0.6, iris], tone(iris, -0.2)),
        ),
        slit
          ? ellipse(x, looking, radius * 0.17, radius * 0.56, '#20102c')
          : circle(x, looking, radius * 0.36, '#20102c'),
        circle(x - radius * 0.28, looking - radius * 0.3, radius * 0.2, '#fff'),
        circle(x + radius * 0.24, looking + radius * 0.26, radius * 0.1, { fill: '#fff', fillOpacity: 0.8 }),
        lid &&
          `<g transform="${d`rotate(${frown} ${x} ${y})`}">${rect([x - radius * 1.6, y - radius * 2, radius * 3.2, radius * 1.5], 0, { fill: lid, ...line })}</g>`,
      ),
    ),
    circle(x, y, radius, line),
  );
}

/**
 * A row of teeth from (x1, y1) to (x2, y2). Seen in this direction, they stick out by `length` to the left.
 */
export function teeth(x1: number, y1: number, x2: number, y2: number, count: number, length: number): string {
  const [dx, dy] = [(x2 - x1) / count, (y2 - y1) / count];
  const long = Math.hypot(dx, dy);
  const rows = Array.from({ length: count }, (_, i) => {
    const [x, y] = [x1 + dx * i, y1 + dy * i];
    return polygon([
      [x, y],
      [x + dx / 2 + (dy / long) * length, y + dy / 2 - (dx / long) * length],
      [x + dx, y + dy],
    ]);
  });
  return path(rows.join(''), { fill: '#fffdf0', stroke: colours.ink, strokeWidth: 1.3 });
}
