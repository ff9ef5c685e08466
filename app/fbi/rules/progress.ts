// How the player gets on along the forty levels on five maps, and how far he falls back without hearts.

export const LAST_LEVEL = 40;
export const MAPS = 5;
export const LEVELS_ON_A_MAP = 8;
export const HEARTS = 5;
/** How many levels a player without hearts falls back. */
const FALL = 5;
/** Friends are invited and raced from later levels on. */
const FRIENDS_MOVE_ABOVE = 3;
const FRIENDS_COME_ABOVE = 8;

export interface Progress {
  level: number;
  levelScore: number;
  currentLevel: number;
  map: number;
  lifes: number;
  score: number;
}

/** What the level tells the map, which shows it and forgets it. */
export interface Tidings {
  /** 1: the marker moves on to the next pin. */
  transitLevel: number;
  /** 1: friends may have been overtaken. */
  needToReward: number;
  /** 1: the farmer has a word on friends; 2: he has said it. */
  friendsInvite: number;
  /** 1: the player fell back to another map, or on the one that is shown, there from this pin. */
  rollbackMap: number;
  rollbackCurrentMap: number;
  rollbackCurrentMapPin: number;
}

/** After the last level the marker stays on the last map. */
export const mapOf = (level: number): number => Math.min(MAPS, Math.ceil(level / LEVELS_ON_A_MAP));

/** The furthest level is played, not one that was solved before. */
export const isFirstSolve = ({ currentLevel, level }: Progress): boolean => currentLevel === level;

/** The solved level opens the next one, once. Tells whether it did, and whether the friends run on. */
export function finishLevel(
  game: Progress,
  tidings: Tidings,
  levelScore: number,
): { first: boolean; friendsMove: boolean } {
  tidings.needToReward = 0;
  if (game.currentLevel === 0) game.score += 1000;
  if (!isFirstSolve(game)) return { first: false, friendsMove: false };
  const scores = game.currentLevel === game.levelScore;
  const friendsMove = scores && game.levelScore > FRIENDS_MOVE_ABOVE;
  if (scores) {
    tidings.needToReward = 1;
    game.levelScore += 1;
    game.score += levelScore;
    if (game.level > FRIENDS_COME_ABOVE && tidings.friendsInvite === 0) tidings.friendsInvite = 1;
  }
  tidings.transitLevel = 1;
  game.level += 1;
  if (game.currentLevel % LEVELS_ON_A_MAP === 0 && game.map < MAPS) game.map += 1;
  return { first: true, friendsMove };
}

/** Without hearts the way leads back, and there new hearts wait. */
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
