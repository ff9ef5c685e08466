// Statues, moulded from game-icons in the colour of what they are made of.
import { clayThing } from '../../../kit/package-art.ts';
import { staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';

const materials = {
  moai: '#a9a2b4',
  'egyptian-sphinx': '#eab765',
  totem: '#d0703f',
  discobolus: '#f6efe6',
};

export const statue: Draw<[name: keyof typeof materials]> = (width, height, name) =>
  staged(width, height, 'meadow', (size) => clayThing(name, size, materials[name], { outline: 2.2 }), {
    seed: 2,
    size: 0.8,
  });
