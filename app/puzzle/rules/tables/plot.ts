// The order of play: level numbers count from 1, and records have their own.

const FIRST = 159;
const LAST = 983;
/** Numbers in between that belong to heroes. */
const NO_LEVELS = [220, 260, 261, 262, 263, 267];

const LEVELS: readonly number[] = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i).filter(
  (cid) => !NO_LEVELS.includes(cid),
);

/** The record of a level; none after the last. */
export const getCIDByNumLevel = (level: number): number | undefined => LEVELS[level - 1];

/** 0: there is no such level. */
export const getNumLevelByCID = (cid: number): number => LEVELS.indexOf(cid) + 1;

/** Of the main plot: what players play, and what was tried out last. */
export const LEVEL_MAPS = [
  { title: 'Готовые уровни', levels: LEVELS },
  { title: 'Тест уровни', levels: [355] },
];
