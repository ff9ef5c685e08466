// The layers of the sky during a flight: depths, stars, two planets and dust.
import { chance } from '../kit/random.ts';
import { glow } from '../kit/scenery/sky.ts';
import { glintPath } from '../kit/shapes.ts';
import { at, circle, downward, ellipse, layers, outward, path, rect } from '../kit/svg.ts';
import { type PlanetLook, planet } from './planets.ts';

const night = ['#1b1560', '#2a1a7a', '#0d0a3a'] as const;
const starColours = ['#ffffff', '#ffffff', '#cfe6ff', '#ffe9c4', '#ffd0ee'] as const;

/** Height after which a layer of stars or dust repeats, in design pixels. */
const REPEAT = 680;

/** The farthest layer, which stands still: depths with clouds of coloured light. */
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

/** Stars that repeat: a star on the upper edge shows its other half at the lower one. */
export function starField(width: number, _height: number): string {
  const random = chance(21);
  const stars = Array.from({ length: 74 }, (_, i) => {
    const [x, y, size] = [random() * width, random() * REPEAT, 0.6 + random() ** 3 * 1.5];
    const colour = random.pick(starColours);
    const star = (top: number) =>
      layers(
        i % 9 === 0 && circle(x, top, size * 4, outward({}, [0, colour, 0.4], [1, colour, 0])),
        i % 9 === 0
          ? path(glintPath(x, top, size * 3.2), { fill: '#fff', fillOpacity: 0.8 })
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

/** The planets are dim, so that nobody takes them for rocks. */
const far: PlanetLook = {
  colours: ['#b08ac0', '#8a5fa8', '#5f3f90'],
  surface: 'bands',
  ring: '#7a6cc8',
  lean: -20,
  seed: 4,
};
const near: PlanetLook = {
  colours: ['#5f8fd8', '#3558b4', '#2f3f9c'],
  surface: 'lands',
  lean: 14,
  seed: 9,
};

export function farPlanet(width: number, height: number): string {
  return at(width / 2, height / 2, planet(width * 0.245, far));
}

export function nearPlanet(width: number, height: number): string {
  return at(width / 2, height / 2, planet(width * 0.4, near));
}
