// The rules' table of all that can lie on a cell, by its number. `views/looks.ts` has the looks and sounds.

export interface TileRecord {
  type: 'piece' | 'nearer' | 'spec' | 'back' | 'backBlock' | 'wall' | 'blocker' | 'simple';
  name?: string;
  kind?: 'bomber' | 'converter';
  /** Hit points that it can have at most; 1 when missing. */
  maxHP?: number;
  /** True for an obstacle that stays in its cell when it has no hit points left. */
  disturbing?: true;
  /** True for a blocker that only a switch can remove. */
  immortal?: true;
  /** For a switch: the blocker that leaves the whole field once all switches of this kind are on. */
  stateTarget?: number;
  /** What it brings when it is collected: how many of each thing, by number. */
  items?: Readonly<Record<number, number>>;
}

export const ROWER = 21;
export const COLER = 22;
export const ROUNDER = 23;
export const CONVERTER_CID = 24;
export const CHEST_TILE = 104;

export const COLOURS = [1, 2, 3, 4, 5] as const;
/** The colours of a converter and of the black bomb, which have none of the five. */
export const CONVERTER_COLORS_CID = 6;
export const BLACK_BOMB_CID = 7;

const TILES: Record<number, TileRecord> = {
  1: { type: 'piece', name: 'yellow' },
  2: { type: 'piece', name: 'green' },
  3: { type: 'piece', name: 'blue' },
  4: { type: 'piece', name: 'purple' },
  5: { type: 'piece', name: 'red' },

  6: { type: 'back' },
  7: { type: 'backBlock' },
  8: { type: 'backBlock' },
  147: { type: 'backBlock' },

  [ROWER]: { type: 'spec', kind: 'bomber', name: 'rower' },
  [COLER]: { type: 'spec', kind: 'bomber', name: 'coler' },
  [ROUNDER]: { type: 'spec', kind: 'bomber', name: 'rounder' },
  [CONVERTER_CID]: { type: 'spec', kind: 'converter', name: 'converter' },

  25: { type: 'wall' },
  26: { type: 'wall' },
  114: { type: 'wall', maxHP: 2 },
  115: { type: 'wall' },
  145: { type: 'wall' },
  146: { type: 'wall', maxHP: 3 },

  102: { type: 'nearer' },
  [CHEST_TILE]: { type: 'nearer', name: 'middleChest', maxHP: 3, disturbing: true },
  116: { type: 'nearer', maxHP: 2 },
  148: { type: 'nearer', maxHP: 3 },
  151: { type: 'nearer', disturbing: true, stateTarget: 150 },

  105: { type: 'blocker', maxHP: 3 },
  150: { type: 'blocker', immortal: true },

  149: { type: 'simple', maxHP: 2 },
};

export function getObject(cid: number): TileRecord {
  const record = TILES[cid];
  if (!record) throw new Error(`There is no tile ${cid}`);
  return record;
}
