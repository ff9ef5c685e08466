// Things of our own drawing before a backdrop. Each is drawn about the middle of its foot, 100 high and up to
// 140 wide, and gets the house finish as a whole.
import { type Finish, finished } from '../../../kit/finish.ts';
import { backdrop, type Habitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';

export type Drawings<Name extends string> = Record<Name, () => string>;

interface Placing extends Partial<Finish> {
  seed?: number;
  /** Height of the thing, and where it stands, as shares of the picture's. */
  tall?: number;
  foot?: number;
}

export function toy(x: number, foot: number, height: number, drawing: string, finish: Partial<Finish> = {}) {
  const scale = height / 100;
  return finished(at(x, foot, drawing, { scale }), {
    size: height,
    box: [x - height * 0.75, foot - height * 1.05, height * 1.5, height * 1.1],
    outline: 2.2,
    ...finish,
  });
}

/** Draws one of the things by its name, all of them in the same place. */
export const toys =
  <Name extends string>(
    drawings: Drawings<Name>,
    place: Habitat | View,
    look: Placing = {},
  ): Draw<[name: Name]> =>
  (width, height, name) => {
    const { seed = 1, tall = 0.84, foot = 0.93, ...finish } = look;
    return layers(
      typeof place === 'string'
        ? backdrop(width, height, place, seed)
        : place(width, height) + contactShadow(width / 2, height * 0.92, height * 0.7, 0.3),
      toy(width / 2, height * foot, height * tall, drawings[name](), finish),
    );
  };
