// A table and a road as a bird sees them.
import { colours } from '../../../kit/colour.ts';
import { at, circle, downward, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const fork = () =>
  layers(
    path('M-3 -8H3L4 52Q0 58 -4 52Z', downward('#e8edf5', '#98a3b8')),
    path('M-9 -46V-22Q-9 -8 0 -8T9 -22V-46H5V-24H2V-46H-2V-24H-5V-46Z', '#c9d2e0'),
  );
const knife = () =>
  layers(
    path('M-4 4H5L5 52Q0 58 -4 52Z', downward('#c9d2e0', '#8b96ab')),
    path('M-4 6V-40C-4 -50 8 -46 8 -30V6Z', '#e8edf5'),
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
} satisfies Record<string, [fork: Laid, knife: Laid]>;

export function dinner(manner: keyof typeof manners): string {
  const lay = (drawing: string, { x, y, turn = 0 }: Laid) =>
    glossy(at(x, y, drawing, { turn, scale: 1.08 }), { outline: 2 });
  const [forkLies, knifeLies]: [Laid, Laid] = manners[manner];
  return layers(glossy(plate()), lay(fork(), forkLies), lay(knife(), knifeLies));
}

const sights = {
  cyclist: () =>
    layers(
      rect([-6, -80, 12, 44], 6, '#353a48'),
      rect([-6, 36, 12, 44], 6, '#353a48'),
      [-1, 1].map((side) =>
        layers(
          path(`M${side * 18} 20L${side * 22} 48`, { stroke: '#3566a8', strokeWidth: 16 }),
          ellipse(side * 24, 54, 9, 14, '#8a4a26'),
          path(`M${side * 20} -10L${side * 42} -48`, { stroke: '#e8a878', strokeWidth: 12 }),
        ),
      ),
      path('M-54 -46Q0 -62 54 -46', { stroke: '#c9d2e0', strokeWidth: 7 }),
      path('M-58 -44L-44 -49M58 -44L44 -49', { stroke: '#353a48', strokeWidth: 10 }),
      at(0, 4, sombrero(), { scale: 0.92 }),
    ),
  pan: () =>
    layers(
      rect([44, -9, 66, 18], 8, '#2c2f3a'),
      circle(-10, 0, 60, '#4b5163'),
      circle(-10, 0, 51, '#2c2f3a'),
      path(
        'M-46 -8C-48 -34 -20 -40 -6 -34C12 -42 34 -26 28 -6C38 14 18 34 0 30C-20 40 -44 26 -40 10C-44 4 -46 0 -46 -8Z',
        '#fffdf6',
      ),
      circle(-10, -2, 16, '#ffb01f'),
    ),
  tea: () =>
    layers(
      circle(0, 0, 68, downward('#ffffff', '#dbe4ef')),
      circle(0, 0, 54, { stroke: '#f48fb1', strokeWidth: 4 }),
      path('M32 -20C62 -34 62 0 36 2', { stroke: '#eef2f8', strokeWidth: 10 }),
      circle(0, 0, 40, '#fff'),
      circle(0, 0, 34, outward({}, '#c4702c', '#94481a')),
      circle(6, 6, 15, { fill: '#ffe27a', stroke: '#fff3b8', strokeWidth: 3 }),
    ),
  umbrella: () =>
    layers(
      Array.from({ length: 8 }, (_, i) =>
        at(0, 0, path('M0 0L-28 -67Q0 -56 28 -67Z', i % 2 ? colours.red : '#ffd23f'), { turn: i * 45 }),
      ),
      circle(0, 0, 5, '#3b2148'),
    ),
};

const sombrero = () =>
  layers(
    circle(0, 0, 46, downward('#ffdf8a', '#e8a83a')),
    circle(0, 0, 41, { stroke: '#e0453a', strokeWidth: 4, strokeDasharray: '7 8' }),
    circle(0, 0, 24, { stroke: '#b8741a', strokeWidth: 3 }),
    circle(0, 0, 20, outward({}, '#fff0b0', '#f0b84a')),
  );

export const fromAbove = (sight: keyof typeof sights) => glossy(sights[sight]());
