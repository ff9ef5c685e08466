// Things that a knight wears and carries, on a canvas of 100 by 100.
import { across, at, between, circle, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { tournament } from './grounds.ts';
import { thingOrOwn } from './small-things.ts';

const steel = () => across('#f4f8fd', [0.55, '#c3cfe2'], '#8b99b6');
const gold = () => downward('#ffe27a', '#d98f1e');
const seam = { stroke: '#6f7d9c', strokeWidth: 2.2 };

const finger = (x: number, top: number) =>
  layers(
    rect([x, top, 12, 46 - top], 5.5, steel()),
    path(`M${x + 1} ${top + 13}h10M${x + 1} ${top + 24}h10`, seam),
  );

const gauntlet = () =>
  layers(
    at(26, 56, layers(rect([-6, -30, 12.5, 34], 6, steel()), path('M-5 -17h10', seam)), { turn: -42 }),
    finger(26, 10),
    finger(38, 3),
    finger(50, 5),
    finger(62, 14),
    path('M25 38H75V62Q50 72 25 62Z', steel()),
    path('M26 48Q50 56 74 48', seam),
    path('M27 64Q50 73 73 64L88 94Q50 108 12 94Z', steel()),
    path('M16 86Q50 99 84 86L88 94Q50 108 12 94Z', gold()),
    path('M26 63Q50 73 74 63V69Q50 79 26 69Z', gold()),
  );

const helmet = () =>
  layers(
    path(
      'M48 18C44 -6 74 -8 92 10C100 20 98 38 88 46C90 28 74 14 52 22Z',
      between([40, 0], [96, 40], '#ff7a6a', '#d0283c'),
    ),
    path('M18 96V46C18 8 82 8 82 46V96Q50 106 18 96Z', steel()),
    path('M14 42Q50 34 86 42V60Q50 52 14 60Z', gold()),
    path('M22 48Q50 41 78 48V54Q50 47 22 54Z', '#2a2140'),
    path('M50 60V98', seam),
    [34, 42, 58, 66].flatMap((x) => [70, 79, 88].map((y) => circle(x, y, 2.3, '#4a4a6a'))),
  );

const SHIELD = 'M6 6Q50 -4 94 6V46C94 76 72 92 50 102C28 92 6 76 6 46Z';
const shield = () =>
  layers(
    path(SHIELD, gold()),
    at(
      5,
      5,
      clipped(
        path(SHIELD, '#000'),
        layers(
          path('M0 0H100V110H0Z', between([0, 0], [100, 100], '#5a9cf5', '#2a56c4')),
          path('M40 0H60V34H100V54H60V110H40V54H0V34H40Z', downward('#ffffff', '#dfe4f2')),
        ),
      ),
      { scale: 0.9 },
    ),
  );

const sword = () =>
  at(
    50,
    50,
    layers(
      path('M-8 18V-50L0 -64L8 -50V18Z', across('#ffffff', [0.5, '#dce5f2'], [0.5, '#a9b6cf'], '#8b99b6')),
      rect([-5, 22, 10, 28], 3, across('#b8693a', '#7a3f24')),
      path('M-5 30H5M-5 38H5M-5 46H5', { stroke: '#5a2c1a', strokeWidth: 2.4 }),
      rect([-25, 14, 50, 10], 5, gold()),
      circle(0, 55, 8, downward('#ff7a6a', '#d0283c')),
    ),
    { turn: 38 },
  );

export const armour = thingOrOwn(tournament, { gauntlet, helmet, shield, sword }, { size: 0.78, foot: 0.92 });
