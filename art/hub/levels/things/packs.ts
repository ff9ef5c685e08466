// Packs in which food is sold.
import { at, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const bars = [2, 1, 3, 1, 2, 4, 1, 2, 1, 3, 2, 1];

/** A bar code, some 46 by 30. */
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
} satisfies Record<string, () => string | string[]>;

export const pack = (name: keyof typeof packs): string => glossy(layers(packs[name]()));
