// The record of a level. Its grids are six rows of seven cells. Many values have a short form: see `own`.

/** A number, or the same number as a text. */
export type Cid = number | string;

/** `c` is short for `cid`. */
export interface Named {
  c?: Cid;
  cid?: Cid;
}

export interface WallSpec extends Named {
  hp?: Cid;
  immortal?: 1;
}

export interface LayerSpec extends Named {
  hp?: Cid;
}

export interface BackSpec extends Named {
  /** 0: the cell starts without a tile. */
  init?: Cid;
  /** The cover of the floor under the tile. */
  ss?: Cid | LayerSpec;
  tw?: Cid | WallSpec;
  rw?: Cid | WallSpec;
  bw?: Cid | WallSpec;
  lw?: Cid | WallSpec;
}

/** A tile. Without a `cid`, or with 0, it is a piece of a random colour. */
export interface FrontSpec extends Named {
  /** 1: the special of the hero of this colour; 2: the black bomb. */
  spec?: Cid;
  b?: Cid | LayerSpec;
  blocker?: Cid | LayerSpec;
  hp?: Cid;
  movable?: boolean;
  matchable?: boolean;
  /** Of a special: its colour and its level. */
  pieceCID?: Cid;
  lvl?: Cid;
}

export interface Goal {
  cid: Cid;
  count: Cid;
  /** For a goal that adds up several things: their numbers. Its `cid` is then a number of its own. */
  goalCIDs?: readonly number[];
}

export interface EnemySpec {
  b?: ThrownSpec;
  blocker?: ThrownSpec;
}

/** The blocker that an enemy throws every `m` moves. */
export interface ThrownSpec extends LayerSpec {
  m: Cid;
}

export type TutorialStep =
  | { type: 'message'; value: string; value_EN: string }
  | { type: 'move'; value: readonly (readonly [col: number, row: number])[] };

export type Weights = Readonly<Record<string, Cid>>;

export interface LevelRecord {
  cid: number;
  cat?: 'levels';
  moves: Cid;
  goals: { list: readonly Goal[] };
  /** How often each colour is dealt. */
  assort: Weights;
  /** The hero of each colour; "r" lets the level draw one. */
  specTiles: Readonly<Record<string, Cid>>;
  backTiles: readonly (readonly (Cid | BackSpec)[])[];
  frontTiles: readonly (readonly (Cid | FrontSpec | null | undefined)[])[];
  learning?: readonly TutorialStep[];
  enemies?: readonly EnemySpec[];
}

/** Whether collecting this thing counts towards a goal. */
export const isFor = ({ cid, goalCIDs }: Goal, thing: number): boolean =>
  goalCIDs?.includes(thing) ?? Number(cid) === thing;

/** Returns the long form of a value, with a number as its `cid`. */
export function own<T extends Named>(spec: Cid | T): Omit<T, 'c' | 'cid'> & { cid: number } {
  if (typeof spec !== 'object') return { cid: Number(spec) } as Omit<T, 'c' | 'cid'> & { cid: number };
  const { c, cid = c, ...rest } = spec;
  return { ...rest, cid: Number(cid ?? 0) };
}
