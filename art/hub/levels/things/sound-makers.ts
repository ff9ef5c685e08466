// Instruments that are struck, shaken or not even touched.
import { at, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const keys = ['#ff5247', '#ff9326', '#ffc61f', '#5fce2b', '#18c5b5', '#2ea9f7', '#9a63f2'];

const instruments = {
  theremin: () =>
    layers(
      path('M-4 26V74M-34 76L-4 54L26 76', { stroke: '#4b5163', strokeWidth: 7 }),
      path('M64 2V-72', { stroke: '#e8b84a', strokeWidth: 6 }),
      path('M-66 8C-112 -2 -112 22 -66 16', { stroke: '#e8b84a', strokeWidth: 6 }),
      rect([-70, -12, 142, 42], 6, downward('#b8703a', '#7a4020')),
      rect([-58, -4, 60, 26], 4, '#5a2c16'),
      [20, 40].map((x) =>
        layers(circle(x, 10, 8, '#f4e3b8'), path(`M${x} 10v-7`, { stroke: '#5a2c16', strokeWidth: 3 })),
      ),
      [-46, -34, -22, -10].map((x) => path(`M${x} 2V16`, { stroke: '#c98a4e', strokeWidth: 4 })),
    ),
  xylophone: () =>
    layers(
      path('M-92 -30L92 -12M-92 46L92 22', { stroke: '#8a5a34', strokeWidth: 10 }),
      keys.map((colour, i) => {
        const [x, half] = [i * 26 - 90, 54 - i * 5];
        return layers(
          rect([x, 6 - half, 21, half * 2], 5, colour),
          [-1, 1].map((side) => circle(x + 10.5, 6 + side * (half - 12), 2.6, '#fff')),
        );
      }),
      path('M-30 -10L42 -66', { stroke: '#f0cf98', strokeWidth: 6 }),
      circle(-32, -8, 10, '#fff'),
    ),
  triangle: () =>
    layers(
      path('M0 -58V-74', { stroke: '#e0453a', strokeWidth: 4 }),
      path('M50 46H-58L0 -56L54 36', { stroke: '#b9c4d6', strokeWidth: 11 }),
      path('M-50 41L0 -48', { stroke: '#f6f9fd', strokeWidth: 3 }),
      path('M10 20L88 -30', { stroke: '#dfe6f0', strokeWidth: 7 }),
    ),
  tambourine: () =>
    layers(
      circle(0, 0, 70, downward('#e0803a', '#a84a20')),
      Array.from({ length: 7 }, (_, i) =>
        at(
          0,
          0,
          layers(
            rect([-15, -70, 30, 15], 3, '#5a2c16'),
            ellipse(0, -67, 13, 5, '#fff0a0'),
            ellipse(0, -59, 13, 5, '#e8a72c'),
          ),
          { turn: i * (360 / 7) },
        ),
      ),
      circle(0, 0, 51, downward('#fff6e2', '#f0d8b0')),
      path('M-34 -18C-26 -32 -10 -40 6 -40', { stroke: '#fff', strokeWidth: 5 }),
    ),
};

export const soundMaker = (name: keyof typeof instruments) => glossy(instruments[name]());
