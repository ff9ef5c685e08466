// Deserts: places where hardly anything falls from the sky.
import { type AnimalName, animalPicture } from '../../../kit/animals/herd.ts';
import { lit } from '../../../kit/colour.ts';
import { blurred } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { contactShadow, downs, mountain } from '../../../kit/scenery/land.ts';
import { sky, sun } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';

interface Desert {
  sky: [string, string];
  ground: string;
  peaks: string;
  snow?: number;
  dweller: AnimalName;
  /** Package drawing of a plant that grows there. */
  plant?: string;
}

const deserts = {
  antarctica: {
    sky: ['#5fb4f2', '#e9f8ff'],
    ground: '#eaf6fd',
    peaks: '#b9dcf2',
    snow: 0.7,
    dweller: 'penguin',
  },
  sahara: { sky: ['#4fb8ef', '#ffe6b0'], ground: '#ffcf74', peaks: '#f0b860', dweller: 'fox' },
  gobi: { sky: ['#8fc3e0', '#fff0d0'], ground: '#d9b07a', peaks: '#b98f72', dweller: 'camel' },
  sonora: {
    sky: ['#ffb08a', '#ffe9c0'],
    ground: '#f0955a',
    peaks: '#c9603f',
    dweller: 'armadillo',
    plant: 'cactus',
  },
} satisfies Record<string, Desert>;

export const desert: Draw<[name: keyof typeof deserts]> = (width, height, name) => {
  const look: Desert = deserts[name];
  const scene = layers(
    sky(width, height, [0, look.sky[0]], [0.6, look.sky[1]]),
    sun(width * 0.84, height * 0.2, height * 0.065, { reach: width, rays: 0.3 }),
    mountain(width * 0.16, height * 0.7, width * 0.5, height * 0.42, look.peaks, {
      snow: look.snow,
      seed: 2,
    }),
    mountain(width * 0.8, height * 0.7, width * 0.46, height * 0.3, look.peaks, { snow: look.snow, seed: 4 }),
    downs(width, height * 0.62, height, height * 0.06, [lit(look.ground, 0.04), lit(look.ground, -0.08)], {
      seed: 3,
      hills: 3,
    }),
    downs(width, height * 0.76, height, height * 0.04, [look.ground, lit(look.ground, -0.14)], {
      seed: 5,
      hills: 3,
    }),
  );
  const size = height * 0.72;
  return layers(
    blurred(scene, height * 0.012, [0, 0, width, height]),
    contactShadow(width / 2, height * 0.9, size * 0.8, 0.35),
    look.plant && at(width * 0.68, height * 0.36, thing(look.plant, height * 0.5, { outline: 2.2 })),
    at((width - size) / 2, height * 0.94 - size, animalPicture(size, size, look.dweller, 'glad')),
  );
};
