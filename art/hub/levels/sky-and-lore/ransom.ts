// A pirates' chest, filled with whatever they asked for.
import { thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { at, downward, layers, path } from '../../../kit/svg.ts';
import { chestFront, coinHeap } from '../../../kit/treasure.ts';
import { openSea } from './grounds.ts';

const heap = (name: string, size: number) =>
  layers(
    at(-58, -112, thing(name, size, { shadow: false })),
    at(58 - size, -112, thing(name, size, { shadow: false })),
    at(-size / 2, -126, thing(name, size * 1.08, { shadow: false })),
  );

const goods = {
  medicine: () =>
    layers(
      at(-60, -120, thing('pill', 54, { shadow: false })),
      at(8, -118, thing('adhesive-bandage', 52, { shadow: false })),
      at(-28, -138, thing('lotion-bottle', 66, { shadow: false })),
    ),
  gold: () => coinHeap(118, 56, { x: 0, y: -58, size: 13 }),
  rum: () => heap('bottle-with-popping-cork', 58),
  bombs: () => heap('bomb', 56),
};

export const ransom: Draw<[what: keyof typeof goods]> = (w, h, what) =>
  layers(
    openSea(w, h),
    at(
      w / 2,
      h * 0.96,
      layers(
        path('M-71 -58L-63 -84H63L71 -58Z', downward('#3a1a24', '#6e3322')),
        goods[what](),
        chestFront(),
      ),
      { scale: h / 158 },
    ),
  );
