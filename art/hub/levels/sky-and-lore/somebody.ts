// Draws by name, in a square of `size`: an animal, a figure of this file, or else a ready drawing.
import { type AnimalName, animalPicture, everyAnimal } from '../../../kit/animals/herd.ts';
import type { Mood } from '../../../kit/animals/pose.ts';
import { type Finish, finished } from '../../../kit/finish.ts';
import { flatThing, thing } from '../../../kit/package-art.ts';
import { cast, type Person } from '../../../kit/people/cast.ts';
import { person } from '../../../kit/people/person.ts';
import { personAt } from '../../../kit/people/whole-person.ts';
import { starPath } from '../../../kit/shapes.ts';
import { castIn } from '../../../kit/silhouette.ts';
import { at, downward, layers, mirrored, path, rect } from '../../../kit/svg.ts';

export type Tones = readonly [shade: string, light: string];
export const marble: Tones = ['#5f5468', '#ffffff'];
export const skin: Tones = ['#b84f2c', '#ffe6ca'];

/** A part of the body, which the package paints yellow, in another material. */
export const bodyPart = (name: string, size: number, tones: Tones, finish: Partial<Finish> = {}): string =>
  finished(castIn(tones, flatThing(name, size), [0, 0, size, size]), { size, ...finish });

const own: Record<string, (size: number) => string> = {
  ear: (size) => bodyPart('ear', size, skin),
  fairy,
  genie,
};

const isAnimal = (name: string): name is AnimalName => everyAnimal.some((known) => known === name);

export function somebody(name: string, size: number, mood: Mood = 'glad'): string {
  if (own[name]) return own[name](size);
  return isAnimal(name) ? animalPicture(size, size, name, mood) : thing(name, size);
}

/** The genie out of a lamp: where others have legs he has smoke. */
function genie(size: number): string {
  const blue = '#62c3f7';
  const smoke = path(
    'M78 268Q150 292 222 268C236 326 204 356 170 362C142 368 146 384 174 392C120 402 86 376 110 350C84 336 68 310 78 268Z',
    downward('#3f9fe8', '#a9e0ff'),
  );
  const who: Person = {
    ...cast.max,
    skin: blue,
    hair: '#3a2a6a',
    jacket: '#9a4fe0',
    trim: '#ffc61f',
    shirt: blue,
    accent: '#ffc61f',
  };
  const figure = person(who, 'greet');
  const scale = size / 376;
  const placed = at((size - 300 * scale) / 2, -16 * scale, figure + smoke, { scale });
  return finished(placed, { size, outline: 1.8, light: 0, shade: 0 });
}

/** Nina with wings and a wand. */
function fairy(size: number): string {
  const wand = layers(
    rect([-3, -58, 6, 76], 3, '#c98a4a'),
    path(starPath(0, -64, 26), { fill: '#ffd23b', stroke: '#a8660f', strokeWidth: 3 }),
  );
  const wing = layers(
    path('M52 46C66 8 104 2 100 26C98 44 76 52 56 52Z', {
      fill: '#bff0ff',
      stroke: '#ffffff',
      strokeWidth: 2.4,
    }),
    path('M54 52C76 54 90 66 82 78C72 88 58 70 52 58Z', {
      fill: '#d9c8ff',
      stroke: '#ffffff',
      strokeWidth: 2.4,
    }),
  );
  const wings = at(0, 0, layers(wing, mirrored(100, wing)), { scale: size / 100 });
  const dress = { ...cast.nina, jacket: '#ff8fc4', trim: '#d8508f', accent: '#ffe35a', hair: '#ffb52e' };
  const skirt = path(
    'M92 296H208Q244 350 252 400Q236 416 218 402Q200 418 184 404Q166 420 150 404Q134 420 116 404Q100 418 82 402Q64 416 48 400Q56 350 92 296Z',
    '#ff8fc4',
  );
  return layers(
    finished(wings, { size, outline: 2 }),
    personAt(
      size / 2,
      size * 0.98,
      size * 0.98,
      dress,
      {
        tilt: -4,
        mouth: 21,
        smile: 10,
        open: 0.5,
        right: { x: 268, y: 196, hand: 'fist', holds: wand, at: 'front' },
      },
      { worn: skirt },
    ),
  );
}
