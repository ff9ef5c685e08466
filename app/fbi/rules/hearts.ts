// How hearts are lost: a wrong answer costs one, but only in the scarecrow's puzzle.
import { HEARTS } from './progress.ts';

export const SCARECROW = 37;

/** Takes a heart, if there is one, and tells whether none is left. */
export function loseHeart(game: { lifes: number }): boolean {
  game.lifes = Math.max(0, Math.min(HEARTS, game.lifes) - 1);
  return game.lifes === 0;
}
