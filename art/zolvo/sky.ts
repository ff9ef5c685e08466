// The layers behind a flight and behind the menu, from far to near. Those that repeat join without a seam.
import { mix } from '../kit/colour.ts';
import { blurred } from '../kit/finish.ts';
import { chance } from '../kit/random.ts';
import { glow } from '../kit/scenery/sky.ts';
import { glintPath } from '../kit/shapes.ts';
import { at, circle, downward, ellipse, group, layers, outward, path, rect } from '../kit/svg.ts';
import { type PlanetLook, planet } from './planets.ts';
import { rock, rocks } from './rocks.ts';

const night = ['#1b1560', '#2a1a7a', '#0d0a3a'] as const;
const starColours = ['#ffffff', '#ffffff', '#cfe6ff', '#ffe9c4', '#ffd0ee'] as const;

/** Where the flight's stars and dust start again, in design pixels. */
const REPEAT = 680;

/** Still depths with clouds of coloured light. */
export function depths(width: number, height: number): string {
  return layers(
    rect([0, 0, width, height], 0, downward(...night)),
    clouds(width, height, 11),
    dimStars(width, height, 130, 5),
  );
}

function clouds(width: number, height: number, seed: number): string {
  const random = chance(seed);
  const places = [
    { x: 0.15, y: 0.2, colour: '#ff3fb4' },
    { x: 0.85, y: 0.62, colour: '#1fb6ff' },
    { x: 0.7, y: 0.1, colour: '#6a3cff' },
    { x: 0.2, y: 0.85, colour: '#5a2cff' },
  ];
  return layers(
    places.map(({ x, y, colour }) =>
      layers(
        glow(x * width, y * height, width * 0.75, height * 0.27, colour, 0.34),
        [0, 1, 2, 3, 4].map(() =>
          glow(
            (x + random.between(-0.3, 0.3)) * width,
            (y + random.between(-0.14, 0.14)) * height,
            width * random.between(0.14, 0.34),
            height * random.between(0.05, 0.12),
            colour,
            random.between(0.08, 0.2),
          ),
        ),
      ),
    ),
  );
}

export function dimStars(width: number, height: number, count: number, seed: number): string {
  const random = chance(seed);
  return layers(
    Array.from({ length: count }, () =>
      circle(random() * width, random() * height, random.between(0.35, 0.8), {
        fill: random.pick(starColours),
        fillOpacity: random.between(0.25, 0.7),
      }),
    ),
  );
}

/** Stars that repeat: one on the upper edge shows its other half at the foot. */
export function starField(width: number, _height: number): string {
  const random = chance(21);
  const stars = Array.from({ length: 74 }, (_, i) => {
    const [x, y, size] = [random() * width, random() * REPEAT, 0.6 + random() ** 3 * 1.5];
    const colour = random.pick(starColours);
    const star = (top: number) =>
      layers(
        i % 9 === 0 && circle(x, top, size * 5, outward({}, [0, colour, 0.5], [1, colour, 0])),
        i % 9 === 0
          ? path(glintPath(x, top, size * 4), { fill: '#fff', fillOpacity: 0.95 })
          : circle(x, top, size, { fill: colour, fillOpacity: random.between(0.6, 1) }),
      );
    return star(y) + (y < 12 ? star(y + REPEAT) : y > REPEAT - 12 ? star(y - REPEAT) : '');
  });
  return layers(stars);
}

/** Dust that the ship races through. */
export function dustStreaks(width: number, _height: number): string {
  const random = chance(4);
  return layers(
    Array.from({ length: 30 }, () => {
      const [x, length, thick] = [random() * width, random.between(16, 62), random.between(0.7, 1.7)];
      const y = random() * (REPEAT - length);
      const strength = random.between(0.16, 0.5);
      return ellipse(x, y + length / 2, thick / 2, length / 2, {
        fill: downward([0, '#fff', 0], [0.75, '#dff1ff'], [1, '#fff']),
        fillOpacity: strength,
      });
    }),
  );
}

const far: PlanetLook = {
  colours: ['#ffd9a0', '#e89a6a', '#a8507a'],
  surface: 'bands',
  ring: '#b9a8ff',
  lean: -20,
  seed: 4,
};
const near: PlanetLook = { colours: ['#8ff0e0', '#2f8fd0', '#3a4fc8'], surface: 'lands', lean: 14, seed: 9 };

export function farPlanet(width: number, height: number): string {
  return at(width / 2, height / 2, planet(width * 0.245, far));
}

export function nearPlanet(width: number, height: number): string {
  return at(width / 2, height / 2, planet(width * 0.4, near));
}

// ---- menu

/** Far stars round a spiral galaxy. */
export function galaxySky(width: number, height: number): string {
  return layers(
    rect([0, 0, width, height], 0, downward('#150f52', [0.45, '#2b1a80'], [0.8, '#1d1363'], '#0d0a3a')),
    at(width * 0.58, height * 0.24, galaxy(130)),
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
      return i % 3
        ? circle(x, y, random.between(0.4, 1.1), { fill: '#fff', fillOpacity: random.between(0.4, 0.95) })
        : circle(
            x,
            y,
            radius * random.between(0.07, 0.15),
            outward({}, [0, colour, 0.26 * (1.1 - along)], [1, colour, 0]),
          );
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

/** A veil of coloured gas. */
export function nebula(width: number, height: number): string {
  const random = chance(31);
  const puffs = Array.from({ length: 46 }, (_, i) => {
    const along = i / 46;
    const x = along * width;
    const y = height * (0.62 - 0.34 * along + 0.1 * Math.sin(along * 9)) + random.between(-50, 50);
    const colour = mix('#ff3fa8', '#19b4ff', within(along + random.between(-0.2, 0.2)));
    return glow(x, y, random.between(50, 120), random.between(26, 64), colour, random.between(0.1, 0.24));
  });
  return layers(puffs);
}

const within = (share: number) => Math.min(1, Math.max(0, share));

export function menuPlanet(width: number, height: number): string {
  return at(
    width / 2,
    height / 2,
    planet(width * 0.255, {
      colours: ['#ffe0a8', '#f2a05a', '#c2557a'],
      surface: 'bands',
      ring: '#c9b4ff',
      lean: -22,
      seed: 2,
    }),
  );
}

export function menuMoon(width: number, height: number): string {
  return at(
    width / 2,
    height / 2,
    planet(width * 0.4, { colours: ['#d8ecff', '#8fa8d8', '#5a6aa8'], surface: 'craters', lean: 0, seed: 3 }),
  );
}

/** Rocks scattered over a layer; none touches its upper or lower edge. */
function belt(
  width: number,
  height: number,
  seed: number,
  count: number,
  kinds: readonly number[],
  scale: number,
): string {
  const random = chance(seed);
  return layers(
    Array.from({ length: count }, (_, i) => {
      const kind = random.pick(kinds);
      const { width: w, height: h, colour } = rocks[kind]!;
      const x = ((i + random.between(0.15, 0.85)) / count) * width;
      const y = random.between(0.04, 0.9) * height;
      return at(x, y, rock(w, h, kind + 1, mix(colour, '#4a3aa0', 0.25), 0), {
        scale: scale * random.between(0.8, 1.2),
        turn: random.between(0, 360),
      });
    }),
  );
}

export function middleRocks(width: number, height: number): string {
  return belt(width, height, 12, 15, [3, 5, 6, 8, 10, 11, 12], 0.8);
}

/** So near that the eye does not hold them. */
export function nearRocks(width: number, height: number): string {
  const random = chance(40);
  const dust = Array.from({ length: 40 }, () =>
    circle(random() * width, random() * height, random.between(1, 3.2), {
      fill: '#cfe0ff',
      fillOpacity: random.between(0.12, 0.4),
    }),
  );
  return group(
    {},
    blurred(layers(belt(width, height, 6, 6, [0, 1, 2], 0.95), dust), 2.4, [0, 0, width, height]),
  );
}
