// Animals that the packages lack, or have heads of only. All are drawn standing or sitting on y 0.
import { colours, lit, mix } from '../../kit/colour.ts';
import { blush, inkLine } from '../../kit/creatures.ts';
import { limbPath } from '../../kit/shapes.ts';
import {
  at,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  type Point,
  path,
  polygon,
} from '../../kit/svg.ts';
import { eye, prop, toy } from './telling.ts';

export interface Plush {
  fur: string;
  belly?: string;
  /** Arms and legs, if they differ. */
  limbs?: string;
  /** Where the paws reach, the left one first. */
  paws?: readonly [Point, Point];
}

/** A plump body that sits and faces you, 130 high without the head, whose middle belongs at (0, -150). */
export function plush(head: string, look: Plush): string {
  const { fur, belly = mix(fur, '#fff6e2', 0.5), limbs = fur } = look;
  const {
    paws = [
      [-44, -52],
      [44, -52],
    ],
  } = look;
  const soft = (colour: string) => downward(lit(colour, 0.05), lit(colour, -0.04));
  const foot = (x: number) =>
    toy([x - 28, -40, 56, 44], ellipse(x, -17, 25, 19, soft(limbs))) +
    ellipse(x, -15, 12, 9, mix(limbs, '#d98a8a', 0.45));
  const body = 'M-34 -122C-58 -96 -64 -40 -46 -14C-32 2 32 2 46 -14C64 -40 58 -96 34 -122Z';
  return layers(
    toy([-66, -126, 132, 130], path(body, soft(fur))),
    ellipse(0, -54, 33, 40, belly),
    foot(-38),
    foot(38),
    paws.map((to, i) =>
      toy([-130, -190, 260, 190], path(limbPath([i ? 36 : -36, -100], 15, to, 13), soft(limbs))),
    ),
    head,
  );
}

/** A camel about 250 wide and 215 high with as many humps as you like; it looks to the left. */
export function camel(humps: number, coat = '#e2ab62'): string {
  const far = lit(coat, -0.1);
  const legs = (xs: number[], colour: string) =>
    layers(
      xs.map((x) =>
        toy(
          [x - 22, -90, 44, 94],
          path(limbPath([x, -80], 13, [x - 2, -12], 8), colour),
          ellipse(x - 4, -7, 14, 8, lit(colour, -0.1)),
        ),
      ),
    );
  const wide = 150 / humps;
  const back = Array.from({ length: humps }, (_, i) => {
    const x = -52 + wide * i;
    const top = humps === 1 ? -196 : -186;
    return d`M${x - 6} -118C${x + wide * 0.2} -128 ${x + wide * 0.22} ${top} ${x + wide * 0.5} ${top}S${x + wide * 0.8} -128 ${x + wide + 6} -118Z`;
  });
  const tufts = Array.from({ length: humps }, (_, i) => {
    const x = -52 + wide * (i + 0.5);
    return d`M${x - 8} -180q3 -7 8 -7q5 0 8 7`;
  });
  return layers(
    legs([-38, 66], far),
    toy(
      [100, -140, 40, 60],
      path('M98 -116Q122 -110 120 -84', { stroke: coat, strokeWidth: 7 }),
      ellipse(120, -80, 6, 10, lit(coat, -0.2)),
    ),
    toy(
      [-140, -214, 250, 160],
      path(back.join(''), downward(lit(coat, 0.08), coat)),
      path(
        'M-62 -118C-40 -132 80 -132 100 -116C112 -96 104 -72 84 -66C40 -54 -20 -54 -46 -66C-66 -76 -72 -104 -62 -118Z',
        downward(coat, lit(coat, -0.05)),
      ),
      path('M-48 -92C-92 -70 -108 -110 -98 -170', { stroke: coat, strokeWidth: 28 }),
      path(limbPath([-98, -182], 18, [-126, -172], 12), lit(coat, 0.04)),
      path('M-90 -196Q-80 -212 -74 -196Q-78 -188 -88 -188Z', lit(coat, -0.08)),
    ),
    inkLine(tufts.join(''), 2.4),
    legs([-54, 84], coat),
    eye(-104, -186, 4.6),
    inkLine('M-112 -192Q-104 -198 -97 -191M-136 -166Q-124 -160 -114 -166', 2.8),
    circle(-133, -177, 1.8, colours.ink),
  );
}

/** A crocodile's head and shoulders from the side, jaws open; its snout ends at x -150. */
export function crocodileHead(mouth: string, colour = '#5fa845'): string {
  const skin = downward(lit(colour, 0.07), lit(colour, -0.06));
  const upper =
    'M-150 -116C-152 -134 -130 -140 -112 -134L-30 -146C-22 -172 14 -174 22 -148C60 -150 110 -146 150 -128V0H40C10 -8 0 -60 -10 -88C-60 -92 -110 -96 -140 -102Q-149 -106 -150 -116Z';
  const lower = 'M-138 -34C-146 -46 -134 -56 -120 -52L-6 -60L60 -30V0H20C-40 -4 -100 -16 -138 -34Z';
  const scales = Array.from({ length: 6 }, (_, i) => d`M${40 + i * 20} ${-147 + i * 2.6}l8 -12l8 14Z`);
  return layers(
    toy(
      [-154, -180, 310, 184],
      path(scales.join(''), lit(colour, -0.1)),
      path(lower, skin),
      path(upper, skin),
    ),
    mouth,
    circle(0, -150, 15, { fill: '#fff', stroke: colours.ink, strokeWidth: 2.8 }),
    circle(-4, -150, 7, '#1d1030'),
    circle(-7, -153, 2.6, '#fff'),
    inkLine('M-138 -122q5 -6 10 -2', 3),
    ellipse(40, -104, 10, 6, { fill: '#ff5f6e', fillOpacity: 0.35 }),
    [70, 96, 122].map((x, i) =>
      ellipse(x, -90 + (i % 2) * 22, 7, 4.6, { fill: lit(colour, -0.12), fillOpacity: 0.6 }),
    ),
  );
}
