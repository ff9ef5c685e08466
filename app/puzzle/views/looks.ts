// The looks, sounds and splinters of everything that can lie on a cell, by its number.
import type { Offset } from '../rules/tables/specials.ts';
import { COLER, CONVERTER_CID, ROUNDER, ROWER } from '../rules/tables/tiles.ts';

export type Burst = 'lightDestroy' | 'middleDestroy' | 'largeDestroy' | 'sparks';

export interface Look {
  /** Frames by hit points left or, for a special, by colour. `goal`: the thing's frame among the goals. */
  frames: Readonly<Record<number, string>>;
  goal: string;
  scale?: number;
  shift?: Offset;
  damageSound?: string;
  destroySound?: string;
  splinters?: { burst: Burst; of?: readonly string[]; most?: number };
  /** Frames of the animation that runs once no hit points are left. */
  runs?: readonly string[];
}

export const COLOUR_NAMES = ['', 'yellow', 'green', 'blue', 'purple', 'red', 'colors'] as const;
/** The puff of a collected piece turns from white to this colour. */
export const PUFFS: Readonly<Record<number, number>> = {
  1: 0xffeb79,
  2: 0x1aaa00,
  3: 0x099cff,
  4: 0x8c00bb,
  5: 0xbb0e00,
};

const still = (name: string, look: Partial<Look> = {}): Look => ({
  frames: { 1: name },
  goal: name,
  ...look,
});

const worn = (name: string, most: number, look: Partial<Look> = {}): Look => ({
  frames: Object.fromEntries(Array.from({ length: most }, (_, i) => [i + 1, `${name}_${i + 1}`])),
  goal: `${name}_${most}`,
  ...look,
});

const special = (kind: string, scale: number, others: Readonly<Record<number, string>> = {}): Look => ({
  frames: { ...Object.fromEntries(COLOUR_NAMES.map((colour, i) => [i, colour + kind])), ...others },
  goal: `colors${kind}`,
  scale,
});

const piece = (cid: number): Look => still(COLOUR_NAMES[cid]!, { destroySound: 'piecematched' });

export const LOOKS: Readonly<Record<number, Look>> = {
  1: piece(1),
  2: piece(2),
  3: piece(3),
  4: piece(4),
  5: piece(5),

  7: still('block02', { scale: 1.04, shift: [0, 3] }),
  147: still('block03', { scale: 0.95, shift: [0, 1] }),

  [ROWER]: special('Rower', 1.15),
  [COLER]: special('Coler', 1.15),
  [ROUNDER]: special('Rounder', 1.15, { 7: 'blackBomb' }),
  [CONVERTER_CID]: {
    frames: Object.fromEntries(COLOUR_NAMES.map((_, colour) => [colour, 'colorsConverter'])),
    goal: 'colorsConverter',
    scale: 1.1,
  },

  25: still('wall01_1', {
    damageSound: 'grass',
    splinters: { burst: 'lightDestroy', of: ['partLeaf'] },
  }),
  26: still('wall02', { scale: 0.85 }),
  114: worn('wall03', 2, {
    scale: 0.8,
    goal: 'wall03_1',
    damageSound: 'stick',
    splinters: { burst: 'lightDestroy', of: ['partBamboo'], most: 5 },
  }),
  115: still('wall04', { scale: 0.8 }),
  145: still('wall05', { scale: 0.85 }),
  146: worn('wall06', 3, {
    scale: 0.85,
    goal: 'wall06_goal',
    damageSound: 'snowsoft',
    splinters: { burst: 'lightDestroy', of: ['partIceSoft'], most: 5 },
  }),

  105: worn('blocker01', 3, {
    scale: 0.75,
    damageSound: 'bones',
    splinters: { burst: 'largeDestroy', of: ['partTeethCircle', 'partTooth'] },
  }),
  150: still('blocker02', { scale: 0.62 }),

  102: still('obstacle', {
    scale: 1.1,
    damageSound: 'stick',
    splinters: { burst: 'middleDestroy', of: ['partStick1', 'partStick2'] },
  }),
  104: worn('middleChest01', 3, {
    frames: { 0: 'middleChest01_0', 1: 'middleChest01_1', 2: 'middleChest01_2', 3: 'middleChest01_3' },
    scale: 1.3,
    damageSound: 'chestdamage',
    destroySound: 'anchovies',
    splinters: { burst: 'largeDestroy', of: ['partWood1', 'partWood2', 'partNail'] },
  }),
  116: worn('obstacle02', 2, {
    scale: 1.2,
    damageSound: 'concrete',
    splinters: { burst: 'middleDestroy', of: ['partYellowBlock', 'partNail'] },
  }),
  148: worn('obstacle03', 3, {
    scale: 1.2,
    goal: 'obstacle03_2',
    damageSound: 'snowhard',
    splinters: { burst: 'middleDestroy', of: ['partIceHard'] },
  }),
  151: {
    frames: { 0: 'stater01_on_1', 1: 'stater01_off' },
    goal: 'stater01_off',
    scale: 1.25,
    destroySound: 'generator',
    splinters: { burst: 'sparks' },
    runs: Array.from({ length: 8 }, (_, i) => `stater01_on_${i + 1}`),
  },

  149: {
    frames: { 1: 'substrate01_2', 2: 'substrate01_3' },
    goal: 'substrate01_3',
    scale: 0.74,
    damageSound: 'snowhard2',
    splinters: { burst: 'largeDestroy', of: ['partIceHard2', 'partIceHard3'] },
  },
};

/** The frame of "tiles01" for a thing. `state` is its hit points or, for a special, its colour. */
export function frameOf(cid: number, state = 1): string {
  const { frames } = LOOKS[cid]!;
  return frames[state] ?? frames[state < 1 ? 1 : Math.max(...Object.keys(frames).map(Number))]!;
}

/** The frame of "tiles01" that stands for a thing among the goals. */
export const goalFrame = (cid: number): string => LOOKS[cid]!.goal;
