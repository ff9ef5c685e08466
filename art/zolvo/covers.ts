// The picture of the loading screen, and the one that lies beside the game in a wide window.
import { chance } from '../kit/random.ts';
import { glow } from '../kit/scenery/sky.ts';
import { at, downward, layers, rect } from '../kit/svg.ts';
import { floating, flying } from './flying.ts';
import { planet } from './planets.ts';
import { depths, dimStars, starField } from './sky.ts';

/** The loading screen: three ships break out of the belt of rocks. */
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
    const y = line(along) + random.between(-46, 46);
    const look = { scale: random.between(0.4, 0.75), turn: random.between(0, 360), haze: 0.45 - i / 100 };
    return floating(6 + Math.floor(random() * 10), along * width, y, look);
  });
  return layers(
    crowd,
    floating(2, 24, 196, { scale: 0.72, turn: 20 }),
    floating(4, 336, 248, { scale: 0.8, turn: 50 }),
    floating(3, 352, 470, { scale: 0.9, turn: -16 }),
    floating(6, 42, 452, { scale: 0.9, turn: 130 }),
    floating(9, 256, 150, { scale: 0.8 }),
  );
}

/** Calm stars, seen on both sides of the game in a wide window. */
export function surroundings(width: number, height: number): string {
  return layers(
    rect([0, 0, width, height], 0, downward('#120d47', [0.5, '#1d1363'], '#0a0730')),
    glow(width * 0.12, height * 0.3, width * 0.24, height * 0.5, '#8a2fb8', 0.35),
    glow(width * 0.88, height * 0.66, width * 0.24, height * 0.5, '#1f7ad8', 0.32),
    dimStars(width, height, 260, 6),
  );
}
