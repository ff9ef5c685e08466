// The damage of a matched chain: to its own tiles, to obstacles beside them, to walls and to the floor.
import { CHEST_TILE } from '../tables/tiles.ts';
import type { Blow, Mark } from './actions.ts';
import type { FieldData } from './field-data.ts';
import type { FrontTileData } from './front-tile.ts';
import { ALL_SIDES, getPosByPoses, SIDES, type Side, shift, type TilePos } from './places.ts';

export class Damage {
  /** Obstacles and walls that broke. */
  readonly broken: number[] = [];
  /** Pieces, specials and floor covers that left the field. */
  readonly taken: number[] = [];

  constructor(
    private readonly field: FieldData,
    private readonly matchID: number,
  ) {}

  /** Damages the chain from its end to its start, and returns the blows in the order of the chain. */
  strike(chain: readonly FrontTileData[]): Blow[] {
    return [...chain]
      .reverse()
      .flatMap((tile) => this.strikeTile(tile))
      .reverse();
  }

  /** Returns the blow to the tile, then the blows to obstacles that it broke. */
  private strikeTile(tile: FrontTileData): Blow[] {
    const { pos } = tile;
    const isBlast = tile.isBomber || tile.isUnder !== undefined;
    const marks: Mark[] = [];
    const besides = isBlast ? [] : ALL_SIDES.flatMap((side) => this.strikeBeside(pos, side, marks));
    for (const side of ALL_SIDES) this.strikeWall(pos, side, isBlast, marks);
    this.strikeFloor(pos, marks);
    return [{ tile, pos, gone: this.takeTile(tile), isBlast, marks }, ...besides];
  }

  /** Damages what stands on one side of a tile. A wall between takes the damage instead. */
  private strikeBeside(from: TilePos, side: Side, marks: Mark[]): Blow[] {
    const pos = shift(from, SIDES[side].step);
    const tile = this.field.front(pos);
    const isOpen = !this.field.isPassBlocked(from, getPosByPoses(from, pos));
    const gone = tile && isOpen ? this.hurt(tile, marks) : false;
    this.strikeWall(pos, SIDES[side].faces, false, marks);
    return gone ? [{ tile: tile!, pos, gone: !tile!.cdData.disturbing, isBlast: false, marks: [] }] : [];
  }

  /** Damages a tile beside the chain, and returns whether the tile broke. */
  private hurt(tile: FrontTileData, marks: Mark[]): boolean {
    const { blocker, hp, pos } = tile;
    const blockerHP = blocker?.hp;
    tile.affect(this.matchID);
    if (blocker && blocker.hp !== blockerHP)
      marks.push({ on: 'blocker', cid: blocker.cid, hp: blocker.hp, pos });
    if (tile.hp === undefined || tile.hp === hp) return false;
    marks.push({ on: 'nearer', cid: tile.cid, hp: tile.hp, pos });
    if (tile.hasHp()) return false;
    this.break(tile);
    return true;
  }

  private break(tile: FrontTileData): void {
    this.broken.push(tile.cid);
    if (!tile.cdData.disturbing) this.field.empty(tile.pos);
  }

  private strikeWall(pos: TilePos, side: Side, isBlast: boolean, marks: Mark[]): void {
    const wall = this.field.back(pos)?.applyDamageWall(side, this.matchID, isBlast);
    if (!wall) return;
    marks.push({ on: 'wall', cid: wall.cid, hp: wall.hp, pos, side });
    if (wall.hp < 1) this.broken.push(wall.cid);
  }

  private strikeFloor(pos: TilePos, marks: Mark[]): void {
    const substrate = this.field.back(pos)!.applyDamageSubstrate();
    if (!substrate) return;
    marks.push({ on: 'substrate', cid: substrate.cid, hp: substrate.hp, pos });
    if (substrate.hp < 1) this.taken.push(substrate.cid);
  }

  /** Returns whether the tile leaves the field. A blocker saves its tile; some obstacles stay when broken. */
  private takeTile(tile: FrontTileData): boolean {
    if (tile.hasHp() || tile.hasBlocker()) {
      const hadHp = tile.hasHp();
      tile.applyFatalDamage(this.matchID);
      if (!hadHp || tile.hasHp()) return false;
      this.break(tile);
      return !tile.cdData.disturbing;
    }
    if (tile.cdData.disturbing) return false;
    this.taken.push(tile.cid);
    this.field.empty(tile.pos);
    return true;
  }
}

/** How much of their hit points the chests have lost, in percent. Open chests stay on the field. */
export function progressChest(field: FieldData): number {
  const chests = field.tiles.filter(({ cid }) => cid === CHEST_TILE);
  const atStart = chests.reduce((sum, { ownData }) => sum + (ownData.hp ?? 1), 0);
  const left = chests.reduce((sum, { hp }) => sum + hp!, 0);
  return atStart === 0 ? 0 : 100 - (left / atStart) * 100;
}
