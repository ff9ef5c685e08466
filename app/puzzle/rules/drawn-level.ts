// Levels drawn as small maps, for tests. Rows and columns that are left out are blocks.
import type { Random } from '../../kit/rules/chance.ts';
import { getPossibleMove } from './chain/possible-move.ts';
import type { FrontTileData } from './field/front-tile.ts';
import { COLS, ROWS, type TilePos } from './field/places.ts';
import { type Bookkeeping, LevelSession } from './level/level-session.ts';
import type { BackSpec, FrontSpec, LevelRecord } from './level/record.ts';
import { CHEST_TILE, COLER, CONVERTER_CID, ROUNDER, ROWER } from './tables/tiles.ts';

/** One letter a cell; capitals are what is not a plain piece. */
const LETTERS: Record<string, FrontSpec> = {
  y: { c: 1 },
  g: { c: 2 },
  b: { c: 3 },
  p: { c: 4 },
  r: { c: 5 },
  S: { c: 102 },
  N: { c: 116, hp: 2 },
  C: { c: CHEST_TILE, hp: 3 },
  O: { c: 151 },
  // Red bombs, and what changes colours.
  H: { c: ROWER, pieceCID: 5, lvl: 1 },
  V: { c: COLER, pieceCID: 5, lvl: 1 },
  R: { c: ROUNDER, pieceCID: 5, lvl: 1 },
  K: { c: CONVERTER_CID, pieceCID: 6, lvl: 1 },
  B: { c: 0, spec: 2 },
};

/** Behind the letter: what lies over or under the tile, and walls. */
const MARKS: Record<string, { front?: FrontSpec; back?: BackSpec }> = {
  '!': { front: { b: 105 } },
  '*': { front: { b: 150 } },
  '~': { back: { ss: 149 } },
  '|': { back: { rw: 25 } },
  _: { back: { bw: 25 } },
  // These walls stand whatever comes.
  '=': { back: { tw: { c: 25, immortal: 1 } } },
  '/': { back: { rw: { c: 25, immortal: 1 } } },
};

const BLOCK = '#';
const EMPTY = '.';

export interface DrawnLevel extends Partial<Omit<LevelRecord, 'backTiles' | 'frontTiles'>> {
  /** Its number in the order of play. */
  level?: number;
  random?: Random;
  book?: Partial<Bookkeeping>;
}

export class Drawn {
  readonly session: LevelSession;
  private readonly before: Map<FrontTileData, string>;

  constructor(map: string, { level = 10, random = () => 0.5, book, ...record }: DrawnLevel = {}) {
    const drawn = map
      .trim()
      .split('\n')
      .map((line) => line.trim().split(/\s+/));
    const cells = Array.from({ length: ROWS }, (_, row) =>
      Array.from({ length: COLS }, (_, col) => drawn[row]?.[col] ?? BLOCK),
    );
    const part = (cell: string, side: 'front' | 'back') =>
      Object.assign({}, ...[...cell.slice(1)].map((mark) => MARKS[mark]![side]));
    this.session = new LevelSession(
      {
        cid: 159,
        moves: 20,
        goals: { list: [{ cid: 1, count: 100 }] },
        assort: { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1 },
        specTiles: { 1: 10, 2: 11, 3: 12, 4: 13, 5: 14 },
        ...record,
        backTiles: cells.map((line) =>
          line.map((cell) => ({
            c: cell[0] === BLOCK ? 8 : 6,
            init: cell[0] === EMPTY ? 0 : 1,
            ...part(cell, 'back'),
          })),
        ),
        frontTiles: cells.map((line) =>
          line.map((cell) => ({ ...LETTERS[cell[0]!], ...part(cell, 'front') })),
        ),
      },
      level,
      random,
      { firstMove: () => {}, endLevel: () => true, ...book },
    );
    this.before = new Map(this.field.tiles.map((tile) => [tile, cells[tile.pos.row]![tile.pos.col]![0]!]));
    this.session.takeActions();
  }

  get field() {
    return this.session.fieldData;
  }

  at(col: number, row: number): FrontTileData {
    return this.field.front({ col, row })!;
  }

  /** The finger goes over these cells. */
  draw(...cells: [col: number, row: number][]): this {
    for (const [col, row] of cells) this.session.longMatch.offer({ col, row });
    return this;
  }

  match(...cells: [col: number, row: number][]): boolean {
    return this.draw(...cells).session.release();
  }

  /** The first chain that there is. */
  matchAny(): boolean {
    const cells = getPossibleMove(this.session.longMatch) ?? [];
    return this.match(...cells.map(({ col, row }): [number, number] => [col, row]));
  }

  /** The field as it is now, "+" for what is new. */
  get map(): string {
    const letter = (pos: TilePos): string => {
      if (!this.field.back(pos)!.canHaveFrontTile) return BLOCK;
      const tile = this.field.front(pos);
      return tile ? (this.before.get(tile) ?? '+') : EMPTY;
    };
    return Array.from({ length: ROWS }, (_, row) =>
      Array.from({ length: COLS }, (_, col) => letter({ col, row })).join(' '),
    ).join('\n');
  }
}

/** A map as it is compared: in full, without marks. */
export const full = (map: string): string => {
  const drawn = map
    .trim()
    .split('\n')
    .map((line) => line.trim().split(/\s+/));
  return Array.from({ length: ROWS }, (_, row) =>
    Array.from({ length: COLS }, (_, col) => drawn[row]?.[col]?.[0] ?? BLOCK).join(' '),
  ).join('\n');
};
