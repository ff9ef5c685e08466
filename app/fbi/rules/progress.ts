// The player's progress along forty levels on five maps, and the way back for a player without hearts.

export const LAST_LEVEL = 40;
export const MAPS = 5;
export const LEVELS_ON_A_MAP = 8;
export const HEARTS = 5;
/** How many levels a player without hearts falls back. */
const FALL = 5;
/** Above this level the made-up friends move on when the player does. */
const FRIENDS_MOVE_ABOVE = 3;
/** Above this level the farmer may suggest inviting friends. */
const FRIENDS_COME_ABOVE = 8;

export interface Progress {
  level: number;
  levelScore: number;
  currentLevel: number;
  map: number;
  lifes: number;
  score: number;
}

/** What a level tells the map to show next. */
export interface Tidings {
  /** 1: the marker moves on to the next pin. */
  transitLevel: number;
  /** 1: the player may have overtaken friends. */
  needToReward: number;
  /** 1: the farmer may suggest inviting friends; 2: he has done so. */
  friendsInvite: number;
  /** 1: the player fell back to an earlier map. */
  rollbackMap: number;
  /** 1: the player fell back on the same map, from the pin `rollbackCurrentMapPin`. */
  rollbackCurrentMap: number;
  rollbackCurrentMapPin: number;
}

/** The map that a level lies on. After the last level the marker stays on the last map. */
export const mapOf = (level: number): number => Math.min(MAPS, Math.ceil(level / LEVELS_ON_A_MAP));

/** Whether a level, by default the one being played, is the highest open one, not one that was solved before. */
export const isFirstSolve = ({ currentLevel, level }: Progress, solved = currentLevel): boolean =>
  solved === level;

/**
 * Counts a solved level, by default the one being played. `first`: it was solved for the first time, and
 * opened the next one. `friendsMove`: the made-up friends move on, too.
 */
export function finishLevel(
  game: Progress,
  tidings: Tidings,
  levelScore: number,
  solved = game.currentLevel,
): { first: boolean; friendsMove: boolean } {
  tidings.needToReward = 0;
  if (solved === 0) game.score += 1000;
  if (!isFirstSolve(game, solved)) return { first: false, friendsMove: false };
  const scores = solved === game.levelScore;
  const friendsMove = scores && game.levelScore > FRIENDS_MOVE_ABOVE;
  if (scores) {
    tidings.needToReward = 1;
    game.levelScore += 1;
    game.score += levelScore;
    if (game.level > FRIENDS_COME_ABOVE && tidings.friendsInvite === 0) tidings.friendsInvite = 1;
  }
  tidings.transitLevel = 1;
  game.level += 1;
  game.map = mapOf(game.level);
  return { first: true, friendsMove };
}

/** Sends a player without hearts back by `FALL` levels, and gives them new hearts. */
export function rollback(game: Progress, tidings: Tidings): void {
  const { level, map } = game;
  game.level = Math.max(1, level - FALL);
  game.map = mapOf(game.level);
  game.lifes = HEARTS;
  if (game.map !== map) {
    tidings.rollbackMap = 1;
  } else {
    tidings.rollbackCurrentMap = 1;
    tidings.rollbackCurrentMapPin = level - LEVELS_ON_A_MAP * (map - 1);
  }
}
