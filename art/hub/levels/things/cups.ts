// Cups made from a gourd, a horn, a coconut and bamboo.
import { across, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const leaves = 'M-34 -34C-20 -46 -4 -32 8 -42C20 -46 30 -38 34 -34C20 -26 -20 -26 -34 -34Z';

const cups = {
  gourd: () =>
    layers(
      path(
        'M-34 -34C-40 -14 -60 0 -56 28C-52 54 -28 62 0 62S52 54 56 28C60 0 40 -14 34 -34Z',
        downward('#a5622f', '#5e3016'),
      ),
      path('M-50 8C-30 20 30 20 50 8M-52 20C-30 32 30 32 52 20', { stroke: '#e8b060', strokeWidth: 3 }),
      ellipse(0, -36, 38, 11, '#dfe5ef'),
      ellipse(0, -36, 31, 7.5, '#4a2a1c'),
      path(leaves, '#7fae3a'),
    ),
  horn: () =>
    layers(
      path(
        'M-62 -44C-56 10 -20 56 40 58C56 58 70 50 78 36C60 42 44 40 30 30C4 12 -8 -16 -6 -44Z',
        across('#fff0cf', '#e0b06a', '#6b4128'),
      ),
      path('M-60 -30Q-34 -18 -7 -30L-4 -16Q-32 -4 -57 -16Z', '#f2c14a'),
      ellipse(-34, -44, 28, 9, '#f2c14a'),
      ellipse(-34, -44, 21, 5.5, '#7a1f3a'),
    ),
  coconut: () =>
    layers(
      path('M-62 -22C-62 30 -36 60 0 60S62 30 62 -22Z', downward('#8f5a38', '#4f2d1c')),
      path('M-44 6l8 14M-22 22l6 16M2 16l2 18M24 24l-4 16M44 4l-8 16M-30 2l4 10M30 2l-4 10', {
        stroke: '#b98156',
        strokeWidth: 3,
      }),
      ellipse(0, -22, 62, 19, '#6b4128'),
      ellipse(0, -22, 56, 16, '#fffdf4'),
      ellipse(0, -19, 44, 10.5, '#d6eef0'),
    ),
  bamboo: () =>
    layers(
      path('M-34 -52V52Q0 68 34 52V-52Z', across('#c6e07a', '#94bf4a', '#5c8a30')),
      path('M-36 36Q0 50 36 36', { stroke: '#4f7a2a', strokeWidth: 6 }),
      path('M-35 30Q0 44 35 30', { stroke: '#d9ec9a', strokeWidth: 2.4 }),
      path('M-16 -30V22M12 -26V26', { stroke: '#7aa63c', strokeWidth: 2 }),
      ellipse(0, -52, 34, 10, '#eef4c0'),
      ellipse(0, -51, 26, 6.5, '#a8521f'),
    ),
};

export const cup = (name: keyof typeof cups) => glossy(cups[name]());
