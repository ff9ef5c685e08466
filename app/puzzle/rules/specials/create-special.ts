// Puts specials on the field: those that long chains or a full charge earn, boosters, and gifts of the level.
import { oneOf, type Random } from '../../../kit/rules/chance.ts';
import type { FieldData } from '../field/field-data.ts';
import { FrontTileData } from '../field/front-tile.ts';
import type { TilePos } from '../field/places.ts';
import type { LevelData } from '../level/level-data.ts';
import { getColorsTileNull } from '../level/weights.ts';
import {
  BLACK_BOMB_MAIN_CID,
  CONVERTER_MAIN_CID,
  HEROES,
  type HeroKind,
  heroOf,
} from '../tables/specials.ts';
import { COLOURS, CONVERTER_CID } from '../tables/tiles.ts';

/** Kinds of bombs that can be asked for, each with the bombs that it may turn out to be. */
const RANDOM_KINDS = {
  random_bomb: ['horizontal', 'vertical', 'around'],
  random_bomb2: ['horizontal', 'vertical'],
  random_gorizont: ['horizontal'],
  random_vertical: ['vertical'],
  random_bombCub: ['around'],
} as const satisfies Record<string, readonly HeroKind[]>;

/** Kinds whose bombs are stronger the longer the chain was. */
const GROWING: readonly SpecialKind[] = ['random_bomb', 'random_bomb2', 'random_bombCub'];

export type SpecialKind = keyof typeof RANDOM_KINDS | 'converter' | 'black_bomb';

/** A special that stands where the level's author wants it. */
export interface Placed {
  hero: number;
  cell: TilePos;
}

export class Specials {
  constructor(
    private readonly field: FieldData,
    private readonly level: LevelData,
    private readonly random: Random,
  ) {}

  /** Puts a special in the place of a piece, if there is one. `count` is how many tiles have earned it. */
  createSpecTile(kind: SpecialKind | Placed, count: number): FrontTileData | undefined {
    const isPlaced = typeof kind === 'object';
    const spec = HEROES[isPlaced ? kind.hero : this.heroFor(kind)]!;
    const replaced = isPlaced ? this.field.front(kind.cell) : this.choosePiece(spec);
    if (!replaced) return undefined;
    const isGrowing = isPlaced || GROWING.includes(kind);
    const lvl = isGrowing ? levelFor(count) : spec.cid === CONVERTER_CID ? 2 : 1;
    const frontTileData = new FrontTileData({ ...spec, lvl }, replaced.pos);
    this.field.put(frontTileData, replaced.pos);
    this.field.actionsStack.addAction({ actionType: 'create_special', frontTileData, replaced });
    return frontTileData;
  }

  private heroFor(kind: SpecialKind): number {
    if (kind === 'converter') return CONVERTER_MAIN_CID;
    if (kind === 'black_bomb') return BLACK_BOMB_MAIN_CID;
    const absent = getColorsTileNull(this.level.cdData.assort);
    const colours = COLOURS.filter((colour) => !absent.includes(colour));
    return heroOf(oneOf<HeroKind>(this.random, RANDOM_KINDS[kind]), oneOf(this.random, colours));
  }

  /** Chooses the piece that gives way: in the top row for a converter, of another colour for a bomb. */
  private choosePiece({ cid, pieceCID }: { cid: number; pieceCID: number }): FrontTileData | undefined {
    const pieces = this.field.freePieces;
    const top = Math.min(...pieces.map(({ pos }) => pos.row));
    const fitting = pieces.filter((tile) =>
      cid === CONVERTER_CID ? tile.pos.row === top : tile.cid !== pieceCID,
    );
    const choice = fitting.length > 0 ? fitting : pieces;
    return choice.length > 0 ? oneOf(this.random, choice) : undefined;
  }
}

const levelFor = (count: number): number => (count >= 14 ? 3 : count >= 10 ? 2 : 1);
