// Things beside a cherry that stands for the Earth.
import { thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, layers } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { somebody } from './somebody.ts';

export const besideCherry: Draw<[name: string]> = (w, h, name) => {
  const [side, cherry] = [h * 0.82, h * 0.24];
  return layers(
    place('meadow', 8)(w, h),
    at(w * 0.55 - side / 2, h * 0.94 - side, somebody(name, side)),
    at(w * 0.08, h * 0.95 - cherry, thing('cherries', cherry, { outline: 1.6 })),
  );
};
