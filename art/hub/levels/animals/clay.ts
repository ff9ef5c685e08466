// Animals modelled in clay, for what the other package lacks.
import { colours } from '../../../kit/colour.ts';
import { clayThing } from '../../../kit/package-art.ts';
import { staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';

export const inClay: Draw<[name: string]> = (width, height, name) =>
  staged(width, height, 'rays', (size) => clayThing(name, size, colours.orange), { seed: 5, size: 0.82 });
