// Explosions, smoke and the ship's shield. Each fills its picture.
import { colours, mix, tone } from '../kit/colour.ts';
import { slowing, within } from '../kit/effects.ts';
import { type Chance, chance } from '../kit/random.ts';
import { glintPath } from '../kit/shapes.ts';
import {
  at,
  circle,
  clipped,
  d,
  ellipse,
  group,
  layers,
  outward,
  type Point,
  path,
  polygon,
} from '../kit/svg.ts';
import { CRYSTAL } from './crystal.ts';

interface Blast {
  /** Colours of the fire, from the first flash to the last smoke. */
  heat: readonly string[];
  clouds: number;
  splinters: number;
  /** Size of the splinters as a share of the radius. */
  splinterSize: number;
  splinterColours: readonly string[];
  sparks: number;
  sparkColour: string;
}

const blasts = {
  /** Mostly dust: the rock was cold. */
  rock: {
    heat: ['#ffffff', '#c8fdff', '#e8d3c4', '#a98a8c', '#8f80ac'],
    clouds: 11,
    splinters: 12,
    splinterSize: 0.12,
    splinterColours: ['#a98a80', '#8f86ac', '#b98a6c'],
    sparks: 8,
    sparkColour: CRYSTAL.bright,
  },
  ship: {
    heat: ['#ffffff', '#fff2a0', '#ffb02a', '#f2502a', '#84609c'],
    clouds: 13,
    splinters: 10,
    splinterSize: 0.1,
    splinterColours: ['#ff5a4a', '#eef2fd', '#98a4c6'],
    sparks: 12,
    sparkColour: '#ffe04a',
  },
  boss: {
    heat: ['#ffffff', '#fff2a0', '#ff9d2a', '#e8357a', '#7d5cae'],
    clouds: 19,
    splinters: 16,
    splinterSize: 0.085,
    splinterColours: ['#98a4c6', '#66709c', '#ffc61f'],
    sparks: 20,
    sparkColour: '#ffd23b',
  },
} satisfies Record<string, Blast>;

/** An explosion at the moment `t`, from the flash, 0, until nothing is left, 1. */
export function blast(width: number, height: number, t: number, name: keyof typeof blasts): string {
  const look: Blast = blasts[name];
  const radius = Math.min(width, height) / 2;
  const random = chance(7);
  if (t >= 1) return '';
  return at(
    width / 2,
    height / 2,
    layers(
      glow(t, radius, look),
      shockWave(t, radius, look),
      clouds(t, radius, look, random),
      splinters(t, radius, look, random),
      sparks(t, radius, look, random),
      t < 0.24 && flash(t, radius),
    ),
  );
}

const glow = (t: number, radius: number, { heat }: Blast) =>
  circle(0, 0, radius * (0.55 + 0.45 * slowing(t * 1.5)), {
    fill: outward({}, [0, heat[2]!, 0.75], [0.6, heat[3]!, 0.3], [1, heat[3]!, 0]),
    opacity: within((0.75 - t) * 1.7),
  });

function shockWave(t: number, radius: number, { heat }: Blast): string {
  const left = within(1 - t / 0.6);
  return left > 0
    ? circle(0, 0, radius * (0.2 + 0.72 * slowing(t * 1.5)), {
        stroke: mix(heat[1]!, heat[2]!, within(t * 2)),
        strokeWidth: radius * 0.11 * left + 0.4,
        opacity: left,
      })
    : '';
}

function flash(t: number, radius: number): string {
  const size = radius * (0.62 + t);
  const fade = 1 - t / 0.24;
  return group(
    { opacity: fade },
    circle(0, 0, size * 0.75, outward({}, '#fff', [0.5, '#fff', 0.9], [1, '#fff', 0])),
    path(glintPath(0, 0, size) + glintPath(0, 0, size * 0.6), '#fff'),
  );
}

/** Balls of fire that swell, cool down from the outside and thin out as smoke. */
function clouds(t: number, radius: number, { heat, clouds }: Blast, random: Chance): string {
  const colourAt = (phase: number) => {
    const place = within(phase) * (heat.length - 1);
    const step = Math.min(heat.length - 2, Math.floor(place));
    return mix(heat[step]!, heat[step + 1]!, place - step);
  };
  const balls = Array.from({ length: clouds }, (_, i) => {
    const angle = i * 2.4 + random.between(-0.3, 0.3);
    const reach = radius * 0.62 * Math.sqrt((i + 0.5) / clouds);
    const late = (i / clouds) * 0.12;
    const age = within((t - late * 0.5) / (1 - late));
    const size =
      radius *
      random.between(0.22, 0.34) *
      (0.45 + 0.75 * slowing(age * 1.8)) *
      within((1 - age) / 0.5) ** 0.45;
    const [x, y] = [
      reach * slowing(age * 1.4) * Math.cos(angle),
      reach * slowing(age * 1.4) * Math.sin(angle),
    ];
    const phase = age * 1.25 + (reach / radius) * 0.25;
    const [hot, warm, edge] = [colourAt(phase - 0.22), colourAt(phase), colourAt(phase + 0.2)];
    // Light falls on a ball from above; cold smoke has neither light nor edge.
    const cold = within((age - 0.5) / 0.25);
    const light = { x: 0.42 + 0.08 * cold, y: 0.38 + 0.12 * cold, radius: 0.62 - 0.12 * cold };
    return {
      reach,
      drawing:
        size < 0.6
          ? ''
          : circle(x, y, size * (1 + 0.3 * cold), outward(light, hot, [0.55, warm], [1, edge, 1 - cold])),
    };
  });
  return group(
    { opacity: within((1 - t) / 0.45) },
    ...balls.toSorted((one, other) => other.reach - one.reach).map(({ drawing }) => drawing),
  );
}

function splinters(t: number, radius: number, look: Blast, random: Chance): string {
  const pieces = Array.from({ length: look.splinters }, (_, i) => {
    const angle = (i / look.splinters) * 2 * Math.PI + random.between(-0.2, 0.2);
    const flown = radius * random.between(0.66, 0.9) * slowing(t * 1.1 + 0.08);
    const size = radius * look.splinterSize * random.between(0.7, 1.35) * within((1 - t) / 0.5);
    const corners = [0, 1, 2, 3, 4].map((corner): Point => {
      const reach = size * random.between(0.6, 1);
      return [reach * Math.cos(corner * 1.26), reach * Math.sin(corner * 1.26)];
    });
    if (size < 0.5) return '';
    const colour = look.splinterColours[i % look.splinterColours.length]!;
    const piece = layers(
      path(polygon(corners), { fill: colour, stroke: colours.ink, strokeWidth: Math.max(0.8, size * 0.22) }),
      path(polygon([corners[2]!, corners[3]!, corners[4]!]), { fill: tone(colour, 0.16), fillOpacity: 0.9 }),
    );
    return at(flown * Math.cos(angle), flown * Math.sin(angle), piece, { turn: i * 50 + t * 260 });
  });
  return layers(pieces);
}

function sparks(t: number, radius: number, look: Blast, random: Chance): string {
  const left = within((0.85 - t) / 0.5);
  const lines = Array.from({ length: look.sparks }, () => {
    const angle = random.between(0, 2 * Math.PI);
    const reach = radius * random.between(0.62, 0.96);
    const [from, to] = [reach * slowing(t * 1.3 - 0.12), reach * slowing(t * 1.3 + 0.1)];
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return d`M${from * cos} ${from * sin}L${to * cos} ${to * sin}`;
  });
  const line = lines.join('');
  return left > 0
    ? group(
        { opacity: left },
        path(line, { stroke: look.sparkColour, strokeWidth: radius * 0.045 * left + 0.5 }),
        path(line, { stroke: '#fff', strokeWidth: radius * 0.018 }),
      )
    : '';
}

/** A puff of smoke, lit from above. It has no colour of its own, since the app tints it. */
export function smoke(width: number, height: number): string {
  const random = chance(4);
  const radius = width / 2;
  const balls = Array.from({ length: 7 }, (_, i) => {
    const angle = i * 2.4;
    const reach = radius * (i === 6 ? 0 : random.between(0.34, 0.46));
    const size = radius * random.between(0.4, 0.54);
    const [x, y] = [width / 2 + reach * Math.cos(angle), height / 2 + reach * Math.sin(angle)];
    return circle(
      x,
      y,
      size,
      outward({ x: 0.42, y: 0.36, radius: 0.62 }, '#fff', [0.55, '#f0e8f2', 0.95], [1, '#c4b4d0', 0]),
    );
  });
  return layers(balls);
}

/** The shield, a bubble of energy whose cells light up in turn. It is a loop: `t` runs from 0 to 1. */
export function shield(width: number, height: number, t: number): string {
  const [x, y, rx, ry] = [width / 2, height / 2, width / 2 - 3, height / 2 - 3];
  const bubble = ellipse(x, y, rx, ry, '#000');
  const cell = 8.5;
  const cells: string[] = [];
  for (let row = -1; row * cell * 1.5 < height + cell; row++) {
    for (let column = -1; column * cell * 1.732 < width + cell; column++) {
      const [cx, cy] = [(column + (row % 2 ? 0.5 : 0)) * cell * 1.732, row * cell * 1.5];
      const edge = Math.hypot((cx - x) / rx, (cy - y) / ry);
      const wave = 0.5 + 0.5 * Math.sin(2 * Math.PI * (t + (cx * 0.7 + cy) / 90));
      const corners = [0, 1, 2, 3, 4, 5].map(
        (i): Point => [
          cx + cell * 0.9 * Math.sin((i * Math.PI) / 3),
          cy + cell * 0.9 * Math.cos((i * Math.PI) / 3),
        ],
      );
      const strength = within(edge) ** 2.2 * (0.18 + 0.5 * wave ** 2);
      if (strength > 0.02) cells.push(path(polygon(corners), { fill: '#9ff4ff', fillOpacity: strength }));
    }
  }
  const pulse = 0.85 + 0.15 * Math.sin(2 * Math.PI * t);
  return layers(
    ellipse(
      x,
      y,
      rx + 3,
      ry + 3,
      outward(
        {},
        [0.5, '#35c8ff', 0.04],
        [0.86, '#35c8ff', 0.4 * pulse],
        [0.94, '#35c8ff', 0.5 * pulse],
        [1, '#2f7dff', 0],
      ),
    ),
    clipped(bubble, layers(cells)),
    ellipse(x, y, rx, ry, { stroke: '#d8fcff', strokeWidth: 1.8, strokeOpacity: pulse }),
    path(
      d`M${x - rx * 0.72} ${y - ry * 0.42}Q${x - rx * 0.52} ${y - ry * 0.8} ${x - rx * 0.1} ${y - ry * 0.87}`,
      {
        stroke: '#fff',
        strokeWidth: 3,
        strokeOpacity: 0.85,
      },
    ),
  );
}
