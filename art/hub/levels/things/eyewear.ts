// What people have looked through.
import { circle, downward, layers, path } from '../../../kit/svg.ts';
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
      path('M-84 -4C-116 4 -118 34 -98 44S-84 66 -100 72M84 -4C116 4 118 34 98 44S84 66 100 72', {
        stroke: '#8a5a34',
        strokeWidth: 4,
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
  riveted: () =>
    layers(
      [-1, 1].map((side) =>
        layers(
          path(`M${side * 30} -8L0 -54`, { stroke: '#a8703a', strokeWidth: 14 }),
          circle(side * 48, 18, 34, { ...glass, stroke: '#a8703a', strokeWidth: 12 }),
          shine(side * 48, 18),
        ),
      ),
      circle(0, -54, 6, '#ffd98a'),
    ),
};

export const eyewear = (name: keyof typeof glasses) => glossy(glasses[name]());
