// Animals, plants and what they leave behind.
import { thing } from '../../kit/package-art.ts';
import type { Habitat } from '../../kit/scenery/habitats.ts';
import { staged } from '../../kit/scenery/staged.ts';
import type { Draw } from '../../kit/sheet.ts';
import { type Level, level } from './level.ts';

const living =
  (place: Habitat): Draw<[name: string]> =>
  (width, height, name) =>
    staged(width, height, place, (size) => thing(name, size), { seed: name.length });

export const animals: Record<number, Level> = {
  1: level(living('savanna'), 'giraffe', 'zebra', 'elephant', 'rhinoceros'),
};
