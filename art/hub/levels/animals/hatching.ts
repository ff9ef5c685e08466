// An animal looks out of an egg that has just cracked.
import { type AnimalName, animal } from '../../../kit/animals/herd.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart } from './specimen.ts';

const bowl =
  'M-46 -48L-33 -58L-23 -47L-12 -57L0 -46L12 -57L23 -47L33 -58L46 -48C48 -20 30 0 0 0C-30 0 -48 -20 -46 -48Z';
const cap = 'M-28 8C-27 -14 -14 -26 0 -26C14 -26 27 -14 28 8L18 0L9 11L0 1L-9 11L-18 0Z';

interface Hatchling {
  /** The top of the animal's head, seen from the point on which it stands: there the shell's cap lies. */
  crown: readonly [x: number, y: number];
  /** How far the animal is moved aside, so that all of it fits into the shell. */
  aside: number;
  /** How much higher it sits, if it could not see over the rim otherwise. */
  up?: number;
  scale?: number;
}

const hatchlings = {
  dog: { crown: [-2, -146], aside: 1 },
  chick: { crown: [-14, -138], aside: 5 },
  turtle: { crown: [-34, -118], aside: 3, up: 24, scale: 0.64 },
  penguin: { crown: [0, -146], aside: 0 },
} satisfies Partial<Record<AnimalName, Hatchling>>;

export const hatching: Draw<[name: keyof typeof hatchlings]> = (width, height, name) => {
  const { crown, aside, up = 0, scale = 0.76 }: Hatchling = hatchlings[name];
  const [x, foot] = [width / 2, height * 0.96];
  const inTheShell =
    rect([0, -20, width, foot - 46], 0, '#000') + rect([x - 43, 0, 86, foot - 20], 0, '#000');
  const shell = downward('#fffdf3', [0.6, '#f8ead0'], '#e0c39a');
  const drawing = animal(name, 'calm', { brows: 0.9, mouth: 0.7, smile: 1, look: [0.3, -0.2], tail: -1 });
  return layers(
    farHabitat(width, height, 'meadow', name.length),
    contactShadow(x, foot, 104, 0.35),
    clipped(inTheShell, at(x + aside, foot - 6 - up, drawing, { scale })),
    cardPart(at(x, foot, path(bowl, shell))),
    cardPart(
      at(x + aside + crown[0] * scale, foot - 2 - up + crown[1] * scale, path(cap, shell), { turn: -8 }),
    ),
  );
};
