// Signs at the roadside.
import { lit } from '../../../kit/colour.ts';
import { finished } from '../../../kit/finish.ts';
import { silhouette } from '../../../kit/package-art.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, downward, layers, rect } from '../../../kit/svg.ts';

const yellow = '#ffcb1f';

/** A yellow diamond on a post that warns of an animal, by its game-icons name. */
export const animalsAhead: Draw<[animal: string]> = (width, height, animal) => {
  const plate = (side: number, colour: string) =>
    at(width / 2, height * 0.45, rect([-side / 2, -side / 2, side, side], side * 0.1, colour), { turn: 45 });
  const shape = height * 0.43;
  return layers(
    backdrop(width, height, 'desert', 2),
    finished(
      layers(
        rect([width / 2 - 4, height * 0.4, 8, height * 0.7], 2, across('#c9d3e2', '#7f8aa5')),
        plate(height * 0.585, downward(lit(yellow, 0.06), yellow)),
        plate(height * 0.53, '#33234a'),
        plate(height * 0.5, downward(lit(yellow, 0.06), yellow)),
      ),
      { size: 120, box: [0, 0, width, height], outline: 2.2 },
    ),
    at(width / 2 - shape / 2, height * 0.45 - shape / 2, silhouette(animal, shape, '#33234a')),
  );
};
