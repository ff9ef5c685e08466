// Decides which tiles may join a chain.
import { type FieldData, MIN_MATCHED_PIECES } from '../field/field-data.ts';
import type { FrontTileData } from '../field/front-tile.ts';
import { getPosByPoses } from '../field/places.ts';

/** True for a tile that can join a chain if its colour fits. */
export const isFree = (tile: FrontTileData): boolean => tile.matchable && !tile.hasBlocker();

/** With `colour` 0 any free tile may join. Without `previous`, walls aren't checked. */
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

/** A bomb hits every tile except converters and tiles under a blocker that only a switch removes. */
export const canBeBombed = (tile: FrontTileData | undefined): tile is FrontTileData =>
  tile !== undefined && !tile.isConverter && !tile.blocker?.immortal;

/** Tiles that a bomb has added to the chain don't count. */
export const isEnoughToMatch = (chain: readonly FrontTileData[]): boolean =>
  chain.filter(({ matchInitiator }) => !matchInitiator).length >= MIN_MATCHED_PIECES;
