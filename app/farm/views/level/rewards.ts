// The eleven pictures of the ladder: their parts, and how each of them moves.
import type { RewardKind } from '../../rules/tables/levels.ts';

export interface Part {
  frame: string;
  x: number;
  y: number;
  /** Where the part moves to and back from, for ever. */
  to?: Partial<Record<'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'scale', number>>;
  /** The part's scale at first. */
  scale?: number;
  delay?: number;
}

interface Picture {
  /** The point of the picture that stands on the middle of its step. */
  middle: readonly [x: number, y: number];
  parts: readonly Part[];
}

const part = (frame: string, x: number, y: number, to?: Part['to'], more?: Partial<Part>): Part => ({
  frame,
  x,
  y,
  ...(to && { to }),
  ...more,
});
const breathes = { scaleX: 0.95, scaleY: 1.05 };
const squats = { scaleX: 1.1, scaleY: 0.95 };
/** Two stars twinkle in turn: one goes while the other comes. */
const goes = (x: number, y: number) => part('Star', x, y, { scale: 0 });
const comes = (x: number, y: number, delay = 0) => part('Star', x, y, { scale: 1 }, { scale: 0, delay });

export const REWARDS: Readonly<Record<RewardKind, Picture>> = {
  farm: {
    middle: [84, 81],
    parts: [
      part('Stacks', 0, 51),
      part('Stack', 76, 94, breathes),
      part('Fork', 31, 0, { y: 10, angle: 2 }),
      part('Cat', 94, 80),
    ],
  },
  plant: {
    middle: [95, 80],
    parts: [
      part('Ground', 0, 44),
      part('Leaf', 57, 87, { angle: -5 }),
      part('SecondLeaf', 118, 69, { angle: 5 }),
      part('Shovel', 133, 19, { y: 13, angle: 2 }),
      part('Rocks', 114, 120),
    ],
  },
  shop: {
    middle: [89, 87],
    parts: [part('Shelf', 68, 162, breathes), part('Truck', 98, 84, { x: 92, y: 90 })],
  },
  cloud: {
    middle: [91, 78],
    parts: [part('Shadow', 91, 131, { scale: 0.9 }), part('Cloud', 0, 5, { y: -5 })],
  },
  market: {
    middle: [80, 84],
    parts: [
      part('Shadow', 19, 29),
      part('BoxOne', 64, 145, squats),
      part('BoxTwo', 101, 164, squats),
      part('Canopy', 0, 159, { scaleY: 1.05 }),
      part('Melon', 14, 109),
    ],
  },
  day: {
    middle: [70, 80],
    parts: [
      part('Shadow', 43, 117),
      part('Box', 91, 140, { scaleX: 0.95, scaleY: 1.02 }),
      part('Cap', 22, 85, { x: 30 }),
      part('Arm', 94, 80, { angle: 8 }),
      part('Gift', 0, 69, { angle: 6 }),
    ],
  },
  kennel: {
    middle: [97, 86],
    parts: [
      part('Shadow', 0, 71),
      part('Kennel', 100, 141, breathes),
      part('Carrots', 28, 96),
      goes(20, 100),
      comes(154, 144),
    ],
  },
  diamonds: {
    middle: [72, 78],
    parts: [
      part('Shadow', 3, 88),
      part('Barrel', 71, 147, breathes),
      part('Gems', 3, 124),
      goes(20, 146),
      comes(128, 134),
      comes(76, 20, 450),
    ],
  },
  coins: {
    middle: [87, 76],
    parts: [
      part('Shadow', 15, 80),
      part('Safe', 89, 130, breathes),
      part('Coins', 58, 83),
      part('Door', 3, 18, { scaleX: 0.95 }),
      goes(80, 82),
      comes(170, 115),
    ],
  },
  seeds: { middle: [67, 84], parts: [part('Bag', 67, 86, breathes)] },
  time: {
    middle: [72, 93],
    parts: [
      part('Shadow', 33, 145),
      part('Bob', 82, 100, { angle: -8 }),
      part('House', 73, 72, { scaleX: 0.95, scaleY: 1.02 }),
      part('Cuckoo', 27, 36, { x: 23, y: 40 }),
    ],
  },
};
