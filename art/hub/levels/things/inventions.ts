// Things as they looked when they were new to the world, or as they are dug up.
import { mix } from '../../../kit/colour.ts';
import { flatIcon, flatThing, recoloured, thing } from '../../../kit/package-art.ts';
import { at, downward, layers, path } from '../../../kit/svg.ts';
import { glossy } from './stage.ts';
import { wheel } from './wheels.ts';

const inventions = {
  flute: () => at(-66, -66, thing('flute', 132)),
  wheel: () => wheel('solid'),
  /** A worn coin, struck by hand. */
  coin: () =>
    layers(
      glossy(
        path(
          'M-8 -66C22 -70 52 -52 62 -24C70 2 62 34 42 52C20 68 -14 68 -38 54C-62 38 -70 8 -62 -20C-54 -46 -34 -62 -8 -66Z',
          downward('#cdb78a', '#8f7448'),
        ),
      ),
      path(
        'M-6 -54C18 -58 42 -42 50 -20C56 2 50 26 34 42C14 54 -12 54 -32 44C-50 30 -56 8 -50 -16C-44 -38 -28 -50 -6 -54Z',
        {
          stroke: '#7d6238',
          strokeWidth: 2.4,
          strokeDasharray: '2 6',
        },
      ),
      at(-38, -38, flatIcon('owl', 78, '#6d542e')),
    ),
  key: () =>
    glossy(
      at(
        -62,
        -62,
        recoloured(flatThing('old-key', 124), (colour) => mix(colour, '#a06a34', 0.62)),
      ),
    ),
};

export const invention = (name: keyof typeof inventions): string => inventions[name]();
