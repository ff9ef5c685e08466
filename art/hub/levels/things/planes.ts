// Flying machines from below: their wings tell what they are made for.
import { at, circle, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

/** The planes, each with its nose up. */
const planes = {
  delta: () =>
    layers(
      path(
        'M0 -84C5 -74 7 -56 8 -36L58 52V62L10 58L0 66L-10 58L-58 62V52L-8 -36C-7 -56 -5 -74 0 -84Z',
        downward('#ffffff', '#b9c4d6'),
      ),
      [-30, 18].map((x) => rect([x, 40, 12, 26], 3, '#6b7890')),
      path('M0 -60V56', { stroke: '#98a3b8', strokeWidth: 3 }),
    ),
  glider: () =>
    layers(
      path(
        'M0 -50C7 -44 8 -24 7 -12L112 -4V3L6 8L3 52L24 58V64H-24V58L-3 52L-6 8L-112 3V-4L-7 -12C-8 -24 -7 -44 0 -50Z',
        downward('#ffffff', '#c6d2e4'),
      ),
      path('M112 -4V3L96 4V-5ZM-112 -4V3L-96 4V-5Z', '#e0453a'),
    ),
  biplane: () =>
    layers(
      path('M0 -54C9 -50 10 -30 9 0L4 52L28 56V68H-28V56L-4 52L-9 0C-10 -30 -9 -50 0 -54Z', '#2f7fd6'),
      rect([-86, -8, 172, 26], 12, '#b8302a'),
      rect([-92, -32, 184, 26], 12, downward('#ff7a5c', '#e0453a')),
      [-62, 62].map((x) =>
        layers(circle(x, -19, 9, '#fff'), path(`M${x} -8V0`, { stroke: '#5a3a2a', strokeWidth: 4 })),
      ),
      ellipse(0, -58, 34, 4, '#8a5a34'),
      circle(0, -58, 6, '#ffd23f'),
    ),
  rotor: () =>
    layers(
      path(
        'M0 -44C22 -40 26 -14 18 8C12 22 6 28 5 40L4 66H-4L-5 40C-6 28 -12 22 -18 8C-26 -14 -22 -40 0 -44Z',
        downward('#ffc61f', '#e8922a'),
      ),
      path('M-14 -22C-10 -36 10 -36 14 -22Z', '#6cc4f5'),
      rect([-16, 60, 32, 6], 3, '#3a4258'),
      [28, 118].map((turn) => at(0, -8, rect([-88, -4, 176, 8], 4, '#3a4258'), { turn })),
      circle(0, -8, 8, '#8b96ab'),
    ),
};

export const plane = (name: keyof typeof planes): string => glossy(planes[name](), { outline: 2.2 });
