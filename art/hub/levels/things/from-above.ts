// A place at the table, seen from above.
import { at, circle, downward, layers, outward, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const fork = () =>
  layers(
    path('M-3 -8H3L4 52Q0 58 -4 52Z', downward('#e8edf5', '#98a3b8')),
    path('M-9 -46V-22Q-9 -8 0 -8T9 -22V-46H5V-24H2V-46H-2V-24H-5V-46Z', '#c9d2e0'),
  );
const knife = () =>
  layers(
    path('M-4 4H5L5 52Q0 58 -4 52Z', downward('#c9d2e0', '#8b96ab')),
    path('M4 6V-40C4 -50 -8 -46 -8 -30V6Z', '#e8edf5'),
  );
const plate = () =>
  layers(
    circle(0, 0, 66, outward({}, [0.8, '#ffffff'], [1, '#dfe6f0'])),
    circle(0, 0, 48, { stroke: '#c9d5e4', strokeWidth: 3 }),
    circle(0, 0, 60, { stroke: '#6fa8dc', strokeWidth: 2.5 }),
  );

interface Laid {
  x: number;
  y: number;
  turn?: number;
}

/** How fork and knife lie when the eater puts them down. */
const manners = {
  finished: [
    { x: 0, y: 10, turn: -52 },
    { x: 12, y: -8, turn: -52 },
  ],
  pausing: [
    { x: -18, y: 8, turn: 40 },
    { x: 18, y: 8, turn: -40 },
  ],
  waiting: [
    { x: -90, y: 0 },
    { x: 90, y: 0 },
  ],
  crossed: [
    { x: 0, y: 4, turn: 45 },
    { x: 0, y: 4, turn: -45 },
  ],
  swapped: [
    { x: 90, y: 0 },
    { x: -90, y: 0 },
  ],
  together: [
    { x: 84, y: 0 },
    { x: 104, y: 0 },
  ],
  apart: [
    { x: -86, y: 0 },
    { x: -106, y: 0 },
  ],
} satisfies Record<string, [fork: Laid, knife: Laid]>;

export function dinner(manner: keyof typeof manners): string {
  const lay = (drawing: string, { x, y, turn = 0 }: Laid) =>
    at(x, y, glossy(drawing, { outline: 2, box: [-10, -50, 20, 108] }), { turn, scale: 1.08 });
  const [forkLies, knifeLies]: [Laid, Laid] = manners[manner];
  return layers(
    glossy(plate(), { box: [-66, -66, 132, 132] }),
    lay(fork(), forkLies),
    lay(knife(), knifeLies),
  );
}
