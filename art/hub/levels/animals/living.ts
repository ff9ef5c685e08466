// Animals in the places where they live, alone or two by two.

import { eyes } from '../../../kit/animals/face.ts';
import { type AnimalName, animal, animalPicture } from '../../../kit/animals/herd.ts';
import { type Mood, type Pose, posed } from '../../../kit/animals/pose.ts';
import { type SnakeName, snake } from '../../../kit/animals/reptiles.ts';
import { thing } from '../../../kit/package-art.ts';
import { farHabitat, type Habitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { flower, grass, tuft } from '../../../kit/scenery/plants.ts';
import { sea, wake } from '../../../kit/scenery/sea.ts';
import { cloud, glow, sky, sun } from '../../../kit/scenery/sky.ts';
import { heartPath } from '../../../kit/shapes.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, clipped, d, downward, ellipse, layers, path, rect } from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';
import { cardPart, snoring } from './specimen.ts';

export interface Life {
  mood?: Mood;
  change?: Partial<Pose>;
  /** Drawn behind the animal and, with `before`, in front of it: the same on all four cards. */
  behind?: View;
  before?: View;
  /** The animal has nothing under its feet for a shadow to fall on. */
  aloft?: true;
  /** Where the animal stands and how large it is, as shares of the picture. */
  middle?: number;
  foot?: number;
  size?: number;
}

const seedOf = (name: string) => name.length + name.charCodeAt(0);

/** An animal in its place, as large as there is room, its feet at the foot of the picture. */
export const living =
  (place: Habitat, life: Life = {}): Draw<[name: AnimalName]> =>
  (width, height, name) => {
    const { mood = 'glad', change, behind, before, aloft, middle = 0.5, foot = 0.99, size = 0.95 } = life;
    const [w, h] = [width * size * 0.94, height * size];
    return layers(
      farHabitat(width, height, place, seedOf(name)),
      behind?.(width, height),
      place !== 'water' && !aloft && contactShadow(width * middle, height * foot - 6, h * 0.86, 0.35),
      at(width * middle - w / 2, height * foot - h, animalPicture(w, h, name, mood, change)),
      before?.(width, height),
    );
  };

/** An animal that swims above the sand of a reef. */
export const swimming = living('water', { foot: 0.93, size: 0.84 });

/** An animal among the flowers of a summer meadow. */
export const inFlowers = living('meadow', {
  before: (width, height) => {
    const ground = height * 1.02;
    const bloom = (x: number, up: number, radius: number, colour: string) =>
      flower(width * x, height * (1 - up), height * radius, colour);
    return layers(
      tuft(width * 0.05, ground, height * 0.3, '#3fa83a', 3),
      tuft(width * 0.17, ground, height * 0.2, '#58bd3e', 5),
      tuft(width * 0.95, ground, height * 0.28, '#3fa83a', 7),
      tuft(width * 0.83, ground, height * 0.18, '#58bd3e', 9),
      bloom(0.07, 0.27, 0.07, '#ff6fae'),
      bloom(0.15, 0.12, 0.055, '#ffffff'),
      bloom(0.93, 0.25, 0.065, '#ffffff'),
      bloom(0.86, 0.1, 0.055, '#ff9326'),
    );
  },
});

/** An animal in tall grass, which hides its legs and leaves its horns in sight. */
export const inTallGrass = living('meadow', {
  mood: 'calm',
  change: { look: [0.5, 0.1], brows: 0.6 },
  before: (width, height) =>
    layers(
      grass(0, width, height * 1.02, 52, '#2f8f3a', { height: height * 0.34, seed: 3 }),
      grass(0, width, height * 1.04, 52, '#5cbd3e', { height: height * 0.24, seed: 8 }),
    ),
});

/** An animal asleep in the snow. */
export const asleepInTheSnow = living('ice', {
  mood: 'asleep',
  size: 1.14,
  before: (width, height) =>
    layers(
      path(
        d`M0 ${height}V${height * 0.9}Q${width * 0.14} ${height * 0.8} ${width * 0.3} ${height * 0.91}T${width * 0.62} ${height * 0.92}T${width} ${height * 0.86}V${height}Z`,
        downward('#ffffff', '#cfe6f7'),
      ),
      snoring(width * 0.68, height * 0.34),
    ),
});

const bough: View = (width, height) => {
  const y = height * 0.9;
  return cardPart(
    path(
      d`M-10 ${y + 2}Q${width * 0.3} ${y - 6} ${width * 0.6} ${y}T${width + 10} ${y - 6}V${y + 10}Q${width * 0.6} ${y + 16} ${width * 0.3} ${y + 8}T-10 ${y + 18}Z`,
      downward('#a8714a', '#6d4330'),
    ),
    path(
      d`M${width * 0.82} ${y}q6 -26 30 -22q-6 22 -30 22ZM${width * 0.14} ${y}q-24 -4 -26 -24q24 2 26 24Z`,
      '#6fc04a',
    ),
  );
};
export const onABranch = living('forest', { behind: bough, aloft: true, foot: 0.97, size: 0.92 });

// ---- places with something to do

/** Two eyes in the dark of a hole. */
const burrow: View = (width, height) => {
  const [x, y] = [width * 0.1, height * 0.96];
  return layers(
    cardPart(ellipse(x, y, width * 0.19, height * 0.42, downward('#b5814f', '#7d5136'))),
    ellipse(x, y, width * 0.125, height * 0.3, downward('#1c1020', '#3b2430')),
    at(
      x,
      y - height * 0.12,
      eyes({ x: 22, y: 0, iris: '#ffb52e', lid: '#2a1a24' }, posed('scared', { look: [0.8, -0.4] })),
      {
        scale: 0.36,
      },
    ),
  );
};
export const atTheBurrow = living('meadow', {
  behind: burrow,
  middle: 0.6,
  size: 0.9,
  change: { look: [-0.9, 0.3] },
});

/** A hut with a heart in its door. */
const privy: View = (width, height) => {
  const [x, foot, w, h] = [width * 0.86, height * 0.9, width * 0.2, height * 0.68];
  const planks = [0.25, 0.5, 0.75].map((share) => d`M${x - w / 2 + w * share} ${foot - h}V${foot}`).join('');
  return layers(
    cardPart(
      rect([x - w / 2, foot - h, w, h], 2, downward('#d99a5c', '#a8683a')),
      path(
        d`M${x - w * 0.66} ${foot - h + 4}L${x} ${foot - h - 20}L${x + w * 0.66} ${foot - h + 4}Z`,
        '#c2503a',
      ),
    ),
    path(planks, { stroke: '#7a4628', strokeWidth: 1.8, strokeOpacity: 0.6 }),
    path(heartPath(x, foot - h * 0.7, w * 0.34), '#3b2430'),
  );
};
export const atThePrivy = living('jungle', {
  behind: privy,
  middle: 0.42,
  before: (width, height) => at(width * 0.03, height * 0.72, thing('roll-of-paper', height * 0.26)),
});

/** A bird that sits proudly on its nest; the eggs aren't seen. */
export const brooding = living('meadow', {
  mood: 'calm',
  change: { legs: 0, brows: 0.7, smile: 1, mouth: 0.3 },
  size: 1.02,
  foot: 0.93,
  before: (width, height) => {
    const [x, y] = [width / 2, height * 0.8];
    const straws = Array.from({ length: 52 }, (_, i) => {
      const across = -80 + ((i * 37) % 160);
      const down = 6 + ((i * 11) % 30) * (1 - (across / 100) ** 2);
      return d`M${x + across - 12} ${y + down}l24 ${((i * 5) % 13) - 6}`;
    });
    return cardPart(
      path(
        d`M${x - 96} ${y - 6}Q${x} ${y + 16} ${x + 96} ${y - 6}C${x + 92} ${y + 46} ${x - 92} ${y + 46} ${x - 96} ${y - 6}Z`,
        '#c98a3a',
      ),
      path(straws.join(''), { stroke: '#f6d27a', strokeWidth: 3 }),
    );
  },
});

// ---- two together

/** Two animals that meet, one at the left and one at the right. */
export const meeting: Draw<[{ place: Habitat; left: AnimalName; right: AnimalName }]> = (
  width,
  height,
  { place, left, right },
) => {
  const [w, h] = [width * 0.52, height * 0.84];
  const stand = (x: number, name: AnimalName, look: number) =>
    layers(
      contactShadow(width * x, height * 0.94, w * 0.8, 0.35),
      at(
        width * x - w / 2,
        height * 0.98 - h,
        animalPicture(w, h, name, 'glad', { look: [look, 0], turn: look * 0.24 }),
      ),
    );
  return layers(farHabitat(width, height, place, seedOf(left)), stand(0.26, left, 1), stand(0.74, right, -1));
};

/** Half the distance between two sleepers whose paws meet. */
const reaches = { otter: 74, seal: 62, beaver: 66, penguin: 66 } satisfies Partial<
  Record<AnimalName, number>
>;

/** Two animals of a kind, asleep hand in hand on a calm evening sea. */
export const onTheWaves: Draw<[name: keyof typeof reaches]> = (width, height, name) => {
  const [line, level, scale] = [height * 0.4, height * 0.84, 0.62];
  const pose = { shut: 'asleep', tail: -1, wave: 0.9, smile: 0.6, brows: 0.2 } as const;
  const sleeper = (side: 1 | -1) => {
    const x = width / 2 + side * reaches[name] * scale;
    return layers(
      wake(x, level, 74),
      clipped(
        rect([x - 54, 0, 108, level], 0, '#000'),
        at(x, level + 24, animal(name, 'calm', { ...pose, tilt: side * 8 }), { scale }),
      ),
      ellipse(x, level + 2, 30, 4, { fill: '#fff', fillOpacity: 0.75 }),
    );
  };
  return layers(
    sky(width, height, [0, '#6a7be0'], [0.25, '#ffb3a0'], [0.4, '#ffe3a6']),
    sun(width * 0.5, line, height * 0.07, { reach: width, rays: 0.3 }),
    cloud(width * 0.02, height * 0.08, width * 0.26, 4, { top: '#ffe9dc', foot: '#f7a9b0' }),
    cloud(width * 0.74, height * 0.03, width * 0.24, 7, { top: '#ffe9dc', foot: '#f7a9b0' }),
    sea([0, line, width, height - line], { far: '#ffc2a0', near: '#3f6fd0', glints: 26, seed: seedOf(name) }),
    glow(width * 0.5, line, width * 0.4, height * 0.16, '#fff0b8', 0.6),
    sleeper(-1),
    sleeper(1),
    snoring(width * 0.76, height * 0.1),
  );
};

/** A snake coiled up in the sun. */
export const coiledSnake: Draw<[coat: SnakeName]> = (width, height, coat) =>
  layers(
    farHabitat(width, height, 'meadow', seedOf(coat)),
    contactShadow(width / 2, height * 0.95, width * 0.6, 0.35),
    at(width / 2, height * 0.95, snake(posed('calm', { mouth: 0.3, smile: 1 }), coat), { scale: 0.9 }),
  );
