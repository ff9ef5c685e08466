// Flags on a golden pole, all in the same wind.
import { flyingFlag } from '../../../kit/flying-flag.ts';
import { backdrop } from '../../../kit/scenery/habitats.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { layers } from '../../../kit/svg.ts';

/** By the country's two-letter code. */
export const flying: Draw<[code: string]> = (width, height, code) => {
  const [clothWidth, clothHeight] = [height * 0.96, height * 0.72];
  const left = (width - clothWidth) / 2 + 5;
  return layers(
    backdrop(width, height, 'meadow', 2),
    flyingFlag(code, [left, height * 0.13, clothWidth, clothHeight], height * 1.1),
  );
};
