// Ready drawings, by their Noto names.
import { thing } from '../../../kit/package-art.ts';
import type { Habitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { type Staging, staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';
import { indoors } from '../places/rooms.ts';

const glossy = (name: string) => (size: number) => thing(name, size, { outline: 2.2 });

export const ready =
  (place: Habitat, staging: Staging = {}): Draw<[name: string]> =>
  (width, height, name) =>
    staged(width, height, place, glossy(name), staging);

/** Clothes on a rail in a shop. */
export const onRail: Draw<[name: string]> = (width, height, name) => {
  const side = height * 0.84;
  const [x, top] = [width * 0.45, height * 0.15];
  const steel = { stroke: '#8f84ba', strokeWidth: 3.4 };
  return layers(
    indoors('shop', 2)(width, height),
    rect([-4, height * 0.045, width + 8, 6], 3, downward('#f1eef9', '#8f84ba')),
    path(d`M${x} ${top + 5}V${top - 3}q9 -4 6 -11q-6 -7 -12 0`, steel),
    path(d`M${x - 26} ${top + 17}L${x} ${top + 3}L${x + 26} ${top + 17}`, { ...steel, strokeWidth: 6 }),
    at(x - side / 2, top - height * 0.01, glossy(name)(side)),
  );
};

/** A ready drawing before a ground that is drawn here. */
export const readyAt =
  (ground: View, { size = 0.8, foot = 0.93, middle = 0.5 }: Staging = {}): Draw<[name: string]> =>
  (width, height, name) => {
    const side = height * size;
    return layers(
      ground(width, height),
      contactShadow(width * middle, height * 0.92, side * 0.9, 0.3),
      at(width * middle - side / 2, height * foot - side, glossy(name)(side)),
    );
  };
