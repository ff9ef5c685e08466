// Who comes with presents in winter.
import { thing } from '../../../kit/package-art.ts';
import { staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';

/** Noto drawings; the witch has her broom with her. */
const bringers = {
  witch: (size: number) =>
    layers(
      at(size * 0.5, size * 0.12, thing('broom', size * 0.86, { outline: 2.2 })),
      at(-size * 0.1, 0, thing('mage', size, { outline: 2.2 })),
    ),
  santa: (size: number) => thing('santa-claus', size, { outline: 2.2 }),
  goat: (size: number) => thing('goat', size, { outline: 2.2 }),
  camel: (size: number) => thing('two-hump-camel', size, { outline: 2.2 }),
};

export const giftBringer: Draw<[name: keyof typeof bringers]> = (width, height, name) =>
  staged(width, height, 'rays', bringers[name], { seed: 3, size: 0.8 });
