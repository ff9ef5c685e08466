// Somebody looks out of an egg that has just cracked.
import { type AnimalName, animal } from '../../../kit/animals/herd.ts';
import { farHabitat } from '../../../kit/scenery/habitats.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, clipped, downward, layers, path, rect } from '../../../kit/svg.ts';
import { cardPart } from './specimen.ts';

const bowl =
  'M-46 -48L-33 -58L-23 -47L-12 -57L0 -46L12 -57L23 -47L33 -58L46 -48C48 -20 30 0 0 0C-30 0 -48 -20 -46 -48Z';
const cap = 'M-28 8C-27 -14 -14 -26 0 -26C14 -26 27 -14 28 8L18 0L9 11L0 1L-9 11L-18 0Z';

/** Where the head lies over the standpoint, on which the cap of the shell has stayed. */
const heads = {
  dog: [-2, -146],
  chick: [-14, -138],
  turtle: [-34, -118],
  penguin: [0, -146],
} satisfies Partial<Record<AnimalName, readonly [x: number, y: number]>>;

export const hatching: Draw<[name: keyof typeof heads]> = (width, height, name) => {
  const [x, foot, scale] = [width / 2, height * 0.96, 0.76];
  const [hx, hy] = heads[name];
  const shell = downward('#fffdf3', [0.6, '#f8ead0'], '#e0c39a');
  const drawing = animal(name, 'calm', { brows: 0.9, mouth: 0.7, smile: 1, look: [0.3, -0.2], tail: -1 });
  const inTheShell =
    rect([0, -20, width, foot - 42], 0, '#000') + rect([x - 40, 0, 80, foot - 12], 0, '#000');
  return layers(
    farHabitat(width, height, 'meadow', name.length),
    contactShadow(x, foot, 104, 0.35),
    clipped(inTheShell, at(x - hx * scale * 0.7, foot - 6, drawing, { scale })),
    cardPart(at(x, foot, path(bowl, shell))),
    cardPart(at(x + hx * scale * 0.3, foot - 2 + hy * scale, path(cap, shell), { turn: -8 })),
  );
};
