// The simulated player, who plays a level like somebody on a bus: sees most groups of pieces, traces them
// roughly, and takes the chain that looks best for the goals. Bombs and converters join it where they lie on
// the way.
import { oneOf, type Random } from '../../app/kit/rules/chance.ts';
import { isFree } from '../../app/puzzle/rules/chain/can-be-matched.ts';
import { getPossibleMove } from '../../app/puzzle/rules/chain/possible-move.ts';
import type { FrontTileData } from '../../app/puzzle/rules/field/front-tile.ts';
import { ALL_SIDES, type Direction, SIDES, shift, stepOf } from '../../app/puzzle/rules/field/places.ts';
import type { LevelSession } from '../../app/puzzle/rules/level/level-session.ts';
import { isFor } from '../../app/puzzle/rules/level/record.ts';

const AROUND = ([1, 2, 3, 4, 6, 7, 8, 9] satisfies Direction[]).map((code) => ({ code, step: stepOf(code) }));
const BESIDE = Object.values(SIDES).map(({ step }) => step);

const SEEN = 0.85;
/** How often the chain goes on to the tile with the fewest ways out, so that no tile is left behind. */
const CARE = 0.6;
const TRIES = 2;

/** What a tile is worth to the player, besides what the goals ask for. */
const ANY_TILE = 0.2;
const OBSTACLE = 0.4;
const EARNS_BOMB = { from: 7, worth: 1.5 };

export class SimulatedPlayer {
  private readonly hasWalls: boolean;
  /** Each tile that a chain can take, with the tiles that it can go on to from there. */
  private around = new Map<FrontTileData, readonly FrontTileData[]>();

  constructor(
    private readonly session: LevelSession,
    private readonly random: Random,
  ) {
    this.hasWalls = session.fieldData.backTiles
      .flat()
      .some((cell) => ALL_SIDES.some((side) => cell.getWall(side)));
  }

  /** Draws one chain. Returns whether the level took it. */
  move(): boolean {
    const { longMatch } = this.session;
    const way = this.choose() ?? getPossibleMove(longMatch)?.map((pos) => this.session.fieldData.front(pos)!);
    this.draw(way ?? []);
    return this.session.release();
  }

  private draw(way: readonly FrontTileData[]): void {
    for (const pos of way.map((tile) => tile.pos)) this.session.longMatch.offer(pos);
  }

  private choose(): FrontTileData[] | undefined {
    const free = this.session.fieldData.tiles.filter(isFree);
    this.around = new Map(free.map((tile) => [tile, this.lookAround(tile)]));
    let best: FrontTileData[] | undefined;
    let bestWorth = 0;
    for (const group of this.groups()) {
      if (this.random() > SEEN) continue;
      const way = this.trace(group);
      if (way.length < 3) continue;
      const worth = this.worthOf(way) * (0.8 + 0.4 * this.random());
      if (worth > bestWorth) [best, bestWorth] = [way, worth];
    }
    return best;
  }

  /** Finds groups of tiles of one colour that touch each other. */
  private groups(): FrontTileData[][] {
    const left = new Set(this.around.keys());
    const groups: FrontTileData[][] = [];
    for (const first of this.around.keys()) {
      if (first.isConverter || !left.delete(first)) continue;
      const group = [first];
      for (const tile of group) {
        for (const next of this.around.get(tile)!) {
          if (next.isConverter || next.getPieceCID() !== first.getPieceCID() || !left.delete(next)) continue;
          group.push(next);
        }
      }
      if (group.length > 1) groups.push(group);
    }
    return groups;
  }

  private lookAround({ pos }: FrontTileData): FrontTileData[] {
    const { fieldData } = this.session;
    return AROUND.flatMap(({ code, step }) => {
      const next = fieldData.front(shift(pos, step));
      return next && isFree(next) && !(this.hasWalls && fieldData.isPassBlocked(pos, code)) ? next : [];
    });
  }

  private trace(group: readonly FrontTileData[]): FrontTileData[] {
    const ways = Array.from({ length: TRIES }, () => this.traceFrom(oneOf(this.random, group)));
    return ways.reduce((longest, way) => (way.length > longest.length ? way : longest));
  }

  private traceFrom(first: FrontTileData): FrontTileData[] {
    const way = [first];
    const changed = new Set<FrontTileData>();
    for (let last = first; ; way.push(last)) {
      const next = this.goesOn(way, last, changed);
      if (next.length === 0) return way;
      last = this.random() < CARE ? this.loneliest(next, way, changed) : oneOf(this.random, next);
      if (last.isConverter) for (const tile of this.hit(last)) if (tile.isSimplePiece()) changed.add(tile);
    }
  }

  /**
   * Returns the tiles that a chain can go on to. A bomb moves along at the chain's end, where no converter
   * may follow it.
   */
  private goesOn(
    way: readonly FrontTileData[],
    from: FrontTileData,
    changed: ReadonlySet<FrontTileData>,
  ): FrontTileData[] {
    const colour = way[0]!.getPieceCID();
    return this.around.get(from)!.filter((next) => {
      if (way.includes(next)) return false;
      if (next.isConverter) return !way.some(({ isBomber }) => isBomber);
      return next.getPieceCID() === colour || changed.has(next);
    });
  }

  private loneliest(
    next: readonly FrontTileData[],
    way: readonly FrontTileData[],
    changed: ReadonlySet<FrontTileData>,
  ): FrontTileData {
    if (next.length === 1) return next[0]!;
    const ways = next.map((tile) => this.goesOn(way, tile, changed).length);
    return next[ways.indexOf(Math.min(...ways))]!;
  }

  private hit({ pos, scheme }: FrontTileData): FrontTileData[] {
    const { fieldData } = this.session;
    return scheme.flatMap(([col, row]) => {
      const tile = fieldData.front(shift(pos, { col, row }));
      return tile && this.around.has(tile) ? tile : [];
    });
  }

  /** Tells what a chain is worth. If a bomb is in it, the tiles that the bomb aims at count, too. */
  private worthOf(way: readonly FrontTileData[]): number {
    if (!way.some(({ isBomber }) => isBomber)) return this.worthOfTiles(way);
    const { longMatch } = this.session;
    this.draw(way);
    const worth = this.worthOfTiles(longMatch.tiles);
    longMatch.clear(false);
    return worth;
  }

  private worthOfTiles(tiles: readonly FrontTileData[]): number {
    const { fieldData, gameState } = this.session;
    const left = gameState.getLeftGoals() ?? new Map<number, number>();
    const touched = new Set<FrontTileData>(tiles);
    let worth = tiles.length >= EARNS_BOMB.from ? EARNS_BOMB.worth : 0;
    for (const tile of tiles) {
      const cell = fieldData.back(tile.pos)!;
      worth += this.take(left, tile.cid) || ANY_TILE;
      if (cell.substrate) worth += this.take(left, cell.substrate.cid);
      for (const side of ['right', 'bottom'] as const) {
        const wall = cell.getWall(side);
        if (wall) worth += this.take(left, wall.cid);
      }
      if (tile.isUnder) continue;
      for (const step of BESIDE) {
        const beside = fieldData.front(shift(tile.pos, step));
        if (!beside || touched.has(beside) || !(beside.hasHp() || beside.hasBlocker())) continue;
        touched.add(beside);
        worth += OBSTACLE + this.take(left, beside.cid);
      }
    }
    return worth;
  }

  /** Returns how many of the goals still want a thing, and takes it off them. */
  private take(left: Map<number, number>, thing: number): number {
    const goals = this.session.levelData.goalsList.filter(
      (goal) => isFor(goal, thing) && left.get(Number(goal.cid)),
    );
    for (const { cid } of goals) left.set(Number(cid), left.get(Number(cid))! - 1);
    return goals.length;
  }
}
