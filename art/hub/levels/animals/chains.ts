// Who eats whom, with somebody in the middle.
import { colours } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import { at, layers, path } from '../../../kit/svg.ts';
import { animal } from './living.ts';
import { cardPart, farOff, wholeCard } from './specimen.ts';

const arrow = (x: number) => path(`M${x} 94h12v-9l15 15l-15 15v-9h-12Z`, colours.yellow);

export const foodChain = wholeCard((middle: string) =>
  layers(
    farOff('meadow', 6),
    at(0, 70, thing('cricket', 62)),
    cardPart(arrow(58) + arrow(164)),
    at(82, 48, animal(middle, 88)),
    at(190, 68, thing('snake', 62)),
  ),
);
