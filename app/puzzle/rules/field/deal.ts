// Fills the field when a level opens: with the tiles that its record names, else with random pieces.
import type { LevelData } from '../level/level-data.ts';
import { type FrontSpec, own } from '../level/record.ts';
import { BLACK_BOMB_MAIN_CID, HEROES } from '../tables/specials.ts';
import { BackTileData } from './back-tile.ts';
import type { FieldData } from './field-data.ts';
import { BlockerData, FrontTileData, type OwnData } from './front-tile.ts';
import { ALL_CELLS, type TilePos } from './places.ts';

/** The hero of each colour in this play of the level. */
export type Heroes = ReadonlyMap<number, number>;

const MOST_DEALS = 1000;

/** Specials that a cell of the record can ask for: `spec` is their code there, `lvl` the level they get. */
const HERO_SPECIAL = { spec: 1, lvl: 3 };
const BLACK_BOMB = { spec: 2, lvl: 1 };

export class Deal {
  constructor(
    private readonly field: FieldData,
    private readonly level: LevelData,
    private readonly heroes: Heroes,
  ) {}

  /** Fills the field; deals it again until some colour has enough pieces for a chain. */
  fill(): void {
    const { field } = this;
    const { backTiles } = this.level.cdData;
    for (const pos of ALL_CELLS) {
      const backTileData = new BackTileData(backTiles[pos.row]![pos.col]!, pos);
      field.backTiles[pos.col]![pos.row] = backTileData;
      field.actionsStack.addAction({ actionType: 'create_back_tile', backTileData });
    }
    this.deal();
    for (const frontTileData of field.tiles) {
      const { pos } = frontTileData;
      const move = { frontTileData, pos, to: pos };
      field.actionsStack.addAction({ actionType: 'create_front_tile', startedFrontTile: true, ...move });
    }
  }

  private deal(): void {
    for (let deals = 0; deals < MOST_DEALS; deals += 1) {
      for (const pos of ALL_CELLS) this.createStartTile(pos);
      if (this.field.isThereAnyGroups()) return;
    }
    throw new Error(`Level ${this.level.cdData.cid} has no room for a chain`);
  }

  private createStartTile(pos: TilePos): void {
    const { canHaveFrontTile, startsEmpty } = this.field.back(pos)!;
    if (!canHaveFrontTile || startsEmpty) return;
    const asked = own<FrontSpec>(this.level.cdData.frontTiles[pos.row]![pos.col] ?? 0);
    const { spec, b, blocker = b, ...tileData } = asked;
    tileData.cid ||= this.level.getRndPieceCID();
    const tile = new FrontTileData(this.special(Number(spec), numbers(tileData)), pos);
    if (blocker) tile.blocker = new BlockerData(numbers(own(blocker)));
    this.field.put(tile, pos);
  }

  /** Turns the code `spec` of a cell into the special that it stands for. */
  private special(spec: number, asked: OwnData): OwnData {
    if (spec === BLACK_BOMB.spec) return { ...asked, ...HEROES[BLACK_BOMB_MAIN_CID], lvl: BLACK_BOMB.lvl };
    const hero = spec === HERO_SPECIAL.spec ? this.heroes.get(asked.cid) : undefined;
    return hero === undefined ? asked : { ...asked, ...HEROES[hero], lvl: HERO_SPECIAL.lvl };
  }
}

/** Turns texts into numbers: a level's record may write its numbers as texts. */
const numbers = <T extends object>(
  written: T,
): { [K in keyof T]: T[K] extends boolean | undefined ? T[K] : number } =>
  Object.fromEntries(
    Object.entries(written).map(([key, value]) => [key, typeof value === 'string' ? Number(value) : value]),
  ) as never;
