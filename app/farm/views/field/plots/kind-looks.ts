// How each kind stands on its plot: plants sway in a bed, an animal breathes behind its fence.
import type { UnitKind } from '../../../rules/tables/unit-kinds.ts';

/** Where a plant stands, and between which angles it sways. */
type Plant = readonly [x: number, y: number, from: number, to: number];
/** Where a single animal or plant stands, and whether it is fenced in. */
type Single = { x: number; y: number; fenced?: true };

export type KindLook = readonly Plant[] | Single;

const nineRoots: KindLook = [
  [80, 22, -2, -10],
  [52, 38, -4, 6],
  [108, 38, 4, -6],
  [24, 54, -8, 8],
  [82, 54, 2, 8],
  [136, 54, 8, -8],
  [54, 70, -4, 6],
  [112, 70, 4, -6],
  [84, 82, -6, 6],
];
const eggplant: KindLook = [
  [82, 32, 10, -10],
  [34, 60, -10, 10],
  [130, 60, 10, -10],
  [84, 86, 10, -10],
];
const pineapple: KindLook = [
  [82, 34, 10, -10],
  [38, 60, -10, 10],
  [128, 60, 10, -10],
  [84, 82, 10, -10],
];
const strawberry: KindLook = [
  [82, 28, -10, 10],
  [36, 55, 10, -10],
  [130, 55, -10, 10],
  [86, 86, -10, 10],
];
const pumpkin: KindLook = [
  [82, 36, 10, -10],
  [42, 60, 10, -10],
  [124, 60, -10, 10],
  [84, 82, 10, -10],
];
const sunflower: KindLook = [
  [80, 26, -8, 8],
  [33, 55, -10, 10],
  [127, 55, 10, -10],
  [83, 81, 10, -10],
];
const fenced = (x: number, y: number): Single => ({ x, y, fenced: true });

export const kindLooks: Record<UnitKind, KindLook> = {
  eggplant,
  flamingo: fenced(96, 82),
  corn: [
    [82, 28, 10, -10],
    [36, 54, -10, 10],
    [128, 54, 10, -10],
    [84, 82, 10, -10],
  ],
  cabbage: [
    [82, 32, 10, -10],
    [36, 60, -10, 10],
    [130, 60, 10, -10],
    [84, 84, 10, -10],
  ],
  coconut: { x: 80, y: 80 },

  carrot: nineRoots,
  zebra: fenced(88, 80),
  snowman: { x: 90, y: 68 },
  pineapple,
  watermelon: pineapple,

  strawberry,
  turnip: strawberry,
  seal: { x: 82, y: 64 },
  onion: nineRoots,
  apple: { x: 82, y: 84 },

  pumpkin,
  unicorn: fenced(88, 82),
  tomato: nineRoots,
  crocodile: fenced(98, 84),
  lemon: pumpkin,

  sunflower,
  cotton: sunflower,
  duck: { x: 80, y: 72 },
  grapes: sunflower,
  orange: [
    [80, 26, -8, 8],
    [36, 55, -10, 10],
    [127, 55, 10, -10],
    [83, 81, 10, -10],
  ],

  pig: fenced(96, 82),
  elk: fenced(90, 80),
  panda: fenced(100, 82),
  maize: [
    [82, 32, 10, -10],
    [34, 56, -10, 10],
    [130, 56, 10, -10],
    [84, 86, 10, -10],
  ],
  mushroom: eggplant,

  cow: fenced(90, 84),
  horse: fenced(86, 80),
  camel: fenced(86, 86),
  raspberry: [
    [82, 36, -10, 10],
    [36, 62, 10, -10],
    [130, 62, -10, 10],
    [86, 86, -10, 10],
  ],
  rose: [
    [80, 28, 10, -10],
    [34, 56, -10, 10],
    [128, 56, 10, -10],
    [82, 82, 10, -10],
  ],

  donkey: fenced(92, 82),
  turtle: fenced(102, 86),
  octopus: { x: 84, y: 64 },
  flytrap: { x: 82, y: 72 },
  giraffe: fenced(88, 82),

  sheep: fenced(94, 82),
  hare: fenced(98, 78),
  hen: { x: 84, y: 66 },
  cactus: { x: 86, y: 72 },
  butterfly: { x: 94, y: 84 },
};
