// Those who bring presents in winter: Santa Claus, a witch, a goat or a camel, at the door with a present.
import { animalPicture } from '../../../kit/animals/herd.ts';
import { finished } from '../../../kit/finish.ts';
import { thing } from '../../../kit/package-art.ts';
import { cast, type Person } from '../../../kit/people/cast.ts';
import { person } from '../../../kit/people/person.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { doorstep } from '../sky-and-lore/grounds.ts';

const santa: Person = {
  ...cast.otto,
  hair: '#ffffff',
  brows: '#dfe6f4',
  beard: true,
  moustache: undefined,
  glasses: undefined,
  outfit: 'hoodie',
  jacket: '#e8363f',
  trim: '#ffffff',
  shirt: '#ffffff',
  accent: '#ffc61f',
};
const witch: Person = {
  ...cast.kate,
  hair: '#b9b2cc',
  hairStyle: 'bob',
  strawHat: undefined,
  skin: '#ffd9b8',
  eyes: '#6a4fc8',
  outfit: 'hoodie',
  jacket: '#6a4fa8',
  trim: '#4a3480',
  shirt: '#4a3480',
  accent: '#ff9326',
};

/** Hats about the middle of a head of the cast. */
const worn = (...parts: string[]) =>
  at(
    150,
    122,
    finished(layers(...parts), {
      size: 110,
      box: [-96, -176, 192, 160],
      outline: 2.8,
      light: 0.5,
      shade: 0.3,
      shadow: false,
    }),
    { scale: 1.12 },
  );
const redCap = () =>
  worn(
    path(
      'M-52 -46C-50 -96 -18 -124 20 -116C56 -108 78 -78 80 -50C66 -62 56 -70 46 -70L52 -46Z',
      downward('#ff5a50', '#d8263c'),
    ),
    rect([-62, -62, 124, 27], 13, downward('#ffffff', '#dfe6f4')),
    circle(80, -44, 15, '#ffffff'),
  );
const pointedHat = () =>
  worn(
    path(
      'M-50 -48C-42 -84 -24 -116 30 -130C43 -132 46 -120 37 -114C29 -108 31 -98 36 -86C42 -72 48 -60 50 -48Z',
      downward('#7a5fc4', '#4f3a94'),
    ),
    path('M-46 -64Q0 -48 47 -64L50 -46Q0 -30 -50 -46Z', '#ff9326'),
    path(
      'M-90 -40C-86 -56 -60 -52 -50 -48Q0 -32 50 -48C60 -52 86 -56 90 -40C70 -22 -70 -22 -90 -40Z',
      downward('#7a5fc4', '#4f3a94'),
    ),
  );

/** A person `size` high, about the middle of their feet. */
const guest = (figure: string) => (size: number) =>
  at(-size * 0.5, -size, at(0, 0, figure, { scale: size / 300 }));
const bringers = {
  witch: (size: number) =>
    layers(
      at(-size * 0.84, -size * 0.86, thing('broom', size * 0.8, { outline: 2.2 })),
      guest(person(witch, 'greet') + pointedHat())(size),
    ),
  santa: (size: number) => guest(person(santa, 'greet') + redCap())(size),
  goat: (size: number) => at(-size * 0.5, -size * 0.96, animalPicture(size, size * 0.98, 'goat', 'glad')),
  camel: (size: number) => at(-size * 0.5, -size * 0.96, animalPicture(size, size * 0.98, 'camel', 'glad')),
};

export const giftBringer: Draw<[name: keyof typeof bringers]> = (width, height, name) =>
  layers(
    doorstep(width, height),
    at(width * 0.46, height, bringers[name](height * 0.9)),
    at(width * 0.68, height * 0.56, thing('wrapped-gift', height * 0.42, { outline: 2.2 })),
  );
