// Applies the few SVG filter steps that the house finish uses, faster than the renderer, which takes four
// channels through each step. Here an outline or a shadow is one colour and a single plane, which tells how
// much of that colour each pixel has.

/** A number from 0 to 255 for each pixel. */
export type Plane = Uint8Array;

interface Layer {
  /** The last plane is alpha. */
  planes: Plane[];
  /**
   * The colour of all pixels, each channel from 0 to 1. Without it, there are four planes: red, green and
   * blue, all multiplied by alpha, and then alpha.
   */
  colour?: readonly number[];
}

/** Attributes of a filter step. */
type Told = Record<string, string>;

interface Step {
  kind: string;
  told: Told;
  /** Names of the layers that the step reads, and of the layer that it makes. */
  inputs: string[];
  result: string;
}

export interface Filter {
  steps: Step[];
  /** Where the filter works, in the units of the drawing. */
  region: { x: number; y: number; width: number; height: number };
  /** How far the filter spreads a drawing, in its units. */
  reach: number;
}

/** Reads a filter from its markup. Undefined if it has other steps than `STEPS`. */
export function readFilter(markup: string): Filter | undefined {
  const head = attributesOf(markup.slice(0, markup.indexOf('>')));
  if (head.filterUnits !== 'userSpaceOnUse' || head['color-interpolation-filters'] !== 'sRGB')
    return undefined;
  let last = 'SourceGraphic';
  const steps = [...markup.matchAll(/<(fe(?!Func|MergeNode)\w+)([^>]*?)(?:\/>|>(.*?)<\/\1>)/g)].map(
    ([, kind = '', own = '', inner = ''], i): Step => {
      const told = attributesOf(own + inner);
      const merged = [...inner.matchAll(/MergeNode in="([^"]*)"/g)].map(([, name]) => name!);
      const inputs = merged.length > 0 ? merged : [told.in ?? last, told.in2 ?? last];
      last = told.result ?? `step ${i}`;
      return { kind, told, inputs, result: last };
    },
  );
  if (!steps.every(({ kind }) => kind in STEPS)) return undefined;
  const [x = 0, y = 0, width = 0, height = 0] = [head.x, head.y, head.width, head.height].map(Number);
  return { steps, region: { x, y, width, height }, reach: reachOf(steps) };
}

const attributesOf = (markup: string): Told =>
  Object.fromEntries([...markup.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name!, value!]));

function reachOf(steps: Step[]): number {
  const reach = new Map<string, number>();
  for (const { told, inputs, result } of steps) {
    const blurred = SEEN * Number(told.stdDeviation ?? 0);
    const moved = Math.hypot(Number(told.dx ?? 0), Number(told.dy ?? 0));
    const all = inputs.map((input) => reach.get(input) ?? 0);
    reach.set(result, blurred + moved + (told.operator === 'in' ? Math.min(...all) : Math.max(...all)));
  }
  return reach.get(steps.at(-1)!.result)!;
}

/** How far a blur can be seen, in standard deviations. */
const SEEN = 2.5;

interface Frame {
  width: number;
  height: number;
  /** Pixels to a unit of the drawing, across and down. */
  scale: readonly [across: number, down: number];
}

/**
 * Takes a drawing through all steps. Its planes are red, green, blue and
 * alpha, the colours multiplied by alpha.
 */
export function applyFilter({ steps }: Filter, planes: Plane[], frame: Frame): Plane[] {
  const layers = new Map<string, Layer>([
    ['SourceGraphic', { planes }],
    ['SourceAlpha', { planes: planes.slice(3), colour: [0, 0, 0] }],
  ]);
  for (const { kind, told, inputs, result } of steps)
    layers.set(result, STEPS[kind]!(frame, told, ...inputs.map((name) => layers.get(name)!)));
  return merged([layers.get(steps.at(-1)!.result)!]).planes;
}

const STEPS: Record<string, (frame: Frame, told: Told, ...inputs: Layer[]) => Layer> = {
  feGaussianBlur: ({ width, height, scale: [across, down] }, { stdDeviation }, input) =>
    eachPlane(input, (plane) => {
      const turned = blurredAndTurned(plane, width, Number(stdDeviation) * across);
      return blurredAndTurned(turned, height, Number(stdDeviation) * down);
    }),

  feOffset: ({ width, height, scale: [across, down] }, { dx = 0, dy = 0 }, input) =>
    eachPlane(input, (plane) => {
      const [right, lower] = [Math.trunc(Number(dx) * across), Math.trunc(Number(dy) * down)];
      const [first, last] = [Math.max(0, -right), Math.min(width, width - right)];
      const moved = newPlane(plane.length).fill(0);
      for (let y = Math.max(0, -lower); y < Math.min(height, height - lower); y++)
        moved.set(plane.subarray(y * width + first, y * width + last), (y + lower) * width + first + right);
      return moved;
    }),

  /** Makes alpha steeper; the house finish uses this step for nothing else. */
  feComponentTransfer: (_, { slope, intercept }, { planes, colour }) => {
    const steeper = Uint8ClampedArray.from(
      { length: 256 },
      (_, alpha) => Number(slope) * alpha + 255 * Number(intercept),
    );
    const alpha = planes.at(-1)!;
    const steep = newPlane(alpha.length);
    for (let i = 0; i < steep.length; i++) steep[i] = steeper[alpha[i]!]!;
    return { planes: [steep], colour };
  },

  feFlood: ({ width, height }, told) => ({
    planes: [newPlane(width * height).fill(Math.round(255 * Number(told['flood-opacity'] ?? 1)))],
    colour: readColour(told['flood-color']!),
  }),

  /** Keeps what lies inside the other layer, or outside it. */
  feComposite: (_, { operator }, input, other) => {
    const alpha = other!.planes.at(-1)!;
    const turn = operator === 'out' ? 255 : 0;
    return eachPlane(input, (plane) => {
      const kept = newPlane(plane.length);
      for (let i = 0; i < kept.length; i++) kept[i] = plane[i]! * (alpha[i]! ^ turn) * SHARE + 0.5;
      return kept;
    });
  },

  feMerge: (_frame, _told, ...layers) => merged(layers),
};

const SHARE = 1 / 255;

const eachPlane = ({ planes, colour }: Layer, change: (plane: Plane) => Plane): Layer => ({
  planes: planes.map(change),
  colour,
});

/** Reads the channels of a colour, each from 0 to 1. */
function readColour(hex: string): number[] {
  const digits =
    hex.length === 4 ? [...hex.slice(1)].map((digit) => digit + digit) : hex.slice(1).match(/../g)!;
  return digits.map((digit) => Number.parseInt(digit, 16) * SHARE);
}

/** Joins layers, of which the first one lies lowest. */
function merged(layers: Layer[]): Layer {
  const size = layers[0]!.planes[0]!.length;
  const planes = [0, 1, 2, 3].map(() => newPlane(size).fill(0));
  const [red, green, blue, alpha] = planes as [Plane, Plane, Plane, Plane];
  for (const layer of layers) {
    const cover = layer.planes.at(-1)!;
    const [r = cover, g = cover, b = cover] = layer.colour ? [] : layer.planes;
    const [strongRed = 1, strongGreen = 1, strongBlue = 1] = layer.colour ?? [];
    for (let i = 0; i < size; i++) {
      const over = cover[i]!;
      if (over === 0) continue;
      const under = (255 - over) * SHARE;
      red[i] = red[i]! * under + r[i]! * strongRed + 0.5;
      green[i] = green[i]! * under + g[i]! * strongGreen + 0.5;
      blue[i] = blue[i]! * under + b[i]! * strongBlue + 0.5;
      alpha[i] = alpha[i]! * under + over + 0.5;
    }
  }
  return { planes };
}

// ---- a blur is the mean of each pixel's neighbours, several times over

interface Neighbours {
  radius: number;
  /** How much each neighbour counts, and how much those just beyond the radius do, in parts of 65536. */
  weight: number;
  beyond: number;
}

function roundsFor(deviation: number): Neighbours[] {
  const neighbours = (radius: number, share = 0): Neighbours => {
    const weight = 65536 / (2 * radius + 1 + 2 * share);
    return { radius, weight: Math.round(weight), beyond: Math.round(weight * share) };
  };
  const spread = spreadOf(deviation) / ROUNDS;
  const radius = Math.floor((Math.sqrt(12 * spread + 1) - 1) / 2);
  const missing = 3 * spread - radius * (radius + 1);
  if (deviation < WHOLE_PIXELS_FROM) {
    const share = ((2 * radius + 1) * missing) / (6 * ((radius + 1) ** 2 - spread));
    return Array(ROUNDS).fill(neighbours(radius, share));
  }
  const wider = Math.round((ROUNDS * missing) / (2 * (radius + 1)));
  return Array.from({ length: ROUNDS }, (_, i) => neighbours(i < wider ? radius + 1 : radius));
}

const ROUNDS = 3;
/** From this deviation on, in pixels, blurs count whole neighbours only: `beyond` is 0. */
const WHOLE_PIXELS_FROM = 2;

/**
 * The variance of the renderer's own blurs, which spread a little less or more than they should.
 * With it, a drawing looks the same whether we or the renderer apply its filter.
 */
function spreadOf(deviation: number): number {
  if (deviation < WHOLE_PIXELS_FROM) return (0.94 * deviation) ** 2;
  const radius = Math.floor(Math.sqrt(0.6) * deviation);
  const wider = Math.max(
    0,
    Math.round((3 * deviation ** 2 - 5 * radius * (radius + 1)) / (2 * (radius + 1))),
  );
  return ((5 * radius + 2 * wider) * (radius + 1)) / 3;
}

/**
 * Blurs the rows of a plane and returns them as columns.
 * Done twice, it blurs both ways and puts all pixels back.
 */
function blurredAndTurned(plane: Plane, width: number, deviation: number): Plane {
  const rounds = roundsFor(deviation);
  const margin = Math.max(...rounds.map(({ radius }) => radius)) + 1;
  const height = plane.length / width;
  const turned = newPlane(plane.length);
  let [line, next] = [new Uint8Array(width + 2 * margin), new Uint8Array(width + 2 * margin)];
  const rows = new Uint8Array(ROWS_AT_ONCE * width);
  for (let top = 0; top < height; top += ROWS_AT_ONCE) {
    const count = Math.min(ROWS_AT_ONCE, height - top);
    for (let row = 0; row < count; row++) {
      const start = (top + row) * width;
      line.set(plane.subarray(start, start + width), margin);
      for (const neighbours of rounds) {
        takeMeans(line, next, margin, neighbours);
        [line, next] = [next, line];
      }
      rows.set(line.subarray(margin, margin + width), row * width);
    }
    for (let x = 0; x < width; x++) {
      const column = x * height + top;
      for (let row = 0; row < count; row++) turned[column + row] = rows[row * width + x]!;
    }
  }
  return turned;
}

/**
 * Number of rows that become columns together. Neighbours in a column lie far apart in memory: it is
 * faster to write many at each visit.
 */
const ROWS_AT_ONCE = 32;

function takeMeans(line: Plane, means: Plane, margin: number, { radius, weight, beyond }: Neighbours): void {
  const end = line.length - margin;
  let sum = 32768;
  for (let i = margin - radius; i <= margin + radius; i++) sum += line[i]! * weight;
  if (beyond === 0) {
    for (let i = margin; i < end; i++) {
      means[i] = sum >>> 16;
      sum += (line[i + radius + 1]! - line[i - radius]!) * weight;
    }
    return;
  }
  for (let i = margin; i < end; i++) {
    const next = line[i + radius + 1]!;
    means[i] = (sum + (line[i - radius - 1]! + next) * beyond) >>> 16;
    sum += (next - line[i - radius]!) * weight;
  }
}

// ---- planes are used again for the next drawing, since fresh memory takes longer than the work on it

const shelf: Plane[] = [];
let planesInUse = 0;
/** Bytes that are kept for later drawings. If a rare huge one has used more, all are given back. */
const SHELF = 64_000_000;

/** Returns a plane for the current drawing. Older content may still be in it. */
export function newPlane(size: number): Plane {
  let kept = shelf[planesInUse];
  if (!kept || kept.length < size) kept = new Uint8Array(size);
  shelf[planesInUse++] = kept;
  return kept.subarray(0, size);
}

/** Frees all planes for the next drawing. */
export function putPlanesBack(): void {
  planesInUse = 0;
  if (shelf.reduce((sum, plane) => sum + plane.length, 0) > SHELF) shelf.length = 0;
}
