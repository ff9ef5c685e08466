// Which tile may join the chain that the player draws.
import { type FieldData, MIN_MATCHED_PIECES } from '../field/field-data.ts';
import type { FrontTileData } from '../field/front-tile.ts';
import { getPosByPoses } from '../field/places.ts';

/** A tile that could join, whatever the colour. */
export const isFree = (tile: FrontTileData): boolean => tile.matchable && !tile.hasBlocker();

/** Without a colour any free tile will do; without a previous tile, from anywhere. */
export function canBeMatched(
  field: FieldData,
  tile: FrontTileData,
  colour = 0,
  previous?: FrontTileData,
): boolean {
  if (!isFree(tile)) return false;
  if (previous && field.isPassBlocked(previous.pos, getPosByPoses(previous.pos, tile.pos))) return false;
  if (colour === 0 || tile.getPieceCID() === colour) return true;
  return tile.isConverter && previous !== undefined && !previous.isBomber;
}

/** Bombs take everything but converters, and what only a switch sets free. */
export const canBeBombed = (tile: FrontTileData | undefined): tile is FrontTileData =>
  tile !== undefined && !tile.isConverter && !tile.blocker?.immortal;

/** What bombs have brought along doesn't count. */
export const isEnoughToMatch = (chain: readonly FrontTileData[]): boolean =>
  chain.filter(({ matchInitiator }) => !matchInitiator).length >= MIN_MATCHED_PIECES;
