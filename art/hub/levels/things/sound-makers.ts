// Small instruments that are plucked, blown or not even touched.
import { circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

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
  kalimba: () =>
    layers(
      path('M-62 -62Q0 -76 62 -62Q72 4 58 70Q0 80 -58 70Q-72 4 -62 -62Z', downward('#e8a860', '#b8703a')),
      circle(0, 36, 17, '#5a2c16'),
      [34, 44, 54, 64, 74, 66, 56, 46, 36].map((length, i) =>
        path(`M${i * 12 - 48} -52V${length - 52}`, { stroke: '#e6ebf3', strokeWidth: 7 }),
      ),
      path('M-58 -36H58', { stroke: '#6f7a8f', strokeWidth: 7 }),
    ),
  ocarina: () =>
    layers(
      path('M-14 -26L-26 -66Q-10 -76 8 -68L14 -28Z', downward('#4f9fd8', '#2f78b8')),
      path(
        'M-104 6C-92 -34 -30 -46 26 -38C74 -32 104 -12 104 12C104 42 60 54 14 52C-40 50 -84 34 -104 6Z',
        downward('#6fc0f0', '#2f78b8'),
      ),
      [
        [-66, 6, 6],
        [-40, -8, 7],
        [-36, 22, 7],
        [30, -14, 7],
        [56, -6, 7],
        [34, 20, 8],
        [64, 22, 6],
      ].map(([x, y, radius]) => circle(x!, y!, radius!, '#1f3f66')),
      path('M-84 -4C-70 -20 -50 -28 -30 -31', { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.7 }),
    ),
  jawHarp: () =>
    layers(
      path('M96 -15H0C-22 -62 -92 -52 -92 0C-92 52 -22 62 0 15H96', { stroke: '#8b95a8', strokeWidth: 15 }),
      path('M-84 0H106Q112 0 112 -10V-40', { stroke: '#e8b84a', strokeWidth: 6 }),
    ),
};

export const soundMaker = (name: keyof typeof instruments) => glossy(instruments[name]());
