// A cell itself: its floor, the walls on its sides, and what covers the floor.
import { type BackSpec, type Cid, own, type WallSpec } from '../level/record.ts';
import { getObject } from '../tables/tiles.ts';
import { ALL_SIDES, type Side, type TilePos } from './places.ts';

export class WallData {
  readonly cid: number;
  hp: number;
  private readonly immortal: boolean;
  private lastMatchID: number | undefined;

  constructor(spec: Cid | WallSpec) {
    const { cid, hp, immortal } = own<WallSpec>(spec);
    this.cid = cid;
    this.hp = Number(hp ?? 1) || 1;
    this.immortal = immortal === 1;
  }

  /** A wall is hurt once in a match at most. Returns whether it was hurt now. */
  applyDamage(matchID: number, fatal: boolean): boolean {
    if (this.immortal || this.lastMatchID === matchID) return false;
    this.lastMatchID = matchID;
    this.hp = fatal ? 0 : this.hp - 1;
    return true;
  }
}

export interface SubstrateData {
  readonly cid: number;
  hp: number;
}

const WALL_SPECS = { top: 'tw', right: 'rw', bottom: 'bw', left: 'lw' } as const;

export class BackTileData {
  readonly cid: number;
  /** False for a block, which never holds a tile. */
  readonly canHaveFrontTile: boolean;
  readonly startsEmpty: boolean;
  /** True when the last refill found that no tile can reach this cell. */
  isInDeadlock = false;
  substrate: SubstrateData | undefined;
  private readonly walls: Partial<Record<Side, WallData>> = {};

  constructor(
    spec: Cid | BackSpec,
    readonly pos: TilePos,
  ) {
    const { cid, init, ss, ...sides } = own<BackSpec>(spec);
    this.cid = cid;
    this.canHaveFrontTile = getObject(cid).type !== 'backBlock';
    this.startsEmpty = init !== undefined && Number(init) === 0;
    if (ss) {
      const { cid, hp = 1 } = own(ss);
      this.substrate = { cid, hp: Number(hp) };
    }
    for (const side of ALL_SIDES) {
      const wall = sides[WALL_SPECS[side]];
      if (wall) this.walls[side] = new WallData(wall);
    }
  }

  getWall(side: Side): WallData | undefined {
    return this.walls[side];
  }

  /** Returns the wall if it was hurt. A wall without hit points is removed. */
  applyDamageWall(side: Side, matchID: number, fatal: boolean): WallData | undefined {
    const wall = this.walls[side];
    if (!wall?.applyDamage(matchID, fatal)) return undefined;
    if (wall.hp < 1) delete this.walls[side];
    return wall;
  }

  applyDamageSubstrate(): SubstrateData | undefined {
    const { substrate } = this;
    if (substrate) substrate.hp -= 1;
    if (substrate && substrate.hp < 1) this.substrate = undefined;
    return substrate;
  }
}
