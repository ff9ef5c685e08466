// Puts figures on the ground of a story, and draws those that the kit lacks: they stand on y 0 unless told.
import { colours, lit } from '../../kit/colour.ts';
import { inkLine } from '../../kit/creatures.ts';
import { cast, type Person } from '../../kit/people/cast.ts';
import { head } from '../../kit/people/head.ts';
import { person } from '../../kit/people/person.ts';
import { type PoseChange, posed } from '../../kit/people/poses.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { limbPath } from '../../kit/shapes.ts';
import { at, circle, d, downward, ellipse, layers, mirrored, path, rect } from '../../kit/svg.ts';
import { type Feeling, face } from './alive.ts';
import { eye, toy } from './telling.ts';

/** An animal on the ground, with its shadow; at a scale of 1 a bear is 160 wide. */
export const standing = (x: number, foot: number, scale: number, figure: string) =>
  contactShadow(x, foot - 2, 150 * scale, 0.34) + at(x, foot, figure, { scale });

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
    eye(-1, -151, 15, '#e0a02a'),
    inkLine('M-138 -122q5 -6 10 -2', 3),
    ellipse(40, -104, 10, 6, { fill: '#ff5f6e', fillOpacity: 0.35 }),
    [70, 96, 122].map((x, i) =>
      ellipse(x, -90 + (i % 2) * 22, 7, 4.6, { fill: lit(colour, -0.12), fillOpacity: 0.6 }),
    ),
  );
}

/** The head of a caterpillar or centipede about its middle, 100 wide; `worn` sits between its feelers. */
export function crawlerHead(skin: string, feeling: Feeling, worn = ''): string {
  const feeler = layers(
    path('M16 -34Q20 -62 40 -68', { stroke: lit(skin, -0.2), strokeWidth: 6 }),
    circle(42, -69, 8, colours.yellow),
  );
  const cheeks =
    'M0 -46C26 -46 42 -30 43 -8C56 4 52 30 30 37C14 43 -14 43 -30 37C-52 30 -56 4 -43 -8C-42 -30 -26 -46 0 -46Z';
  return layers(
    toy([-60, -86, 120, 64], feeler, mirrored(0, feeler)),
    toy([-60, -54, 120, 104], path(cheeks, downward(lit(skin, 0.08), skin, lit(skin, -0.07)))),
    ellipse(0, 23, 30, 14, { fill: lit(skin, 0.12), fillOpacity: 0.75 }),
    ellipse(-25, -31, 10, 5, { fill: '#fff', fillOpacity: 0.8 }, -34),
    inkLine('M-32 -25Q-21 -33 -11 -27M32 -25Q21 -33 11 -27', 3.6),
    face(0, -3, 78, feeling),
    worn,
  );
}

/** A Viking to the chest, 120 wide, his chin at the origin, with or without horns on his helmet. */
export function viking({ horns = false, beard = '#e08a3a' } = {}): string {
  const horn = path(
    'M46 -92C80 -90 100 -118 86 -154C82 -130 68 -118 44 -118Z',
    downward('#fffdf0', '#dcc390'),
  );
  const man: Person = { ...cast.max, hair: beard, hairStyle: 'parted', beard: true };
  const iron = downward('#dfe6f5', '#8a97b8');
  const fur = path(
    'M0 -10H34Q62 -6 76 14Q88 30 90 50L80 42L77 58L66 46L60 62L50 48L40 64L29 48L18 64L0 48Z',
    downward('#dcb890', '#a97c56'),
  );
  const hairs = path('M50 6l5 13M64 16l6 13M76 30l4 11M44 26l3 12M58 34l4 10', {
    stroke: '#8f6644',
    strokeWidth: 2.4,
  });
  return layers(
    toy(
      [-94, -14, 188, 86],
      path('M-76 70C-76 16 -44 0 0 0S76 16 76 70Z', '#8a5a3a'),
      fur + mirrored(0, fur),
    ),
    hairs + mirrored(0, hairs),
    at(0, -50, head(man, posed({ mouth: 15, smile: 9, open: 0.3, slant: [0.4, 0.4] }))),
    horns && toy([-100, -158, 200, 72], horn, mirrored(0, horn)),
    toy(
      [-60, -152, 120, 74],
      path('M-52 -90C-54 -128 -30 -146 0 -146S54 -128 52 -90Z', iron),
      rect([-56, -100, 112, 16], 6, '#c9963a'),
      rect([-6, -144, 12, 48], 4, '#c9963a'),
    ),
  );
}

/** A green man from another planet, on the canvas of a person. */
export function greenMan(how: PoseChange): string {
  const man: Person = {
    ...cast.tim,
    skin: '#9be884',
    hair: '#5fc25a',
    hairStyle: 'curl',
    brows: '#3f8a4a',
    eyes: '#7a4ad0',
    jacket: '#8a5af0',
    trim: '#5a30c0',
    shirt: '#5a30c0',
  };
  const feeler = (x: number, tip: number) =>
    layers(
      path(d`M${x} 64Q${(x + tip) / 2} 39 ${tip} 27`, { stroke: '#6fc85f', strokeWidth: 8 }),
      circle(tip, 23, 11, colours.yellow),
    );
  return toy([20, -12, 310, 136], feeler(123, 98), feeler(180, 205)) + person(man, how);
}

/** A knight in plate armour from head to foot, 150 high, standing on the origin. */
export function knight({ plume = '#ff5247' } = {}): string {
  const steel = downward('#f0f4fc', [0.5, '#b3bfd8'], '#7f8cae');
  return layers(
    toy(
      [-40, -60, 80, 64],
      path(limbPath([-14, -50], 12, [-17, -12], 10), steel),
      path(limbPath([14, -50], 12, [17, -12], 10), steel),
      ellipse(-21, -7, 16, 8, '#8f9cc0'),
      ellipse(21, -7, 16, 8, '#8f9cc0'),
    ),
    toy(
      [-58, -112, 116, 70],
      path(limbPath([-30, -96], 12, [-46, -62], 9), steel),
      path(limbPath([30, -96], 12, [46, -62], 9), steel),
      path('M-30 -106H30C36 -84 32 -62 24 -46H-24C-32 -62 -36 -84 -30 -106Z', steel),
    ),
    inkLine('M0 -100V-50M-22 -62H22', 2.2),
    toy(
      [-34, -186, 90, 90],
      path('M0 -150C0 -182 30 -184 44 -168C30 -168 20 -158 14 -144Z', plume),
      path('M-26 -104C-30 -138 -20 -152 0 -152S30 -138 26 -104Q0 -96 -26 -104Z', steel),
    ),
    path('M-24 -126H24M-12 -116V-106M-4 -114V-104M4 -114V-104M12 -116V-106', {
      stroke: colours.ink,
      strokeWidth: 4,
    }),
  );
}
