// The map of a level while it is being drawn, and the level's goals.
import { oneOf, type Random } from '../../app/kit/rules/chance.ts';
import { COLS, ROWS } from '../../app/puzzle/rules/field/places.ts';

export interface Spot {
  row: number;
  col: number;
}

const ALL: readonly Spot[] = Array.from({ length: ROWS * COLS }, (_, i) => ({
  row: Math.floor(i / COLS),
  col: i % COLS,
}));

const isSame = (a: Spot) => (b: Spot) => a.row === b.row && a.col === b.col;

export class Draft {
  readonly goals: Record<string, number> = {};
  /** The sign of what lies on each cell, and the marks for what is over, under and beside it. */
  private readonly tiles = ALL.map(() => 'x');
  private readonly marks = ALL.map(() => '');

  constructor(
    /** The colours of new pieces, a letter each. */
    readonly deal: string,
  ) {}

  get wanted(): number {
    return Object.keys(this.goals).length;
  }

  want(sign: string, count: number): void {
    if (count > 0) this.goals[sign] = (this.goals[sign] ?? 0) + count;
  }

  spots(fits: (spot: Spot) => boolean): Spot[] {
    return ALL.filter(fits);
  }

  /** Cells where any piece may come to lie, and nothing else does. */
  get plain(): Spot[] {
    return ALL.filter((_, i) => this.tiles[i] === 'x' && !this.marks[i]);
  }

  put(spots: readonly Spot[], sign: string): void {
    for (const { row, col } of spots) this.tiles[row * COLS + col] = sign;
  }

  mark(spots: readonly Spot[], sign: string): void {
    for (const { row, col } of spots) this.marks[row * COLS + col] += sign;
  }

  /** Blocks all other cells, so that the level is played on these alone. */
  cutOut(spots: readonly Spot[], block = '#'): void {
    this.put(
      ALL.filter((spot) => !spots.some(isSame(spot))),
      block,
    );
  }

  /** Puts walls between these cells and the others. Returns how many walls. */
  fence(spots: readonly Spot[], blows = ''): number {
    const isIn = (spot: Spot) => spots.some(isSame(spot));
    const isPlayed = ({ row, col }: Spot) => !'#%&'.includes(this.tiles[row * COLS + col] ?? '#');
    const isBorder = (one: Spot, other: Spot) =>
      isPlayed(one) && isPlayed(other) && isIn(one) !== isIn(other);
    let walls = 0;
    for (const spot of ALL) {
      const { row, col } = spot;
      const right = col < COLS - 1 && isBorder(spot, { row, col: col + 1 });
      const below = row < ROWS - 1 && isBorder(spot, { row: row + 1, col });
      if (right) this.mark([spot], `|${blows}`);
      if (below) this.mark([spot], `_${blows}`);
      walls += Number(right) + Number(below);
    }
    return walls;
  }

  /** Picks two plain cells that mirror each other, or one in the middle. */
  pair(random: Random, from = 0, to = ROWS - 1): Spot[] {
    const { plain } = this;
    const pairs = plain
      .filter(({ row, col }) => row >= from && row <= to && col < COLS / 2)
      .map(({ row, col }) => [row, col, COLS - 1 - col] as const)
      .filter(([row, , col]) => plain.some(isSame({ row, col })));
    if (pairs.length === 0) return [];
    const [row, left, right] = oneOf(random, pairs);
    return left === right ? [{ row, col: left }] : [left, right].map((col) => ({ row, col }));
  }

  get map(): string[] {
    const signs = this.tiles.map((tile, i) => tile + this.marks[i]);
    return Array.from({ length: ROWS }, (_, row) => signs.slice(row * COLS, (row + 1) * COLS).join(' '));
  }
}
