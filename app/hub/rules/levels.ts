// Tells which of the picture quiz's three screens plays a level.

export type LevelState = 'Game' | 'Game2' | 'Game3';

export const LAST_PICTURE_LEVEL = 440;
export const ENDLESS_FROM = 1820;

export function startLevelState(level: number): LevelState {
  if (level >= ENDLESS_FROM) return 'Game3';
  return level > LAST_PICTURE_LEVEL ? 'Game2' : 'Game';
}
