// Rooms as backgrounds for a subject, which has its foot at 93 % of the height.
import { colours, lit } from '../colour.ts';
import { flatThing } from '../package-art.ts';
import { chance } from '../random.ts';
import {
  at,
  type Box,
  circle,
  d,
  define,
  downward,
  ellipse,
  layers,
  mirrored,
  type Point,
  path,
  rect,
} from '../svg.ts';
import { glow } from './sky.ts';

interface Look {
  wall: string;
  covering: 'stripes' | 'tiles' | 'plain';
  /** Colour of the floor, or of the worktop if the subject stands on one. */
  ground: string;
  underfoot: 'boards' | 'tiles' | 'worktop';
  furniture: (width: number, height: number, seed: number) => string;
}

const looks = {
  parlour: {
    wall: '#ffd9a8',
    covering: 'stripes',
    ground: '#c98a58',
    underfoot: 'boards',
    furniture: (w, h) =>
      layers(
        casement([w * 0.08, h * 0.12, w * 0.2, h * 0.38], '#8fd8ff', '#ff8f7a'),
        hung('framed-picture', w * 0.84, h * 0.28, h * 0.26),
        hung('potted-plant', w * 0.94, h * 0.6, h * 0.34),
      ),
  },
  bedroom: {
    wall: '#6a78c8',
    covering: 'stripes',
    ground: '#7a5f9a',
    underfoot: 'boards',
    furniture: (w, h) =>
      layers(
        casement([w * 0.74, h * 0.1, w * 0.18, h * 0.36], '#1d2a6b', '#b48ae8'),
        circle(w * 0.84, h * 0.2, h * 0.045, '#fff3c4'),
        glow(w * 0.14, h * 0.34, w * 0.24, h * 0.34, '#ffd88a', 0.55),
      ),
  },
  kitchen: {
    wall: '#bfeadf',
    covering: 'tiles',
    ground: '#d9a066',
    underfoot: 'worktop',
    furniture: (w, h) =>
      layers(
        casement([w * 0.68, h * 0.08, w * 0.24, h * 0.4], '#9fe0ff', '#ffffff'),
        shelf(w * 0.04, h * 0.3, w * 0.34, ['jar', 'honey-pot', 'teapot', 'salt']),
      ),
  },
  workshop: {
    wall: '#f0c890',
    covering: 'plain',
    ground: '#b97a46',
    underfoot: 'worktop',
    furniture: (w, h) =>
      layers(
        ['hammer', 'wrench', 'carpentry-saw', 'screwdriver', 'axe', 'clamp'].map((tool, i) =>
          hung(tool, w * (0.08 + i * 0.17), h * (i % 2 ? 0.26 : 0.2), h * 0.24),
        ),
      ),
  },
  laboratory: {
    wall: '#cfe4ff',
    covering: 'tiles',
    ground: '#8fb4d9',
    underfoot: 'worktop',
    furniture: (w, h) =>
      layers(
        shelf(w * 0.03, h * 0.34, w * 0.36, ['test-tube', 'alembic', 'jar', 'petri-dish']),
        shelf(w * 0.66, h * 0.34, w * 0.32, ['microscope', 'books', 'test-tube']),
      ),
  },
  classroom: {
    wall: '#fff0c4',
    covering: 'plain',
    ground: '#d99a5a',
    underfoot: 'worktop',
    furniture: (w, h) =>
      layers(
        hung('world-map', w * 0.14, h * 0.26, h * 0.34),
        shelf(w * 0.7, h * 0.4, w * 0.28, ['books', 'globe-showing-europe-africa', 'abacus']),
      ),
  },
  shop: {
    wall: '#ffe3ea',
    covering: 'plain',
    ground: '#e8d9f2',
    underfoot: 'tiles',
    furniture: (w, h, seed) =>
      layers(
        [0.24, 0.46, 0.66].flatMap((y, row) =>
          [0, 0.72].map((x, side) => stock(w * x, h * y, w * 0.28, h * 0.15, seed + row * 2 + side)),
        ),
      ),
  },
  hall: {
    wall: '#9fd8e8',
    covering: 'plain',
    ground: '#f0b878',
    underfoot: 'boards',
    furniture: (w, h) =>
      layers(
        [0.02, 0.22, 0.64, 0.84].map((x) => casement([w * x, h * 0.06, w * 0.13, h * 0.3], '#d9f5ff', '')),
      ),
  },
} satisfies Record<string, Look>;

export type Room = keyof typeof looks;

/** A room that fills a picture. Even seeds mirror it. */
export function room(width: number, height: number, name: Room, seed = 1): string {
  const { wall, covering, ground, underfoot, furniture }: Look = looks[name];
  const floor = height * (underfoot === 'worktop' ? 0.72 : 0.7);
  const dressed = layers(
    rect([0, 0, width, height], 0, downward(lit(wall, 0.04), lit(wall, -0.05))),
    covering !== 'plain' && rect([0, 0, width, floor], 0, papered(covering, height * 0.13)),
    furniture(width, height, seed),
  );
  return layers(
    seed % 2 ? dressed : mirrored(width, dressed),
    underfoot === 'worktop'
      ? worktop(width, floor, height, ground)
      : flooring(width, floor, height, ground, underfoot),
  );
}

function papered(covering: 'stripes' | 'tiles', size: number): string {
  const pale = { fill: '#fff', fillOpacity: 0.2 };
  const cell = `width="${size}" height="${size}" patternUnits="userSpaceOnUse"`;
  if (covering === 'stripes') return define('pattern', cell, rect([0, 0, size / 2, size], 0, pale));
  return define('pattern', cell, rect([size * 0.05, size * 0.05, size * 0.9, size * 0.9], size * 0.1, pale));
}

function flooring(
  width: number,
  top: number,
  foot: number,
  colour: string,
  kind: 'boards' | 'tiles',
): string {
  const vanishing: Point = [width / 2, top - (foot - top) * 1.6];
  const joints = Array.from({ length: 15 }, (_, i) => {
    const x = width * (-0.9 + i * 0.2);
    const share = (top - vanishing[1]) / (foot - vanishing[1]);
    return d`M${vanishing[0] + (x - vanishing[0]) * share} ${top}L${x} ${foot}`;
  });
  const rows = [0.14, 0.34, 0.62].map((down) => d`M0 ${top + (foot - top) * down}H${width}`);
  const skirting = (foot - top) * 0.12;
  return layers(
    rect([0, top, width, foot - top], 0, downward(lit(colour, -0.04), lit(colour, 0.04))),
    path(joints.join('') + (kind === 'tiles' ? rows.join('') : ''), {
      stroke: lit(colour, -0.12),
      strokeOpacity: 0.5,
      strokeWidth: 1.6,
    }),
    rect([0, top - skirting, width, skirting], 0, lit(colour, 0.12)),
  );
}

function worktop(width: number, top: number, foot: number, colour: string): string {
  return layers(
    rect([0, top, width, foot - top], 0, downward(lit(colour, 0.06), lit(colour, -0.05))),
    rect([0, top, width, (foot - top) * 0.05], 0, { fill: '#fff', fillOpacity: 0.45 }),
    [0.3, 0.55, 0.8].map((down) =>
      rect([0, top + (foot - top) * down, width, 1.4], 0, { fill: lit(colour, -0.14), fillOpacity: 0.3 }),
    ),
  );
}

// ---- furniture

/** A package's drawing with its middle at (x, y). */
const hung = (name: string, x: number, y: number, size: number) =>
  at(x - size / 2, y - size / 2, flatThing(name, size));

/** A window. `view` is the colour seen through it. Without a `curtain` colour it has no curtains. */
function casement([x, y, width, height]: Box, view: string, curtain: string): string {
  const frame = width * 0.08;
  const cloth = (side: 1 | -1) => {
    const [edge, middle] =
      side === 1 ? [x - frame * 2, x + width * 0.3] : [x + width + frame * 2, x + width * 0.7];
    return path(
      d`M${edge} ${y - frame * 2}H${middle}Q${middle - side * width * 0.04} ${y + height * 0.6} ${edge + side * width * 0.1} ${y + height * 1.06}H${edge}Z`,
      downward(lit(curtain, 0.05), lit(curtain, -0.07)),
    );
  };
  return layers(
    rect([x - frame, y - frame, width + 2 * frame, height + 2 * frame], frame, '#fffaf0'),
    rect([x, y, width, height], frame / 2, downward(lit(view, -0.02), lit(view, 0.1))),
    path(d`M${x + width / 2} ${y}v${height}M${x} ${y + height * 0.45}h${width}`, {
      stroke: '#fffaf0',
      strokeWidth: frame * 0.8,
    }),
    curtain && [cloth(1), cloth(-1)],
  );
}

function shelf(x: number, y: number, width: number, things: readonly string[]): string {
  const size = Math.min(width / things.length, width * 0.3);
  return layers(
    rect([x, y, width, size * 0.14], 2, lit(colours.wood, 0.05)),
    ellipse(x + width / 2, y + size * 0.24, width * 0.48, size * 0.08, {
      fill: colours.plum,
      fillOpacity: 0.12,
    }),
    things.map((name, i) =>
      at(x + (width * (i + 0.5)) / things.length - size / 2, y - size * 0.96, flatThing(name, size)),
    ),
  );
}

/** A shelf full of boxes and bottles. */
function stock(x: number, y: number, width: number, height: number, seed: number): string {
  const random = chance(seed);
  const hues = [colours.teal, colours.orange, colours.pink, colours.blue, colours.yellow, colours.purple];
  const goods = Array.from({ length: 9 }, (_, i) => {
    const tall = height * random.between(0.5, 0.92);
    const wide = (width / 9) * 0.82;
    return rect(
      [x + (width * i) / 9, y - tall, wide, tall],
      random.pick([2, wide / 2.4]),
      lit(random.pick(hues), 0.08),
    );
  });
  return layers(goods, rect([x - 4, y, width + 8, height * 0.1], 2, '#fff'));
}
