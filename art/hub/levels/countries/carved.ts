// Silhouettes from game-icons as statues.
import { clayThing } from '../../../kit/package-art.ts';
import type { Habitat } from '../../../kit/scenery/habitats.ts';
import { staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';

/** Moulded in one colour, or each in its own. */
export const moulded =
  (
    place: Habitat,
    colour: string,
    seed = 1,
  ): Draw<[shown: string | readonly [name: string, colour: string]]> =>
  (width, height, shown) => {
    const [name, own] = typeof shown === 'string' ? [shown, colour] : shown;
    return staged(width, height, place, (size) => clayThing(name, size, own, { outline: 2.2 }), {
      seed,
      size: 0.8,
    });
  };
