// When a piggy bank hangs over a level, and how many coins it holds. Times are in whole seconds.
import { isSocialDesk, type Platform } from './platform.ts';

export interface PiggyTimes {
  /** Piggy banks cracked so far. */
  bonusCount: number;
  /** Unix time after which the next piggy bank may come. */
  bonusTime: number;
}

const MINUTE = 60;
const HOUR = 60 * MINUTE;
/** The wait for the next piggy bank, by how many were cracked before. */
const DELAYS = [5 * MINUTE, 15 * MINUTE, 30 * MINUTE, HOUR, 2 * HOUR, 4 * HOUR, 8 * HOUR];

/** Whether a piggy bank comes to this level. The very first one comes from level 2 on. */
export function isPiggyDue(
  { bonusCount, bonusTime, currentLevel, lifes }: PiggyTimes & { currentLevel: number; lifes: number },
  now: number,
): boolean {
  if (lifes <= 0) return false;
  return bonusCount === 0 ? currentLevel > 1 : now > bonusTime;
}

export const piggyDelay = (bonusCount: number): number => DELAYS[Math.min(bonusCount, DELAYS.length - 1)]!;

export function countPiggy(times: PiggyTimes, now: number): void {
  times.bonusTime = now + piggyDelay(times.bonusCount);
  times.bonusCount += 1;
}

/**
 * Shortens a wait that is longer than the longest delay, as it is when the device's clock had been ahead.
 * Returns whether it was too long.
 */
export function shortenWait(times: PiggyTimes, now: number): boolean {
  const latest = now + DELAYS.at(-1)!;
  if (times.bonusTime <= latest) return false;
  times.bonusTime = latest;
  return true;
}

/** Writes a time as a clock shows it: "5:00", "8:00:00". */
export function clockTime(seconds: number): string {
  const [hours, minutes] = [Math.floor(seconds / HOUR), Math.floor((seconds % HOUR) / MINUTE)];
  const two = (number: number) => String(number).padStart(2, '0');
  return hours > 0
    ? `${hours}:${two(minutes)}:${two(seconds % MINUTE)}`
    : `${minutes}:${two(seconds % MINUTE)}`;
}

/** Coins that players on a network's page for computers get without shaking. */
export const WITHOUT_SHAKING = 14;
/** The most coins that a piggy bank gives, by platform; on all others there is no limit. */
const MOST: Partial<Record<Platform, number>> = { ok: 15, fbi: 30, fbiWeb: 30 };

/** One coin falls out by itself, and one at each shake. */
export const coinsWon = (shakes: number, platform: Platform): number =>
  Math.min(
    1 + shakes + (isSocialDesk(platform) ? WITHOUT_SHAKING : 0),
    MOST[platform] ?? Number.POSITIVE_INFINITY,
  );
