// Glasses from many times, worn by animals.
import { type AnimalName, smallAnimal } from '../../../kit/animals/herd.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, circle, d, downward, layers, type Paint, type Point, path } from '../../../kit/svg.ts';
import { places } from '../places.ts';
import { glossy } from './stage.ts';

interface Eyewear {
  frame: () => string;
  lenses?: readonly (readonly [x: number, y: number, radius: number])[];
  /** The point of the frame that lies between the eyes. */
  bridge: Point;
}

const golden = { stroke: '#d9962a', strokeWidth: 8 };
const rim = (paint: Paint) => (x: number, y: number, radius: number) => circle(x, y, radius, paint);
const pair = (lenses: NonNullable<Eyewear['lenses']>, paint: Paint) =>
  lenses.map((lens) => rim(paint)(...lens));

const pinceNez = [
  [-46, 0, 33],
  [46, 0, 33],
] as const;
const lorgnette = [
  [-46, 0, 32],
  [40, 0, 32],
] as const;
const riveted = [
  [-46, 0, 34],
  [46, 0, 34],
] as const;

const glasses = {
  slits: {
    frame: () =>
      layers(
        path('M-84 -6L-101 -12M84 -6L101 -12', { stroke: '#8a5a34', strokeWidth: 9 }),
        path(
          'M-90 -14C-64 -36 -30 -34 0 -26C30 -34 64 -36 90 -14C92 8 76 30 48 32C28 32 18 18 0 10C-18 18 -28 32 -48 32C-76 30 -92 8 -90 -14Z',
          downward('#fff6e0', '#dcc39a'),
        ),
        path('M-74 -2H-20M20 -2H74', { stroke: '#3b2a20', strokeWidth: 7 }),
        path('M-70 14l6 4M-56 18l6 4M70 14l-6 4M56 18l-6 4', { stroke: '#b8935c', strokeWidth: 3 }),
      ),
    bridge: [0, -2],
  },
  pinceNez: {
    frame: () =>
      layers(
        path('M78 4C100 20 96 50 108 66', { stroke: '#d9962a', strokeWidth: 4, strokeDasharray: '1 7' }),
        path('M-14 -8C-8 -26 8 -26 14 -8', golden),
        pair(pinceNez, golden),
      ),
    lenses: pinceNez,
    bridge: [0, 0],
  },
  lorgnette: {
    frame: () =>
      layers(
        path('M68 18L112 76', { stroke: '#8a2f4f', strokeWidth: 13 }),
        circle(112, 76, 9, '#ffd23f'),
        path('M-16 -6Q-4 -18 10 -6', golden),
        pair(lorgnette, golden),
      ),
    lenses: lorgnette,
    bridge: [-3, 0],
  },
  riveted: {
    frame: () =>
      layers(
        [-1, 1].map((side) => path(d`M${side * 30} -26L0 -66`, { stroke: '#a8703a', strokeWidth: 14 })),
        pair(riveted, { stroke: '#a8703a', strokeWidth: 12 }),
        circle(0, -66, 7, '#ffd98a'),
      ),
    lenses: riveted,
    bridge: [0, 0],
  },
} satisfies Record<string, Eyewear>;

const glass = (x: number, y: number, radius: number) =>
  layers(
    circle(x, y, radius, { fill: '#d9f1ff', fillOpacity: 0.28 }),
    path(d`M${x - 22} ${y + 2}L${x + 2} ${y - 22}`, { stroke: '#fff', strokeWidth: 5, strokeOpacity: 0.75 }),
  );

const wearers: readonly AnimalName[] = ['owl', 'bear', 'penguin', 'hedgehog'];

/**
 * How much larger the guests are drawn than usual, so that their glasses are seen well, and their ears, too.
 */
const NEARNESS = 1.2;

/**
 * A guest with glasses on. All guests have their eyes 102 above the ground and 22 to either side, far closer
 * together than the lenses, so the glasses are drawn at half their size.
 */
export const eyewear: Draw<[name: keyof typeof glasses, guest: number]> = (width, height, name, guest) => {
  const { frame, lenses = [], bridge }: Eyewear = glasses[name];
  return layers(
    places.shop.view(width, height),
    at(
      width / 2,
      height * 0.6 + 102 * NEARNESS,
      layers(
        smallAnimal(wearers[guest]!, 'calm', { brows: 1, smile: 1 }, 1.2),
        at(
          -bridge[0] * 0.5,
          -102 - bridge[1] * 0.5,
          layers(
            lenses.map((lens) => glass(...lens)),
            glossy(frame()),
          ),
          { scale: 0.5 },
        ),
      ),
      { scale: NEARNESS },
    ),
  );
};
