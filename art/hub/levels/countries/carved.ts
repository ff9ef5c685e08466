// Silhouettes from game-icons as statues, arms and plants.
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { clayThing, flatIcon } from '../../../kit/package-art.ts';
import { backdrop, type Habitat } from '../../../kit/scenery/habitats.ts';
import { staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, downward, layers, path } from '../../../kit/svg.ts';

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

/** A beast in gold on a shield. */
export const arms: Draw<[beast: string]> = (width, height, beast) => {
  const shield = 'M-46 -48H46V4C46 30 24 44 0 54C-24 44 -46 30 -46 4Z';
  const inner = 'M-39 -41H39V4C39 25 20 37 0 46C-20 37 -39 25 -39 4Z';
  const [x, y, scale] = [width / 2, height * 0.48, height * 0.0083];
  const blue = '#2f6fd8';
  const plate = layers(
    path(shield, downward('#fff0a0', '#ffc22a', '#d98212')),
    path(inner, across(lit(blue, 0.08), blue, lit(blue, -0.1))),
  );
  return layers(
    backdrop(width, height, 'rays', 4),
    finished(at(x, y, plate, { scale }), { size: 130, box: [0, 0, width, height], outline: 2.2 }),
    at(x - 29 * scale, y - 33 * scale, flatIcon(beast, 58 * scale, '#1f3f8f')),
    at(x - 30 * scale, y - 34.4 * scale, flatIcon(beast, 58 * scale, '#ffe27a')),
  );
};
