// Whole pictures: what the player sees first, and what goes on beside the game in a wide window.
import { mix } from '../kit/colour.ts';
import { blurred } from '../kit/finish.ts';
import { chance } from '../kit/random.ts';
import { glow } from '../kit/scenery/sky.ts';
import { at, downward, ellipse, layers, outward, rect } from '../kit/svg.ts';
import { planet } from './planets.ts';
import { rock, rocks } from './rocks.ts';
import { type ShipColour, ship } from './ships.ts';
import { depths, dimStars, starField } from './sky.ts';

/** Three ships break out of the belt of rocks. */
export function departure(width: number, height: number): string {
  return layers(
    depths(width, height),
    starField(width, height),
    at(
      width * 0.9,
      height * 0.16,
      planet(58, {
        colours: ['#ffe0a8', '#f2a05a', '#c2557a'],
        surface: 'bands',
        ring: '#c9b4ff',
        lean: -24,
        seed: 2,
      }),
    ),
    at(
      width * 0.1,
      height * 1.02,
      planet(190, { colours: ['#8ff0e0', '#2f8fd0', '#3a4fc8'], surface: 'lands', lean: 10, seed: 9 }),
    ),
    belt(width, height),
    flying('green', 96, 330, 92),
    flying('blue', 290, 372, 92),
    flying('red', 196, 238, 124),
  );
}

/** Rocks along a line that rises to the right, larger towards the player. */
function belt(width: number, height: number): string {
  const random = chance(15);
  const line = (along: number) => height * (0.66 - 0.34 * along - 0.12 * Math.sin(along * Math.PI));
  const crowd = Array.from({ length: 34 }, (_, i) => {
    const along = random.between(-0.02, 1.02);
    const kind = 5 + Math.floor(random() * 10);
    const { width: w, height: h, colour } = rocks[kind]!;
    const y = line(along) + random.between(-46, 46);
    const scale = random.between(0.4, 0.75);
    return at(
      along * width,
      y,
      at(-w / 2, -h / 2, rock(w, h, kind + 1, mix(colour, '#4a3aa0', 0.45 - i / 100), 0)),
      { scale, turn: random.between(0, 360) },
    );
  });
  const near = (kind: number, x: number, y: number, scale: number, turn: number) => {
    const { width: w, height: h, colour } = rocks[kind]!;
    return at(x, y, at(-w / 2, -h / 2, rock(w, h, kind + 1, colour, 0)), { scale, turn });
  };
  return layers(
    crowd,
    near(1, 24, 196, 0.72, 20),
    near(3, 336, 248, 0.8, 50),
    near(2, 352, 470, 0.9, -16),
    near(5, 42, 452, 0.9, 130),
    near(8, 256, 150, 0.8, 0),
  );
}

/** A ship on its way up, with the light that it leaves behind. */
function flying(colour: ShipColour, x: number, y: number, height: number): string {
  const width = height * 0.79;
  const trail = ellipse(
    0,
    height * 0.95,
    width * 0.2,
    height * 0.62,
    downward([0, '#bff0ff', 0.9], [0.4, '#2f8bff', 0.55], [1, '#2f4bff', 0]),
  );
  return at(
    x,
    y,
    layers(
      ellipse(0, 0, width, height * 0.8, outward({}, [0, '#6fb4ff', 0.34], [1, '#6fb4ff', 0])),
      blurred(trail, 2.4, [-width * 0.3, height * 0.3, width * 0.6, height * 1.3]),
      at(-width / 2, -height / 2, ship(width, height, colour)),
    ),
    { turn: 14 },
  );
}

/** Calm stars: the game stands before them in a wide window. */
export function surroundings(width: number, height: number): string {
  return layers(
    rect([0, 0, width, height], 0, downward('#120d47', [0.5, '#1d1363'], '#0a0730')),
    glow(width * 0.12, height * 0.3, width * 0.24, height * 0.5, '#8a2fb8', 0.35),
    glow(width * 0.88, height * 0.66, width * 0.24, height * 0.5, '#1f7ad8', 0.32),
    dimStars(width, height, 260, 6),
  );
}
