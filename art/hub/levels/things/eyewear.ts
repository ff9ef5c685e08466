// What people have looked through.
import { circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

const glass = { fill: '#d9f1ff', fillOpacity: 1 };
const golden = { stroke: '#d9962a', strokeWidth: 7 };
const shine = (x: number, y: number) =>
  path(`M${x - 20} ${y + 4}L${x + 2} ${y - 20}M${x - 8} ${y + 10}L${x + 12} ${y - 12}`, {
    stroke: '#fff',
    strokeWidth: 5,
  });

const glasses = {
  slits: () =>
    layers(
      path('M-82 -6C-112 -20 -112 -34 -100 -42M82 -6C112 -20 112 -34 100 -42', {
        stroke: '#8a5a34',
        strokeWidth: 6,
      }),
      path(
        'M-90 -14C-64 -36 -30 -34 0 -26C30 -34 64 -36 90 -14C92 8 76 30 48 32C28 32 18 18 0 10C-18 18 -28 32 -48 32C-76 30 -92 8 -90 -14Z',
        downward('#fff6e0', '#dcc39a'),
      ),
      path('M-74 -2H-20M20 -2H74', { stroke: '#3b2a20', strokeWidth: 6 }),
      path('M-70 14l6 4M-56 18l6 4M70 14l-6 4M56 18l-6 4', { stroke: '#b8935c', strokeWidth: 3 }),
    ),
  pinceNez: () =>
    layers(
      path('M78 4C100 20 96 50 108 66', { stroke: '#d9962a', strokeWidth: 3, strokeDasharray: '1 6' }),
      path('M-14 -8C-8 -26 8 -26 14 -8', golden),
      [-46, 46].map((x) => layers(circle(x, 0, 33, { ...glass, ...golden }), shine(x, 0))),
    ),
  lorgnette: () =>
    layers(
      path('M66 14L104 70', { stroke: '#8a2f4f', strokeWidth: 12 }),
      circle(104, 70, 8, '#ffd23f'),
      path('M-16 -14Q-6 -24 4 -14', golden),
      [-44, 34].map((x) => layers(circle(x, -8, 32, { ...glass, ...golden }), shine(x, -8))),
    ),
  cinema: () =>
    layers(
      path('M-92 -30L-104 -38M92 -30L104 -38', { stroke: '#fff', strokeWidth: 12 }),
      path(
        'M-96 -36H96V22Q96 30 88 30H26L10 4H-10L-26 30H-88Q-96 30 -96 22Z',
        downward('#ffffff', '#dbe2ec'),
      ),
      rect([-82, -22, 62, 38], 6, '#f0413a'),
      rect([20, -22, 62, 38], 6, '#2f7ff0'),
    ),
};

export const eyewear = (name: keyof typeof glasses) => glossy(glasses[name]());
