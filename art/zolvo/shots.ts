// Everything that guns shoot, pointing up: each kind in the colours that it comes in. All shots glow.
import { colours, tone } from '../kit/colour.ts';
import { atlas, type Draw, type Picture, picture } from '../kit/sheet.ts';
import {
  between,
  circle,
  d,
  downward,
  ellipse,
  layers,
  mirrored,
  outward,
  type Point,
  path,
  polygon,
  rect,
  veiled,
} from '../kit/svg.ts';

/**
 * These keys are also the endings of the picture names in `shots`, so renaming a colour renames
 * each picture that is drawn in it.
 */
const light = {
  blue: '#2f9dff',
  green: '#35e85f',
  orange: '#ff8c1a',
  pink: '#ff5cc8',
  red: '#ff3d4d',
  violet: '#8f5bff',
  purple: '#c14bff',
};
type Light = keyof typeof light;

/**
 * Touches all four sides of the picture, and has faded to nothing by then, so that no hard edge
 * shows.
 */
const halo = (width: number, height: number, colour: string) =>
  ellipse(
    width / 2,
    height / 2,
    width / 2,
    height / 2,
    outward({}, [0, colour, 0.85], [0.55, colour, 0.47], [1, colour, 0]),
  );

/** A drop of plasma, its tail fading. */
function blaster(width: number, height: number, name: Light): string {
  const colour = light[name];
  const [x, half] = [width / 2, width * 0.27];
  // A smaller share also starts lower and ends higher, which keeps the white core inside the
  // coloured drop. At a height of 36, share 1.25 runs from 1.4 to 38, just past the lower edge
  // where the colour is down to a tenth, and share 0.72 from 3 to 32.3.
  const drop = (share: number) => {
    const w = half * share;
    const top = height * (0.06 + (1 - share) * 0.08);
    const foot = height * (0.98 - (1 - share) * 0.3);
    // The factor 1.3 moves only the control points: the curve itself reaches about 0.86 of `w` to
    // each side, with its widest part above the middle.
    return d`M${x} ${top}C${x + w * 1.3} ${top + height * 0.14} ${x + w} ${height * 0.5} ${x} ${foot}C${x - w} ${height * 0.5} ${x - w * 1.3} ${top + height * 0.14} ${x} ${top}Z`;
  };
  return layers(
    halo(width, height, colour),
    path(drop(1.25), downward([0, tone(colour, 0.12)], [0.5, colour], [1, colour, 0.1])),
    path(drop(0.72), downward([0, '#fff'], [0.6, '#fff', 0.95], [1, tone(colour, 0.2, 0.6), 0.2])),
  );
}

/** A thin ray of light. */
function bullet(width: number, height: number, name: Light): string {
  const colour = light[name];
  // A radius of half the width makes the ends round. The core is centred, as 0.27 + 0.46 + 0.27 =
  // 1, and stops at 0.76 of the height, leaving the tail to the colour.
  return layers(
    rect([0, 0, width, height], width / 2, downward([0, colour], [0.7, colour, 0.8], [1, colour, 0.1])),
    rect(
      [width * 0.27, height * 0.04, width * 0.46, height * 0.72],
      width * 0.23,
      downward('#fff', [1, '#fff', 0.3]),
    ),
  );
}

/** A tongue of fire. */
function flame(width: number, height: number): string {
  return layers(
    rect(
      [0, 0, width, height],
      width / 2,
      downward([0, '#fff3a0'], [0.3, '#ffc21f'], [0.7, '#ff5a1a'], [1, '#ff2a1a', 0.1]),
    ),
    rect([width * 0.3, height * 0.05, width * 0.4, height * 0.4], width * 0.2, '#fff'),
  );
}

/** One piece of a beam: shots follow so closely that their faded ends overlap. */
function ray(width: number, height: number): string {
  const stripe = (share: number, colour: string, strength: number) => {
    // Centred for any share: 0.66 of a width of 28 runs from 4.76 to 23.24.
    const [left, right] = [(width * (1 - share)) / 2, (width * (1 + share)) / 2];
    const fill = between([left, 0], [right, 0], [0, colour, 0], [0.5, colour, strength], [1, colour, 0]);
    return rect([left, 0, right - left, height], 0, fill);
  };
  // Black hides and white shows, so the first and last 34 percent fade: about 15 of 45 at each
  // end.
  const ends = rect([0, 0, width, height], 0, downward('#000', [0.34, '#fff'], [0.66, '#fff'], '#000'));
  // The bright ellipse stays outside the veil because it brings its own fade.
  return layers(
    veiled(
      ends,
      [0, 0, width, height],
      layers(
        stripe(1, '#2f7dff', 0.6),
        stripe(0.66, '#35e0ff', 0.95),
        rect([width * 0.4, 0, width * 0.2, height], 0, '#eaffff'),
      ),
    ),
    ellipse(
      width / 2,
      height / 2,
      width * 0.17,
      height * 0.46,
      outward({}, '#fff', [0.6, '#fff', 0.8], [1, '#fff', 0]),
    ),
  );
}

/** A rocket with its fire; slim ones fly in pairs. */
export function rocket(width: number, height: number, name: Light, slim = false): string {
  const colour = light[name];
  const [x, half] = [width / 2, width * (slim ? 0.19 : 0.25)];
  const [nose, neck, tail] = [height * 0.03, height * 0.3, height * 0.72];
  const line = { stroke: colours.ink, strokeWidth: width * 0.075 };
  const fins = d`M${x - half} ${height * 0.5}L${width * 0.08} ${tail}V${height * 0.8}L${x - half} ${tail}Z`;
  // The curve from nose to neck is the same as in `cap`; change both together, or the coloured tip
  // no longer sits on the hull.
  const hull = d`M${x} ${nose}C${x + half * 1.1} ${height * 0.12} ${x + half} ${neck} ${x + half} ${neck}V${tail}H${x - half}V${neck}C${x - half} ${neck} ${x - half * 1.1} ${height * 0.12} ${x} ${nose}Z`;
  const cap = d`M${x} ${nose}C${x + half * 1.1} ${height * 0.12} ${x + half} ${neck} ${x + half} ${neck}H${x - half}C${x - half} ${neck} ${x - half * 1.1} ${height * 0.12} ${x} ${nose}Z`;
  const wings = { fill: downward(colour, tone(colour, -0.15)), ...line };
  // Later layers cover earlier ones: the hull hides where the fins join it and the upper part of
  // the fire.
  return layers(
    ellipse(x, height * 0.83, width * 0.34, height * 0.17, { fill: '#ff7a1a', fillOpacity: 0.45 }),
    ellipse(
      x,
      height * 0.82,
      half * 0.95,
      height * 0.17,
      downward('#fff', [0.4, '#ffe04a'], [0.8, '#ff7a1a'], [1, '#ff5a1a', 0.2]),
    ),
    path(fins, wings) + mirrored(width, path(fins, wings)),
    path(hull, { fill: between([x - half, 0], [x + half, 0], '#fff', [0.5, '#e6ebfb'], '#9aa5c8'), ...line }),
    path(cap, {
      fill: between([x - half, 0], [x + half, 0], tone(colour, 0.12), colour, tone(colour, -0.14)),
      ...line,
    }),
    rect([x - half, height * 0.5, half * 2, height * 0.07], 0, colour),
  );
}

/** A spiked mine, white-hot inside, so that it is easily seen although it is small. */
export function bomb(width: number, height: number, name: Light): string {
  const colour = light[name];
  const [x, y, radius] = [width / 2, height / 2, Math.min(width, height) / 2];
  // Sixteen points, 22.5 degrees apart, make eight spikes with a notch after each. At a radius of
  // 8 the notches lie at 6.24, outside the disc, which ends at 6 with its outline, so the spikes
  // stay visible all round.
  const spikes = Array.from({ length: 16 }, (_, i): Point => {
    const reach = radius * (i % 2 ? 0.78 : 0.98);
    return [x + reach * Math.cos((i * Math.PI) / 8), y + reach * Math.sin((i * Math.PI) / 8)];
  });
  return layers(
    path(polygon(spikes), {
      fill: tone(colour, 0.1),
      stroke: tone(colour, -0.25),
      strokeWidth: radius * 0.08,
    }),
    circle(x, y, radius * 0.7, {
      fill: outward({}, '#fff', [0.45, '#fff'], [0.75, tone(colour, 0.2)], colour),
      stroke: colours.ink,
      strokeWidth: radius * 0.1,
    }),
  );
}

type Shot = [name: string, width: number, height: number, draw: Draw<[Light]>, ...colours: Light[]];

/**
 * A `Shot` hands over nothing but a colour, so `slim` has to be set here; `rocket` used directly
 * stays wide.
 */
const slimRocket: Draw<[Light]> = (width, height, colour) => rocket(width, height, colour, true);

const kinds: Shot[] = [
  ['big_blaster', 13, 36, blaster, 'blue', 'green', 'orange', 'pink', 'red', 'violet'],
  ['cluster_bomb', 16, 16, bomb, 'blue', 'green', 'orange', 'red'],
  ['long_bullet', 4, 49, bullet, 'purple'],
  ['rocket_BX', 18, 31, slimRocket, 'blue', 'green', 'orange'],
  ['rocket_DSX', 17, 30, rocket, 'blue', 'orange', 'pink', 'red'],
  ['small_blaster', 8, 23, blaster, 'green'],
];

/**
 * Kind and colour are joined into names such as `big_blaster_blue`. The three written out below
 * don't follow that pattern: two take no colour, and the red `rocket_BX` goes by its kind alone,
 * which is why red is absent from its row in `kinds`.
 */
export const shots: Picture = atlas({
  ...Object.fromEntries(
    kinds.flatMap(([kind, width, height, draw, ...all]) =>
      all.map((colour) => [`${kind}_${colour}`, picture(width, height, draw, colour)]),
    ),
  ),
  flame: picture(4, 31, flame),
  ray_tiled: picture(28, 45, ray),
  rocket_BX: picture(18, 31, slimRocket, 'red'),
});
