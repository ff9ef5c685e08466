// The order of play. Levels count from 1; the record of a level has a number of its own, its `cid`.

const FIRST = 159;
const LAST = 983;
/** Numbers in between that belong to heroes, not to levels. */
const NO_LEVELS = [220, 260, 261, 262, 263, 267];

const LEVELS: readonly number[] = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i).filter(
  (cid) => !NO_LEVELS.includes(cid),
);

/** The number of a level's record; undefined after the last level. */
export const getCIDByNumLevel = (level: number): number | undefined => LEVELS[level - 1];

/** The level of a record; 0 when there is none. */
export const getNumLevelByCID = (cid: number): number => LEVELS.indexOf(cid) + 1;

/** Lists of levels for testers: the levels that players play, and the one that was tried out last. */
export const LEVEL_MAPS = [
  { title: 'Готовые уровни', levels: LEVELS },
  { title: 'Тест уровни', levels: [355] },
];
