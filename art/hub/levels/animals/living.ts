// Animals in the places where they live, alone or two by two.
import { thing } from '../../../kit/package-art.ts';
import { farHabitat, type Habitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { flower, grass, tuft } from '../../../kit/scenery/plants.ts';
import { afloat, sea } from '../../../kit/scenery/sea.ts';
import { cloud, glow, sky, sun } from '../../../kit/scenery/sky.ts';
import { type Staging, staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';
import { isPlush, plush } from './plush.ts';
import { reindeer } from './reindeer.ts';
import { seaTurtle } from './sea-turtle.ts';

/** Close relatives of what the package has. */
const relatives: Record<string, (size: number) => string> = { reindeer, 'sea-turtle': seaTurtle };

/** A whole animal in a square of `size`. */
export function animal(name: string, size: number): string {
  if (isPlush(name)) return plush(name, size);
  return (relatives[name] ?? ((side) => thing(name, side)))(size);
}

const seedOf = (name: string) => name.length + name.charCodeAt(0);

export const living =
  (place: Habitat, staging: Staging = {}): Draw<[name: string]> =>
  (width, height, name) =>
    staged(width, height, place, (size) => animal(name, size), { seed: seedOf(name), ...staging });

/** Above the sand of the reef. */
export const swimming = living('water', { foot: 0.9, size: 0.8 });

/** Among the flowers of a summer meadow. */
export const inFlowers: Draw<[name: string]> = (width, height, name) => {
  const ground = height * 1.02;
  const bloom = (x: number, up: number, radius: number, colour: string) =>
    flower(width * x, height * (1 - up), height * radius, colour);
  return layers(
    living('meadow', { size: 0.78, foot: 0.94 })(width, height, name),
    tuft(width * 0.05, ground, height * 0.3, '#3fa83a', 3),
    tuft(width * 0.17, ground, height * 0.2, '#58bd3e', 5),
    tuft(width * 0.95, ground, height * 0.28, '#3fa83a', 7),
    tuft(width * 0.83, ground, height * 0.18, '#58bd3e', 9),
    bloom(0.07, 0.27, 0.07, '#ff6fae'),
    bloom(0.15, 0.12, 0.055, '#ffffff'),
    bloom(0.93, 0.25, 0.065, '#ffffff'),
    bloom(0.86, 0.1, 0.055, '#ff9326'),
  );
};

/** Rocked by a calm evening sea. */
export const onTheWaves: Draw<[name: string]> = (width, height, name) => {
  const line = height * 0.4;
  return layers(
    sky(width, height, [0, '#6a7be0'], [0.25, '#ffb3a0'], [0.4, '#ffe3a6']),
    sun(width * 0.5, line, height * 0.07, { reach: width, rays: 0.3 }),
    cloud(width * 0.02, height * 0.08, width * 0.26, 4, { top: '#ffe9dc', foot: '#f7a9b0' }),
    cloud(width * 0.74, height * 0.03, width * 0.24, 7, { top: '#ffe9dc', foot: '#f7a9b0' }),
    sea([0, line, width, height - line], { far: '#ffc2a0', near: '#3f6fd0', glints: 26, seed: seedOf(name) }),
    glow(width * 0.5, line, width * 0.4, height * 0.16, '#fff0b8', 0.6),
    afloat(width * 0.5, height * 0.84, height * 0.8, animal(name, height * 0.8), 0.16),
  );
};

/** Two that meet, left and right. */
export const meeting: Draw<[{ place: Habitat; left: string; right: string }]> = (
  width,
  height,
  { place, left, right },
) => {
  const size = height * 0.66;
  const stand = (x: number, name: string) => {
    const grown = size * (name === 'polar-bear' ? 1.28 : 1);
    return layers(
      contactShadow(width * x, height * 0.92, grown * 0.8, 0.35),
      at(width * x - grown / 2, height * 0.94 - grown, animal(name, grown)),
    );
  };
  return layers(farHabitat(width, height, place, seedOf(left)), stand(0.27, left), stand(0.73, right));
};

/** Horns first: the rest is in the tall grass. */
export const inTallGrass: Draw<[name: string]> = (width, height, name) =>
  layers(
    farHabitat(width, height, 'meadow', seedOf(name)),
    at(width / 2 - height * 0.5, height * 0.08, animal(name, height)),
    grass(0, width, height * 1.02, 52, '#2f8f3a', { height: height * 0.36, seed: 3 }),
    grass(0, width, height * 1.04, 52, '#5cbd3e', { height: height * 0.27, seed: 8 }),
  );
