// A pirates' chest, filled with whatever they asked for.
import { lit } from '../../../kit/colour.ts';
import { thing } from '../../../kit/package-art.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { across, at, downward, layers, path, rect } from '../../../kit/svg.ts';
import { chestFront, coinHeap } from '../../../kit/treasure.ts';
import { openSea } from './grounds.ts';
import { modelled } from './modelled.ts';

const cork = () => rect([41, 0, 18, 14], 3, across('#d9a05e', '#9a6234'));

/** An apothecary's flask with a healing herb on its label. */
const remedy = (colour: string) =>
  layers(
    path(
      'M42 10H58V34C76 40 86 54 86 70C86 90 72 100 50 100S14 90 14 70C14 54 24 40 42 34Z',
      across(lit(colour, 0.12), colour, lit(colour, -0.08)),
    ),
    cork(),
    rect([28, 54, 44, 32], 4, '#fff6e0'),
    path('M50 82V66M50 74C40 74 36 68 36 62C44 62 50 66 50 74C50 66 56 62 64 62C64 68 60 74 50 74Z', {
      fill: '#3f9a3a',
      stroke: '#3f9a3a',
      strokeWidth: 2.4,
    }),
    path('M24 62C26 54 32 48 38 44', { stroke: '#fff', strokeOpacity: 0.8, strokeWidth: 4 }),
  );

const rumBottle = () =>
  layers(
    path(
      'M42 10H58V34C58 42 74 44 74 58V100H26V58C26 44 42 42 42 34Z',
      across('#b9682c', '#8a4218', '#5c2810'),
    ),
    cork(),
    path('M26 62H74V88H26Z', '#ffe9b8'),
    path('M36 70L64 80M64 70L36 80', { stroke: '#3b2148', strokeWidth: 4 }),
    path('M33 58C34 52 40 50 44 46', { stroke: '#fff', strokeOpacity: 0.7, strokeWidth: 4 }),
  );

const heap = (draw: (i: number) => string, size: number) =>
  layers(at(-58, -112, draw(0)), at(58 - size, -112, draw(1)), at(-size / 2, -126, draw(2)));

const goods = {
  medicine: () =>
    heap((i) => modelled(60, remedy(['#3fb8d8', '#e8705a', '#8fc94a'][i]!), { shadow: false }), 60),
  gold: () => coinHeap(118, 56, { x: 0, y: -58, size: 13 }),
  rum: () => heap(() => modelled(62, rumBottle(), { shadow: false }), 62),
  bombs: () => heap(() => thing('bomb', 56, { shadow: false }), 56),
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
