// How many plays of a hundred the simulated player should win, level by level: up and down like the sea, and
// never a wall.

/**
 * The first forty levels. A new thing comes alone, in an easy level. Levels 5, 8 and 14 are feasts; 12, 20
 * and 24 bring a booster that helps.
 */
const FIRST = [
  [97, 97, 97, 95, 95, 95, 75, 95, 95, 95],
  [75, 68, 90, 95, 85, 90, 75, 65, 90, 68],
  [90, 85, 90, 68, 90, 80, 88, 48, 92, 75],
  [90, 75, 60, 42, 92, 90, 75, 60, 42, 90],
].flat();

/** The ten levels of each later wave: a stroll, a climb, a breath, a steeper climb, and a feast. */
const WAVE = [88, 78, 70, 58, 90, 80, 68, 55, 42, 94];

/** How many fewer wins a hard level has in the last wave than in the first. */
const DEEPEST = 10;

const LAST = 819;
const FAREWELL = 95;

export function winsPlanned(level: number): number {
  const first = FIRST[level - 1];
  if (first !== undefined) return first;
  if (level === LAST) return FAREWELL;
  const place = (level - 1) % WAVE.length;
  const wins = WAVE[place]!;
  const rise = (DEEPEST * (level - FIRST.length)) / (LAST - FIRST.length);
  return Math.round(wins > 85 ? wins : wins - rise);
}

export const isFeast = (level: number): boolean => [5, 8, 14].includes(level) || winsPlanned(level) >= 92;
