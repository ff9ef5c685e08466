// Jackets, buttoned left over right or right over left.
import { tone } from '../../../kit/colour.ts';
import { circle, downward, layers, mirrored, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';

export interface Jacket {
  colour: string;
  womens?: boolean;
}

/** As a man wears it: the side at the viewer's right lies on top. */
export function jacket({ colour, womens }: Jacket): string {
  const [dark, light] = [tone(colour, -0.12), tone(colour, 0.08)];
  const drawing = layers(
    path('M-20 -76H20L12 -20H-12Z', '#fffaf0'),
    path('M-20 -76L0 -58L20 -76L26 -70L8 -44L0 -54L-8 -44L-26 -70Z', '#dfe6f0'),
    path('M-58 -58L-96 40L-74 50L-50 0ZM58 -58L96 40L74 50L50 0Z', dark),
    path('M-22 -78C-40 -74 -56 -68 -62 -56L-52 0L-58 74Q-20 84 10 76L14 -14Z', downward(light, colour)),
    path('M-22 -78L-40 -44L-28 -38L-34 -30L6 -6L8 -18Z', { fill: dark, stroke: '#3b2148', strokeWidth: 1.6 }),
    path('M22 -78C40 -74 56 -68 62 -56L52 0L58 74Q34 84 4 78Q-16 74 -14 56V-4L-8 -20Z', {
      fill: downward(light, colour),
      stroke: '#3b2148',
      strokeWidth: 3,
    }),
    path('M22 -78L40 -44L28 -38L34 -30L-13 -4L-8 -20Z', { fill: dark, stroke: '#3b2148', strokeWidth: 1.6 }),
    [12, 34, 56].map((y) => layers(circle(-2, y, 6.5, '#ffe27a'), circle(-2, y, 2.6, '#a8622a'))),
  );
  return glossy(womens ? mirrored(0, drawing) : drawing);
}
