// Machines of the kitchen.
import { circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const ink = '#3a3f50';

const machines = {
  microwave: () =>
    layers(
      [-66, 52].map((x) => rect([x, 44, 16, 10], 3, ink)),
      rect([-88, -48, 176, 96], 11, downward('#f6f9fd', '#c3ccdb')),
      rect([-76, -36, 112, 72], 8, '#2c3144'),
      rect([-66, -27, 92, 54], 6, downward('#ffd98a', '#e8973a')),
      ellipse(-20, 20, 36, 5, '#fff3d0'),
      path('M-44 16C-42 -4 2 -4 4 16Z', '#b8602a'),
      rect([46, -34, 32, 14], 3, '#35d6a0'),
      [-10, 2, 14].flatMap((y) => [52, 62, 72].map((x) => circle(x, y, 3.4, ink))),
      rect([46, 24, 32, 11], 4, '#ff7a5c'),
    ),
  toaster: () =>
    layers(
      path('M-40 -24C-44 -60 -14 -66 -8 -58C-2 -66 28 -60 24 -24Z', '#e8a85a'),
      path('M-33 -24C-36 -54 -12 -56 -8 -50C-4 -56 20 -54 17 -24Z', '#ffdc9c'),
      path('M-74 48V-6Q-74 -32 -48 -32H40Q66 -32 66 -6V48Z', downward('#ff8f7a', '#d8443c')),
      rect([-52, -30, 84, 8], 4, '#7a1f2a'),
      rect([66, -8, 18, 11], 4, ink),
      path('M70 -14V26', { stroke: ink, strokeWidth: 3 }),
      circle(40, 22, 9, '#fff0c4'),
      rect([-80, 46, 152, 11], 5, ink),
    ),
  fridge: () =>
    layers(
      [-36, 24].map((x) => rect([x, 70, 12, 8], 2, ink)),
      rect([-44, -76, 88, 148], 12, downward('#a8ecdc', '#4fbfa8')),
      path('M-44 -28H44', { stroke: '#2c8a78', strokeWidth: 4 }),
      rect([24, -58, 8, 22], 4, '#f6f9fd'),
      rect([24, -16, 8, 38], 4, '#f6f9fd'),
      circle(-16, 6, 6, '#ff7a5c'),
      rect([-28, 18, 18, 14], 2, '#fff3b0'),
    ),
  mixer: () =>
    layers(
      path('M34 -14H62V56H34Z', '#5aa6e0'),
      path(
        'M-64 -52Q-64 -64 -50 -64H40Q66 -64 66 -38Q66 -12 40 -12H-30Q-64 -14 -64 -52Z',
        downward('#8fd0ff', '#4a94d0'),
      ),
      path('M-34 -14V14M-44 0C-52 22 -38 30 -34 30S-16 22 -24 0', { stroke: '#c9d2e0', strokeWidth: 4.5 }),
      path('M-72 8H6C4 40 -12 52 -33 52S-70 40 -72 8Z', downward('#f6f9fd', '#b9c4d6')),
      rect([-68, 52, 134, 12], 6, '#3f7fb8'),
      circle(38, -38, 8, '#fff0c4'),
    ),
};

export const machine = (name: keyof typeof machines) => glossy(machines[name]());
