// Ready drawings, by their Noto names.
import { thing } from '../../../kit/package-art.ts';
import type { Habitat } from '../../../kit/scenery/habitats.ts';
import { type Staging, staged } from '../../../kit/scenery/staged.ts';
import type { Draw } from '../../../kit/sheet.ts';

export const ready =
  (place: Habitat, staging: Staging = {}): Draw<[name: string]> =>
  (width, height, name) =>
    staged(width, height, place, (size) => thing(name, size, { outline: 2.2 }), staging);
