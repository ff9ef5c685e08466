// Fireworks, bursts, coins and glints for animations: drawings about the origin at the time `t`, 0 to 1.
// At 1 a burst has vanished, and a turning coin is back where it began.
import { colours, gold, mix, tone } from './colour.ts';
import { finished } from './finish.ts';
import { chance } from './random.ts';
import { glintPath, starPath } from './shapes.ts';
import {
  around,
  at,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  group,
  layers,
  outward,
  type Point,
  path,
  polygon,
  rect,
} from './svg.ts';

const whole = 2 * Math.PI;
/** The share of a way or a time that is over, limited to the range from 0 to 1. */
export const within = (share: number) => Math.min(1, Math.max(0, share));
/** Turns steady time into a motion that is fast at first and comes to rest. */
export const slowing = (t: number) => 1 - (1 - within(t)) ** 3;

// ---- firework

/** Sparks of each ring, and how far they fly as a share of the radius. */
const rings = [
  { sparks: 26, reach: 0.95 },
  { sparks: 19, reach: 0.68 },
  { sparks: 11, reach: 0.38 },
];

/**
 * A ball of sparks that opens, falls a little, twinkles and goes out.
 * It is for dark grounds, and looks best with the blend mode ADD.
 */
export function firework(t: number, colour: string = colours.pink, radius = 115, seed = 3): string {
  const random = chance(seed);
  const hot = tone(colour, 0.17, 0.75);
  const flash = outward({}, [0, '#fff'], [0.4, hot, 0.7], [1, colour, 0]);
  const glow = outward({}, [0, '#fff'], [0.25, hot, 0.85], [1, colour, 0]);
  const trails: string[] = [];
  const heads: string[] = [];

  for (const [ring, { sparks, reach }] of rings.entries()) {
    const trailColour = ring === 1 ? hot : colour;
    for (let i = 0; i < sparks; i++) {
      const angle = ((i + (ring % 2) / 2 + random.between(-0.25, 0.25)) / sparks) * whole;
      const distance = reach * radius * random.between(0.84, 1.06);
      const opacity = within((random.between(0.8, 1) - t) / 0.32);
      if (opacity === 0) continue;
      const place = (time: number): Point => {
        const flown = distance * slowing(time);
        return [flown * Math.cos(angle), flown * Math.sin(angle) + 0.23 * radius * within(time) ** 2];
      };
      const size = radius * (0.036 - 0.012 * t) * (ring === 1 ? 0.8 : 1);
      const flicker = t > 0.45 ? 0.45 + 0.55 * Math.abs(Math.sin(i * 5 + t * 30)) : 1;
      const [x, y] = place(t);
      trails.push(path(trail(place(t - 0.3), place(t - 0.12), [x, y], size), { fill: trailColour, opacity }));
      heads.push(circle(x, y, size * 3, { fill: glow, opacity: opacity * flicker }));
      if (t > 0.4 && i % 3 === ring)
        heads.push(path(glintPath(x, y, size * 5 * flicker), { fill: '#fff', opacity }));
    }
  }
  return layers(
    t < 0.3 && circle(0, 0, radius * (0.22 + t * 2.4), { fill: flash, opacity: 1 - t / 0.3 }),
    trails,
    heads,
  );
}

/** The trail of a spark: from its first point, past the second, to the spark itself, where it is widest. */
function trail([x0, y0]: Point, [x1, y1]: Point, [x, y]: Point, width: number): string {
  const length = Math.hypot(x - x0, y - y0) || 1;
  const [dx, dy] = [(-(y - y0) / length) * width, ((x - x0) / length) * width];
  return d`M${x0} ${y0}Q${x1} ${y1} ${x + dx} ${y + dy}L${x - dx} ${y - dy}Q${x1} ${y1} ${x0} ${y0}Z`;
}

// ---- star burst

/**
 * The burst when a treasure is found: a flash with spikes, a ring of light, and
 * golden stars that fly and shrink away.
 */
export function starBurst(t: number, radius = 95, seed = 5): string {
  const left = within(1 - t / 0.8);
  return layers(
    left > 0 && burstGlow(t, radius, left ** 1.7),
    left > 0 && spikes(t, radius, within(left * 2.5)),
    t > 0.05 && t < 0.7 && ringOfLight(t, radius),
    flyingStars(t, radius, seed),
  );
}

/** The flash. Its middle soon becomes transparent: white at half strength looks grey on dark grounds. */
function burstGlow(t: number, radius: number, opacity: number): string {
  const hollow = within(t * 3 - 0.35);
  const core = mix('#ffffff', '#ffc21f', within(t * 5));
  const fill = outward(
    {},
    [0, core, 1 - hollow],
    [0.42, '#ffe25a', (1 - hollow) ** 1.5],
    [0.7, '#ffc21f', 0.8 - 0.5 * hollow],
    [0.86, '#ff8a1f', 0.5],
    [1, '#ff6a1f', 0],
  );
  return circle(0, 0, radius * (0.3 + slowing(t) * 0.68), { fill, opacity });
}

function spikes(t: number, radius: number, opacity: number): string {
  const count = 16;
  const outlines = Array.from({ length: count }, (_, i) => {
    const long = i % 2 === 0;
    const tip = radius * (long ? 1 : 0.74) * slowing(t * 2.6 + 0.25);
    const root = tip * within((t - 0.12) * 1.5);
    if (tip - root < 1) return '';
    const width = (tip - root) * 0.075 * (long ? 1.1 : 0.8);
    const widest = root + (tip - root) * 0.35;
    const angle = (i / count) * whole + 0.1 + t * 0.3;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const point = (along: number, aside: number): Point => [
      along * cos - aside * sin,
      along * sin + aside * cos,
    ];
    return polygon([point(root, 0), point(widest, width), point(tip, 0), point(widest, -width)]);
  });
  const fill = around([0, 0], radius, [0, '#fff'], [0.45, '#ffe98a'], [1, '#ffb21f']);
  return path(outlines.join(''), { fill, opacity });
}

function ringOfLight(t: number, radius: number): string {
  const left = 1 - t / 0.7;
  return circle(0, 0, radius * slowing(t) * 0.92, {
    stroke: mix('#fff8d0', '#ff9d1f', within(t * 2)),
    strokeWidth: radius * 0.15 * left ** 1.6 + 0.5,
    opacity: left,
  });
}

function flyingStars(t: number, radius: number, seed: number): string {
  const random = chance(seed);
  const fill = downward('#fff6b0', [0.5, '#ffd021'], '#ff9a14');
  const shrink = within((1 - t) / 0.45) ** 0.8;
  const stars = Array.from({ length: 10 }, (_, i) => {
    const angle = (i / 10) * whole + random.between(-0.14, 0.14);
    const flown = radius * (i % 2 ? 0.56 : 0.82) * random.between(0.92, 1.06) * slowing(t);
    const size = radius * random.between(0.13, 0.23) * within(t * 7) * shrink;
    if (size < 0.8) return '';
    const star = path(starPath(0, 0, size, { inner: size * 0.54 }), {
      fill,
      stroke: '#a8480c',
      strokeWidth: size * 0.15,
    });
    return at(flown * Math.cos(angle), flown * Math.sin(angle) + 0.17 * radius * t * t, star, {
      turn: i * 40 + t * 220,
    });
  });
  return layers(stars);
}

// ---- coin

/** A coin that turns once about its upright axis, while a band of light runs over its face. */
export function coin(t: number, radius = 44): string {
  const [cos, sin] = [Math.cos(t * whole), Math.sin(t * whole)];
  const narrow = Math.max(0.02, Math.abs(cos));
  const shift = radius * 0.1 * sin * Math.sign(cos || 1);
  const disc = (x: number, share: number, fill: string) =>
    ellipse(x, 0, radius * narrow * share, radius * share, fill);
  const edge = rect([-Math.abs(shift), -radius, 2 * Math.abs(shift), 2 * radius], 0, '#d08a1c');
  const body = layers(
    disc(-shift, 1, '#b8650c'),
    edge,
    disc(shift, 1, downward('#fff3a0', [0.42, '#ffce2b'], '#f09a12')),
  );
  const flat = (drawing: string) =>
    `<g transform="${d`translate(${shift} 0)`} scale(${narrow.toFixed(3)} 1)">${drawing}</g>`;
  const star = starPath(0, radius * 0.03, radius * 0.52, { inner: radius * 0.27 });
  const light = radius * (-1.7 + 3.4 * ((t * 2) % 1));
  const [near, far] = [radius * 0.3, radius * 0.25];
  const band = d`M${light - near} ${radius}L${light + far} ${-radius}h${radius * 0.36}L${light + near * 0.2} ${radius}Z`;
  const facing = narrow - 0.8;
  return layers(
    finished(body, {
      size: radius,
      box: [-radius, -radius, 2 * radius, 2 * radius],
      outline: radius * 0.06,
      light: 0,
      shade: 0,
      shadow: false,
    }),
    flat(
      layers(
        circle(0, 0, radius * 0.78, {
          fill: downward('#f5a81c', '#ffd84a'),
          stroke: '#d07c0a',
          strokeWidth: radius * 0.035,
        }),
        path(star, { fill: gold[0], stroke: '#c8700a', strokeWidth: radius * 0.07 }),
        clipped(circle(0, 0, radius, '#000'), path(band, { fill: '#fff', fillOpacity: 0.7 })),
      ),
    ),
    facing > 0 && path(glintPath(shift + radius * 0.52, -radius * 0.58, radius * 2.1 * facing), '#fff'),
  );
}

// ---- glint

/** A twinkle that grows and vanishes, turning a little. */
export function glint(t: number, radius: number): string {
  const size = radius * Math.sin(within(t) * Math.PI);
  if (size < 0.3) return '';
  const halo = circle(0, 0, size * 0.7, outward({}, [0, '#fff', 0.7], [1, '#fff', 0]));
  return at(0, 0, group({}, halo, path(glintPath(0, 0, size), '#fff')), { turn: t * 40 });
}
