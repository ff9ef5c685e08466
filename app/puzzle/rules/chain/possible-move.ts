// Finds a chain by the rules that hold for the player's finger; shuffles the pieces when there is none.
import { oneOf, type Random } from '../../../kit/rules/chance.ts';
import type { FieldData } from '../field/field-data.ts';
import type { FrontTileData } from '../field/front-tile.ts';
import { ALL_CELLS, type Direction, isSame, shift, stepOf, type TilePos } from '../field/places.ts';
import { isEnoughToMatch } from './can-be-matched.ts';
import type { LongMatch } from './long-match.ts';

const AROUND = ([1, 2, 3, 4, 6, 7, 8, 9] satisfies Direction[]).map(stepOf);
const MOST_SHUFFLES = 999;

/** The cells of a possible chain, in order; undefined when there is none. */
export function getPossibleMove(chain: LongMatch): TilePos[] | undefined {
  chain.clear(false);
  const isFound = ALL_CELLS.some((pos) => canStartAt(chain, pos));
  const cells = chain.drawn.map(({ pos }) => pos);
  chain.clear(false);
  return isFound ? cells : undefined;
}

function canStartAt(chain: LongMatch, pos: TilePos): boolean {
  if (!chain.offer(pos)) return false;
  if (isEnoughToMatch(chain.tiles)) return true;
  const isFound = AROUND.some((step) => {
    const next = shift(pos, step);
    return !chain.drawn.some((tile) => isSame(tile.pos, next)) && canStartAt(chain, next);
  });
  if (!isFound) chain.stepBack();
  return isFound;
}

/** Moves the free pieces about until there is a chain. If that never helps, some get the same colour. */
export function shuffle(field: FieldData, chain: LongMatch, random: Random): FrontTileData[] {
  const pieces = field.freePieces;
  for (let tries = 0; tries < MOST_SHUFFLES; tries += 1) {
    moveAllRound(field, pieces, random);
    if (getPossibleMove(chain)) return pieces;
  }
  const cid = pieces[0]?.cid;
  for (const piece of field.freePieces) {
    piece.ownData = { cid: cid! };
    if (getPossibleMove(chain)) break;
  }
  return pieces;
}

/** Moves the pieces in one circle, so that none stays in its place. */
function moveAllRound(field: FieldData, pieces: readonly FrontTileData[], random: Random): void {
  const left = [...pieces];
  let piece = left.pop();
  while (piece && left.length > 0) {
    const other = oneOf(random, left);
    field.swap(piece, other);
    left.splice(left.indexOf(other), 1);
    piece = other;
  }
}
