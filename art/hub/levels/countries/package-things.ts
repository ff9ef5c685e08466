// Ready drawings, by their Noto names.
import { thing } from '../../../kit/package-art.ts';
import type { Habitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { type Staging, staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';
import type { View } from '../places/place.ts';

const glossy = (name: string) => (size: number) => thing(name, size, { outline: 2.2 });

export const ready =
  (place: Habitat, staging: Staging = {}): Draw<[name: string]> =>
  (width, height, name) =>
    staged(width, height, place, glossy(name), staging);

/** The same in a place of ours. */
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
