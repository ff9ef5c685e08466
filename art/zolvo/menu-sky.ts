// The six layers that drift behind the menu, from far to near.
import { mix } from '../kit/colour.ts';
import { blurred } from '../kit/finish.ts';
import { chance } from '../kit/random.ts';
import { glow } from '../kit/scenery/sky.ts';
import { at, circle, downward, ellipse, layers, outward, rect } from '../kit/svg.ts';
import { dragon } from './bosses/dragon.ts';
import { floating, flying } from './flying.ts';
import { planet } from './planets.ts';
import { dimStars } from './sky.ts';

/** Far stars round a spiral galaxy. */
export function galaxySky(width: number, height: number): string {
  return layers(
    rect([0, 0, width, height], 0, downward('#150f52', [0.45, '#2b1a80'], [0.8, '#1d1363'], '#0d0a3a')),
    at(width * 0.58, height * 0.2, galaxy(150)),
    dimStars(width, height, 330, 8),
  );
}

function galaxy(radius: number): string {
  const random = chance(17);
  const arm = (turn: number) =>
    Array.from({ length: 120 }, (_, i) => {
      const along = (i + random()) / 120;
      const angle = turn + along * 5.2;
      const reach = radius * along ** 0.8;
      const spread = radius * 0.08 * (0.4 + along);
      const [x, y] = [
        reach * Math.cos(angle) + random.between(-spread, spread),
        (reach * Math.sin(angle) + random.between(-spread, spread)) * 0.5,
      ];
      const colour = mix('#ffe6c0', random.pick(['#ff7fd0', '#7fb4ff']), along);
      const mist = outward({}, [0, colour, 0.26 * (1.1 - along)], [1, colour, 0]);
      return i % 3
        ? circle(x, y, random.between(0.4, 1.1), { fill: '#fff', fillOpacity: random.between(0.4, 0.95) })
        : circle(x, y, radius * random.between(0.07, 0.15), mist);
    });
  const heart = (share: number, colour: string, strength: number) =>
    ellipse(0, 0, radius * share, radius * share * 0.52, outward({}, [0, colour, strength], [1, colour, 0]));
  return at(
    0,
    0,
    layers(
      heart(1.25, '#b05cff', 0.5),
      arm(0),
      arm(Math.PI),
      heart(0.5, '#ffd9a8', 0.8),
      heart(0.2, '#fff', 1),
    ),
    { turn: -24 },
  );
}

/** A veil of coloured gas along a soft wave. */
export function nebula(width: number, height: number): string {
  const random = chance(31);
  const puffs = Array.from({ length: 90 }, (_, i) => {
    const along = i / 90;
    const [x, y] = [
      width * (0.1 + 0.8 * along) + random.between(-30, 30),
      height * (0.56 + 0.1 * Math.sin(along * 7)) + random.between(-70, 70),
    ];
    const colour = mix('#ff3fa8', '#19b4ff', Math.min(1, Math.max(0, along + random.between(-0.25, 0.25))));
    const room = Math.min(x, width - x, 110);
    return glow(
      x,
      y,
      random.between(0.4, 1) * room,
      random.between(18, 52),
      colour,
      random.between(0.06, 0.2),
    );
  });
  return layers(puffs);
}

export function ringedPlanet(width: number, height: number): string {
  const look = {
    colours: ['#ffe0a8', '#f2a05a', '#c2557a'],
    surface: 'bands',
    ring: '#c9b4ff',
    lean: -22,
  } as const;
  return at(width / 2, height / 2, planet(width * 0.255, { ...look, seed: 2 }));
}

export function moon(width: number, height: number): string {
  const look = { colours: ['#d8ecff', '#8fa8d8', '#5a6aa8'], surface: 'craters', lean: 0, seed: 3 } as const;
  return at(width / 2, height / 2, planet(width * 0.4, look));
}

/** A rock in the belt: its kind from 1 to 15, place, scale and turn. */
type Floating = readonly [kind: number, x: number, y: number, scale: number, turn: number];

const middle: readonly Floating[] = [
  [6, 40, 84, 0.8, 20],
  [9, 92, 176, 0.7, 70],
  [12, 150, 60, 0.7, 0],
  [5, 60, 240, 0.6, -24],
  [14, 218, 40, 0.9, 0],
  [7, 366, 52, 0.8, 30],
  [13, 396, 226, 0.8, 0],
  [10, 448, 118, 0.8, 120],
  [14, 498, 52, 0.9, 0],
  [11, 500, 216, 0.8, -30],
  [12, 708, 44, 0.7, 20],
  [8, 712, 232, 0.7, 80],
  [12, 610, 300, 0.7, 10],
  [6, 30, 420, 0.7, 160],
  [10, 330, 560, 0.7, 30],
  [7, 470, 480, 0.7, 90],
  [9, 286, 646, 0.8, 20],
  [13, 590, 570, 0.9, 60],
  [8, 706, 500, 0.8, 10],
];

const close: readonly Floating[] = [
  [1, 44, 300, 0.9, 12],
  [2, 214, 22, 0.7, 60],
  [3, 372, 624, 1, -14],
  [2, 520, 330, 0.8, 140],
  [1, 776, 30, 0.8, 30],
  [3, 780, 420, 1, 20],
];

const scattered = (list: readonly Floating[], haze: number): string[] =>
  list.map(([kind, x, y, scale, turn]) => floating(kind, x, y, { scale, turn, haze }));

/** Three ships race through the belt of rocks, towards a dragon that waits for them. */
export function race(): string {
  const [dragonWidth, dragonHeight] = [125, 153];
  return layers(
    scattered(middle, 0.22),
    flying('green', 160, 194, 62, 24),
    flying('blue', 308, 184, 62, 24),
    flying('red', 236, 134, 84, 24),
    at(608, 130, at(-dragonWidth / 2, -dragonHeight / 2, dragon(dragonWidth, dragonHeight)), { turn: 24 }),
  );
}

/** Rocks so near to the player that they are out of focus. */
export function nearRocks(width: number, height: number): string {
  const random = chance(40);
  const dust = Array.from({ length: 44 }, () => {
    const paint = { fill: '#cfe0ff', fillOpacity: random.between(0.12, 0.4) };
    return circle(random() * width, random() * height, random.between(1, 3.2), paint);
  });
  return blurred(layers(scattered(close, 0.3), dust), 2.2, [0, 0, width, height]);
}
