// Flags, right ones and wrong ones.
import { cat } from '../../kit/cat.ts';
import { colours } from '../../kit/colour.ts';
import { flag, recoloured } from '../../kit/package-art.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import { starPath } from '../../kit/shapes.ts';
import { across, at, circle, clipped, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { coast, valley } from '../grounds/landscapes.ts';
import { overTheClouds } from '../grounds/skies-and-towns.ts';
import { room } from './places.ts';
import type { Stories } from './story.ts';
import { prop, told, toy } from './telling.ts';

export const flags: Stories = {
  real: {
    24: told(nepal, valley, 'winter', 'day', 7),
  },
  fake: {
    15: told(greenLeaf, valley, 'summer', 'day', 8),
    46: told(kangarooInAustria, valley, 'winter', 'morning', 6),
    59: told(blueStars, overTheClouds, 'day', 3),
    90: told(fallenLeaf, valley, 'autumn', 'day', 3),
    107: told(pinkTricolour, habitat, 'meadow', 10),
    130: told(gentlePirates, coast, 'open', 'day', 10),
    143: told(unravelledFlag, room, '#ffd9c4', '#c9855a'),
  },
};

/** Cloth `width` wide and three quarters of that high, flying from a pole whose top is at (x, y). */
function flying(x: number, y: number, width: number, cloth: string, pole = 268 - y): string {
  const [w, h] = [width, width * 0.75];
  const [top, low] = [h * 0.05, h * 0.95];
  const edge = d`M0 ${top}C${w * 0.2} ${top - h * 0.08} ${w * 0.34} ${top - h * 0.06} ${w * 0.52} ${top + h * 0.02}S${w * 0.86} ${top + h * 0.05} ${w} ${top - h * 0.03}V${low - h * 0.03}C${w * 0.86} ${low + h * 0.05} ${w * 0.7} ${low + h * 0.09} ${w * 0.52} ${low + h * 0.02}S${w * 0.2} ${low - h * 0.08} 0 ${low}Z`;
  const folds = across(
    [0, '#000', 0.16],
    [0.16, '#fff', 0.16],
    [0.36, '#000', 0.12],
    [0.55, '#fff', 0.2],
    [0.78, '#000', 0.15],
    [1, '#fff', 0.08],
  );
  return layers(
    toy(
      [x - 10, y - 14, 20, pole + 18],
      rect([x - 5, y, 10, pole], 3, across('#ffe9a0', '#d98212')),
      circle(x, y - 3, 9, downward('#fff0a0', '#ffc22a', '#d98212')),
    ),
    at(
      x + 5,
      y + 8,
      toy(
        [-4, -h * 0.08, w + 8, h * 1.16],
        clipped(path(edge, '#000'), cloth + rect([0, -h * 0.1, w, h * 1.2], 0, folds)),
      ),
    ),
  );
}

/** Something drawn on a cloth, seen only between two shares of its width and above one of its height. */
const patch = (width: number, from: number, to: number, foot: number, drawing: string) =>
  clipped(rect([width * from, 0, width * (to - from), width * 0.75 * foot], 0, '#000'), drawing);

function greenLeaf(): string[] {
  const green = (colour: string) => (colour === '#fff' ? colour : '#2f9a3f');
  return [
    flying(
      52,
      28,
      280,
      layers(flag('ca', 280), patch(280, 0.26, 0.74, 1, recoloured(flag('ca', 280), green))),
    ),
  ];
}

function blueStars(): string[] {
  const swapped = (colour: string) => ({ '#fff': '#192f5d', '#192f5d': '#ffffff' })[colour] ?? colour;
  const canton = patch(280, 0, 0.57, 0.5385, recoloured(flag('us', 280), swapped));
  return [flying(52, 28, 280, layers(flag('us', 280), canton))];
}

/** The only national flag that is no rectangle. */
function nepal(): string[] {
  const shape = 'M0 0L150 92H66L156 190H0Z';
  const rays = (x: number, y: number, outer: number, inner: number, points: number) =>
    path(starPath(x, y, outer, { inner, points }), '#ffffff');
  const cloth = layers(
    toy([-8, -12, 180, 214], path(shape, { fill: '#d8183a', stroke: '#1f3a9a', strokeWidth: 13 })),
    clipped(
      path(shape, '#000'),
      rect(
        [-10, -10, 180, 210],
        0,
        across([0, '#000', 0.14], [0.3, '#fff', 0.16], [0.6, '#000', 0.08], [1, '#fff', 0.12]),
      ),
    ),
    rays(42, 62, 15, 10, 12),
    path('M20 56A23 23 0 0 0 64 56A24 20 0 0 1 20 56Z', '#ffffff'),
    rays(46, 142, 28, 18, 12),
  );
  return [
    toy(
      [110, 20, 20, 250],
      rect([115, 30, 10, 240], 3, across('#ffe9a0', '#d98212')),
      circle(120, 28, 9, downward('#fff0a0', '#ffc22a', '#d98212')),
    ),
    at(134, 40, cloth, { scale: 1.02 }),
  ];
}

/** Kangaroos live in the other country. */
function kangarooInAustria(): string[] {
  return [
    flying(24, 22, 170, flag('at', 170)),
    contactShadow(290, 248, 170),
    prop('kangaroo', 274, 150, 200, { flip: true }),
    prop('scarf', 318, 118, 46, { turn: -8, flip: true }),
  ];
}

function fallenLeaf(): string[] {
  const bands = layers(
    rect([0, -20, 240, 220], 0, '#ffffff'),
    rect([0, -20, 60, 220], 0, '#d52b1e'),
    rect([180, -20, 60, 220], 0, '#d52b1e'),
  );
  const leafOnly = (colour: string) => (colour === '#fff' ? 'none' : '#d52b1e');
  const leaf = toy([40, 20, 160, 140], patch(240, 0.26, 0.74, 1, recoloured(flag('ca', 240), leafOnly)));
  return [
    flying(34, 14, 240, bands),
    contactShadow(304, 248, 110),
    at(302, 214, at(-120, -90, leaf), { turn: 24, scale: 0.62 }),
    path('M232 112Q262 150 250 172T276 196', { stroke: '#ffffff', strokeWidth: 3.4, strokeDasharray: '2 9' }),
  ];
}

function pinkTricolour(): string[] {
  const pegs = [96, 186, 276].map((x) =>
    rect([x - 4, 36, 9, 26], 2, { fill: '#ffc61f', stroke: colours.ink, strokeWidth: 2 }),
  );
  const cloth = 'M74 52Q130 60 186 52T298 52V196Q242 206 186 196T74 196Z';
  const sock = toy(
    [306, 46, 60, 90],
    path('M316 52H344V92Q346 104 356 110Q366 120 354 128Q334 130 320 112Q314 104 316 90Z', '#ff3b4a'),
    rect([314, 50, 32, 12], 3, '#ffffff'),
  );
  return [
    path('M-6 40Q190 62 386 40', { stroke: '#fffdf5', strokeWidth: 4 }),
    toy(
      [68, 44, 238, 164],
      path(cloth, '#ffa0c0'),
      clipped(
        path(cloth, '#000'),
        rect([74, 40, 75, 180], 0, '#2a4fa8') +
          rect([224, 40, 80, 180], 0, '#e0384a') +
          rect(
            [74, 40, 226, 180],
            0,
            across(
              [0, '#000', 0.1],
              [0.25, '#fff', 0.14],
              [0.5, '#000', 0.08],
              [0.75, '#fff', 0.14],
              [1, '#000', 0.08],
            ),
          ),
      ),
    ),
    layers(pegs),
    sock,
    rect([326, 36, 9, 22], 2, { fill: '#ffc61f', stroke: colours.ink, strokeWidth: 2 }),
    ...[92, 160, 236, 284, 334].map((x, i) =>
      path(d`M${x} ${206 - (i === 4 ? 70 : 0)}q-6 10 0 14q6 -4 0 -14Z`, i > 2 ? '#ff7a9a' : '#8fd6ff'),
    ),
    prop('bucket', 190, 230, 62),
    prop('bubbles', 250, 236, 40),
  ];
}

function gentlePirates(): string[] {
  const teddy = layers(
    rect([0, -20, 250, 230], 0, '#33303f'),
    path('M70 132L180 168M180 132L70 168', { stroke: '#ffffff', strokeWidth: 11 }),
    [
      [70, 132],
      [180, 132],
    ].map(([x, y]) => circle(x!, y!, 14, colours.pink) + circle(x!, y!, 7, '#ffffff')),
    circle(96, 46, 17, '#fffdf5') + circle(154, 46, 17, '#fffdf5'),
    ellipse(125, 82, 44, 41, '#fffdf5'),
    ellipse(125, 98, 19, 15, '#e2d8cc'),
    circle(108, 76, 5.6, '#33303f') + circle(142, 76, 5.6, '#33303f'),
    ellipse(125, 91, 7, 5, '#33303f'),
    path('M117 103Q125 109 133 103', { stroke: '#33303f', strokeWidth: 3 }),
  );
  return [
    toy(
      [-10, 214, 300, 60],
      path('M-10 236H250Q244 268 220 280H-10Z', '#8a5234'),
      rect([-10, 224, 268, 15], 4, '#b9793f'),
    ),
    flying(70, 20, 250, teddy, 212),
    prop('parrot', 32, 196, 62, { flip: true }),
  ];
}

function unravelledFlag(): string[] {
  const cloth = layers(
    flag('no', 230),
    path(
      Array.from({ length: 15 }, (_, row) =>
        Array.from({ length: 20 }, (_, i) => d`M${i * 12} ${row * 12}l6 7l6 -7`).join(''),
      ).join(''),
      { stroke: '#000', strokeWidth: 2, strokeOpacity: 0.16 },
    ),
  );
  const left = 'M0 0H230V74L214 82L218 92L196 100L200 112L176 120L180 132L152 140L156 152L128 160L130 174H0Z';
  const thread = 'M134 186Q150 206 172 196T196 214T232 206T262 226';
  return [
    toy([20, 18, 290, 16], rect([24, 20, 282, 10], 4, '#b9793f')),
    at(46, 30, toy([-4, -4, 240, 184], clipped(path(left, '#000'), cloth))),
    path(thread, { stroke: colours.ink, strokeWidth: 7 }),
    path(thread, { stroke: '#e0384a', strokeWidth: 4 }),
    at(242, 96, cat({ coat: 'grey', mood: { look: [-1, 1] } }), { scale: 0.8 }),
    prop('yarn', 214, 226, 60),
  ];
}
