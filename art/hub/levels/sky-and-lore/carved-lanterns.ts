// Fruit and roots with a face cut into them and a candle inside.
import { circle, clipped, downward, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { night } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const FACE =
  'M26 52L42 46L40 58ZM74 52L58 46L60 58ZM50 58L55 65H45ZM24 68Q50 82 76 68Q70 88 62 84L58 78L52 88L46 79L40 87L34 80Q28 80 24 68Z';

const face = () =>
  layers(
    path(FACE, { fill: '#6b2408', stroke: '#6b2408', strokeWidth: 3.4 }),
    path(FACE, outward({ y: 0.7 }, '#fffbd0', '#ffd83f', '#ff9a1a')),
  );

const bodies = {
  turnip: () =>
    layers(
      path(
        'M44 26C36 10 26 4 14 8C24 12 32 20 42 28M50 26C48 8 52 0 60 -4C60 8 58 18 56 28M56 28C62 14 74 8 86 12C76 16 66 22 60 30Z',
        downward('#8fd65a', '#4d9c38'),
      ),
      path(
        'M50 22C84 20 98 38 96 58C94 80 72 90 56 96Q54 104 44 108Q48 100 44 96C28 90 6 80 4 58C2 38 16 20 50 22Z',
        downward('#b04fa0', [0.34, '#d58ac4'], [0.5, '#fbf1e4'], '#efdcc6'),
      ),
    ),
  pumpkin: () =>
    layers(
      path('M46 24Q46 10 38 6L48 2Q57 10 56 24Z', downward('#8cc048', '#4f8a30')),
      ellipse(20, 62, 20, 34, '#e5721a') + ellipse(80, 62, 20, 34, '#d8620f'),
      ellipse(34, 60, 22, 38, '#f58a24') + ellipse(66, 60, 22, 38, '#ec7a1b'),
      ellipse(50, 60, 20, 39, '#ff9a33'),
    ),
  watermelon: () => {
    const body = ellipse(50, 60, 48, 38, downward('#7ccf50', '#3f9a3c'));
    return layers(
      path('M50 24Q48 12 58 8', { stroke: '#5f8a34', strokeWidth: 5 }),
      body,
      clipped(
        ellipse(50, 60, 48, 38, '#000'),
        path(
          'M50 20C20 40 20 80 50 100M50 20C80 40 80 80 50 100M50 20C-8 36 -8 84 50 100M50 20C108 36 108 84 50 100M50 20V100',
          {
            stroke: '#226b33',
            strokeWidth: 7,
          },
        ),
      ),
    );
  },
  orange: () =>
    layers(
      circle(50, 60, 39, outward({ x: 0.35, y: 0.3, radius: 0.8 }, '#ffc456', '#ff9419', '#ef7410')),
      path('M34 32h0M64 34h0M22 50h0M80 52h0M30 92h0M68 92h0M50 40h0M16 64h0M85 68h0', {
        stroke: '#e57f12',
        strokeWidth: 2.6,
      }),
      path('M50 24L46 20L50 22L54 18Z', { fill: '#4f8a30', stroke: '#4f8a30', strokeWidth: 4 }),
    ),
};

export const carved = before<keyof typeof bodies>(
  night,
  (size, of) => modelled(size, layers(bodies[of](), face()), { canvas: [0, -6, 100, 116] }),
  { size: 0.8, foot: 0.9 },
);
