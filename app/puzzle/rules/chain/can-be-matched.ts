// Which tile may join the chain that the player draws.
import type { FieldData } from '../field/field-data.ts';
import { MIN_MATCHED_PIECES } from '../field/field-data.ts';
import type { FrontTileData } from '../field/front-tile.ts';
import { getPosByPoses } from '../field/places.ts';

/** In the order of the stroke; what a bomb brings along stands behind it. */
export interface Chain {
  readonly tiles: readonly FrontTileData[];
  /** The colour that the chain carries past a special, once it has met one. */
  colorSpecMove: number | undefined;
}

/** A tile that could join, whatever the colour. */
export const isFree = (tile: FrontTileData): boolean => tile.matchable && !tile.hasBlocker();

/** Without a colour any free tile will do; without a chain, from anywhere. */
export function canBeMatched(field: FieldData, tile: FrontTileData, colour = 0, chain?: Chain): boolean {
  if (!isFree(tile)) return false;
  const previous = chain?.tiles.findLast(({ isUnder }) => !isUnder);
  if (previous && field.isPassBlocked(previous.pos, getPosByPoses(previous.pos, tile.pos))) return false;
  if (colour === 0 || tile.getPieceCID() === colour) return true;
  if (!chain || !previous || (previous.isBomber && tile.isConverter)) return false;
  chain.colorSpecMove ??= colourPast(previous, tile);
  return tile.isConverter;
}

function colourPast(previous: FrontTileData, tile: FrontTileData): number | undefined {
  if (previous.isBomber) return tile.cid;
  return tile.cdData.type === 'spec' ? previous.cid : undefined;
}

/** Bombs take everything but converters, and what only a switch sets free. */
export const canBeBombed = (tile: FrontTileData | undefined): tile is FrontTileData =>
  tile !== undefined && !tile.isConverter && !tile.blocker?.immortal;

/** What bombs have brought along doesn't count. */
export const getCountRealPieces = (chain: readonly FrontTileData[]): number =>
  chain.filter(({ matchInitiator }) => !matchInitiator).length;

export const isEnoughToMatch = (chain: readonly FrontTileData[]): boolean =>
  getCountRealPieces(chain) >= MIN_MATCHED_PIECES;
