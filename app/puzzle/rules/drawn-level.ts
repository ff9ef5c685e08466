// A fixture for tests: plays levels that are drawn as small maps. Rows and columns that are left out are blocks.
import type { Random } from '../../kit/rules/chance.ts';
import { getPossibleMove } from './chain/possible-move.ts';
import type { FrontTileData } from './field/front-tile.ts';
import { COLS, ROWS, type TilePos } from './field/places.ts';
import { type Bookkeeping, LevelSession } from './level/level-session.ts';
import type { LevelRecord } from './level/record.ts';
import { readCell } from './level/signs.ts';

const BLOCK = '#';
const EMPTY = '.';

export interface DrawnLevel extends Partial<Omit<LevelRecord, 'backTiles' | 'frontTiles'>> {
  /** The level's number in the order of play. */
  level?: number;
  random?: Random;
  book?: Partial<Bookkeeping>;
}

export class Drawn {
  readonly session: LevelSession;
  private readonly before: Map<FrontTileData, string>;

  constructor(map: string, { level = 10, random = () => 0.5, book, ...record }: DrawnLevel = {}) {
    const cells = signsOf(map);
    this.session = new LevelSession(
      {
        cid: 159,
        moves: 20,
        goals: { list: [{ cid: 1, count: 100 }] },
        assort: { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1 },
        specTiles: { 1: 10, 2: 11, 3: 12, 4: 13, 5: 14 },
        ...record,
        backTiles: cells.map((line) => line.map((cell) => readCell(cell).back)),
        frontTiles: cells.map((line) => line.map((cell) => readCell(cell).front)),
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

  /** Moves the finger over these cells. */
  draw(...cells: [col: number, row: number][]): this {
    for (const [col, row] of cells) this.session.longMatch.offer({ col, row });
    return this;
  }

  match(...cells: [col: number, row: number][]): boolean {
    return this.draw(...cells).session.release();
  }

  /** Matches the first possible chain. */
  matchAny(): boolean {
    const cells = getPossibleMove(this.session.longMatch) ?? [];
    return this.match(...cells.map(({ col, row }): [number, number] => [col, row]));
  }

  /** The field as it is now, as a map; "+" stands for new tiles. */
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

/** Fills a map up to the whole field and drops its marks, so that it compares with `Drawn.map`. */
export const full = (map: string): string =>
  signsOf(map)
    .map((row) => row.map((sign) => sign[0]).join(' '))
    .join('\n');

function signsOf(map: string): string[][] {
  const drawn = map
    .trim()
    .split('\n')
    .map((line) => line.trim().split(/\s+/));
  return Array.from({ length: ROWS }, (_, row) =>
    Array.from({ length: COLS }, (_, col) => drawn[row]?.[col] ?? BLOCK),
  );
}
