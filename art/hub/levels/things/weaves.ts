// Cloth as it comes off the loom: its pattern is nothing but the colours of the threads and their order.
import type { Draw } from '../../../kit/sheet.ts';
import { define, downward, layers, path, rect } from '../../../kit/svg.ts';

interface Weave {
  /** Colours of neighbouring threads, the same along and across. */
  threads: string[];
  across?: string[];
  /** Which thread lies on top where thread `x` meets thread `y`: the upright one? */
  upright: (x: number, y: number) => boolean;
  /** Width of a thread, and after how many of them the pattern begins anew. */
  thread: number;
  repeat: number;
}

const run = (colour: string, count: number) => Array.from({ length: count }, () => colour);
/** Two over, two under, one further in every row: slanting ribs. */
const twill = (x: number, y: number) => (x + y) % 4 < 2;

const weaves = {
  houndstooth: {
    threads: [...run('#2c2f3a', 4), ...run('#fbf6ea', 4)],
    upright: twill,
    thread: 6,
    repeat: 8,
  },
  tartan: {
    threads: [
      ...run('#c9302f', 10),
      ...run('#1f5a3a', 6),
      ...run('#f7d23f', 2),
      ...run('#1f5a3a', 6),
      ...run('#c9302f', 10),
      ...run('#1f2f5a', 4),
      ...run('#fbf6ea', 2),
      ...run('#1f2f5a', 4),
    ],
    upright: twill,
    thread: 4,
    repeat: 44,
  },
  herringbone: {
    threads: ['#5a6478'],
    across: ['#e8ecf3'],
    upright: (x, y) => ((x % 16 < 8 ? x : 15 - (x % 16)) + y) % 4 < 2,
    thread: 6,
    repeat: 16,
  },
  gingham: {
    threads: [...run('#2f7fd6', 6), ...run('#fbfdff', 6)],
    upright: (x, y) => (x + y) % 2 === 0,
    thread: 4,
    repeat: 12,
  },
} satisfies Record<string, Weave>;

export const woven: Draw<[name: keyof typeof weaves]> = (width, height, name) => {
  const { threads, across = threads, upright, thread, repeat }: Weave = weaves[name];
  const marks = new Map<string, string[]>();
  for (let y = 0; y < repeat; y++)
    for (let x = 0; x < repeat; x++) {
      const colour = upright(x, y) ? threads[x % threads.length]! : across[y % across.length]!;
      marks.set(colour, [
        ...(marks.get(colour) ?? []),
        `M${x * thread} ${y * thread}h${thread}v${thread}h-${thread}z`,
      ]);
    }
  const side = repeat * thread;
  const cloth = define(
    'pattern',
    `width="${side}" height="${side}" patternUnits="userSpaceOnUse"`,
    layers(
      [...marks].map(([colour, cells]) =>
        path(cells.join(''), { fill: colour, stroke: colour, strokeWidth: 0.3 }),
      ),
    ),
  );
  return layers(
    rect([0, 0, width, height], 0, cloth),
    path(`M0 0H${width}V${height}H0Z`, downward([0, '#fff', 0.14], [0.5, '#fff', 0], [1, '#3b2148', 0.22])),
  );
};
