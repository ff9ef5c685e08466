// What food is sold or sent in.
import { at, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const bars = [2, 1, 3, 1, 2, 4, 1, 2, 1, 3, 2, 1];

/** Some 46 by 30. */
const barCode = (x: number, y: number): string => {
  let pen = 4;
  return at(
    x,
    y,
    layers(
      rect([0, 0, 48, 32], 2, '#fff'),
      bars.map((width) => {
        const bar = rect([pen, 4, width, 24], 0, '#1c1e28');
        pen += width + 1.5;
        return bar;
      }),
    ),
  );
};

const packs = {
  gum: () =>
    at(
      0,
      0,
      layers(
        [-16, 0, 16].map((y) => rect([40, y - 9, 56, 15], 2, downward('#f4f7fb', '#b9c4d6'))),
        path(
          'M-92 -34H56L62 -28L56 -20L62 -10L56 0L62 10L56 20L62 28L56 34H-92Z',
          downward('#ffe14f', '#f0a82a'),
        ),
        path('M-92 -20H56M-92 20H56', { stroke: '#e0453a', strokeWidth: 6 }),
        barCode(-22, -16),
        circle(-58, 0, 13, '#5fce2b'),
        path('M-64 4Q-58 -12 -50 -6Q-52 6 -64 4Z', '#fff'),
      ),
      { turn: -10 },
    ),
  milk: () =>
    layers(
      path('M-38 -30L-22 -58H24L40 -30Z', '#dff0fb'),
      rect([-24, -72, 50, 16], 2, '#2f7fd6'),
      rect([-38, -32, 78, 104], 3, downward('#ffffff', '#d3e4f2')),
      path('M-38 4C-20 -10 -4 16 14 2S34 0 40 4V72H-38Z', '#2f9ae8'),
      circle(0, -14, 9, '#ffc61f'),
      barCode(-23, 30),
    ),
  cereal: () =>
    layers(
      rect([-50, -74, 100, 146], 5, downward('#ff7a4f', '#d8402f')),
      rect([-50, -74, 100, 14], 3, '#b8302a'),
      ellipse(0, -4, 38, 15, '#fff'),
      [
        [-20, -14],
        [-6, -20],
        [10, -16],
        [22, -10],
        [-10, -8],
        [4, -8],
      ].map(([x = 0, y = 0]) => circle(x, y, 7, { stroke: '#f0a82a', strokeWidth: 5 })),
      path('M-38 -4C-34 26 34 26 38 -4Z', '#5cc0f7'),
      barCode(-24, 34),
    ),
  lemonade: () =>
    layers(
      path('M-36 -62L-42 -50V54L-34 66H34L42 54V-50L36 -62Z', downward('#8ee05a', '#3f9e3a')),
      ellipse(0, -62, 36, 8, '#dfe6f0'),
      ellipse(4, -62, 12, 4, '#98a3b8'),
      circle(0, -18, 22, '#ffe14f'),
      [0, 60, 120].map((turn) =>
        at(0, -18, path('M0 -18V18', { stroke: '#fff8c9', strokeWidth: 3 }), { turn }),
      ),
      barCode(-24, 20),
    ),

  tubes: () =>
    [-1, 0, 1]
      .map((i) =>
        at(
          i * 52,
          6,
          layers(
            rect([-9, -66, 18, 18], 3, ['#e0453a', '#e0453a', '#8a4a26'][i + 1]!),
            path('M-20 -40Q0 -54 20 -40L24 56H-24Z', downward('#f4f7fb', '#a9b4c8')),
            rect([-25, 54, 50, 10], 2, '#8b96ab'),
            rect([-19, -12, 38, 34], 3, ['#ffb0a0', '#ffb0a0', '#c98a5a'][i + 1]!),
          ),
          { turn: i * 7 },
        ),
      )
      .join(''),
  tins: () =>
    [
      [-46, 8],
      [46, 8],
      [0, 22],
    ].map(([x = 0, y = 0]) =>
      at(
        x,
        y,
        layers(
          path('M-36 -26V26Q0 44 36 26V-26Z', downward('#dfe6f0', '#98a3b8')),
          path('M-36 -14Q0 4 36 -14V14Q0 32 -36 14Z', '#3f9ed6'),
          ellipse(0, -26, 36, 12, '#eef2f8'),
          ellipse(0, -26, 28, 8, { stroke: '#98a3b8', strokeWidth: 2.5 }),
        ),
      ),
    ),
  boxes: () =>
    layers(
      path('M-24 -40C-24 -66 24 -66 24 -40', { stroke: '#2c7a9a', strokeWidth: 8 }),
      rect([-78, -40, 156, 100], 16, downward('#5fd0e0', '#2c94b0')),
      path('M-78 2H78', { stroke: '#1f6f8a', strokeWidth: 5 }),
      rect([-50, -8, 20, 22], 4, '#ffd23f'),
      rect([30, -8, 20, 22], 4, '#ffd23f'),
    ),
  flasks: () =>
    [-38, 38].map((x, i) =>
      at(
        x,
        2,
        layers(
          path('M-17 -46V-64Q-17 -72 0 -72T17 -64V-46Z', '#e8edf5'),
          rect([-26, -46, 52, 114], 12, i ? downward('#ff7a5c', '#c93a3a') : downward('#6cc24a', '#3a8a36')),
          rect([-26, -30, 52, 8], 0, '#e8edf5'),
          path('M-14 -12V48', { stroke: '#fff', strokeWidth: 6, strokeOpacity: 0.6 }),
        ),
      ),
    ),
} satisfies Record<string, () => string | string[]>;

export const pack = (name: keyof typeof packs): string => glossy(layers(packs[name]()));
