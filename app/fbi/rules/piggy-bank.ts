// When a piggy bank hangs over a level, and what is in it. Times are whole seconds.
import { isSocialDesk, type Platform } from './platform.ts';

export interface PiggyTimes {
  /** Banks cracked so far. */
  bonusCount: number;
  /** The next one may come once this has passed. */
  bonusTime: number;
}

const MINUTE = 60;
const HOUR = 60 * MINUTE;
/** Until the next one, by how many were cracked before. */
const DELAYS = [5 * MINUTE, 15 * MINUTE, 30 * MINUTE, HOUR, 2 * HOUR, 4 * HOUR, 8 * HOUR];

/** The very first one waits from the second level on. */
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

/** True when `bonusTime` was too far away, since the clock had been ahead: then the longest delay begins anew. */
export function shortenWait(times: PiggyTimes, now: number): boolean {
  const latest = now + DELAYS.at(-1)!;
  if (times.bonusTime <= latest) return false;
  times.bonusTime = latest;
  return true;
}

/** As a clock shows it: "5:00", "8:00:00". */
export function clockTime(seconds: number): string {
  const [hours, minutes] = [Math.floor(seconds / HOUR), Math.floor((seconds % HOUR) / MINUTE)];
  const two = (number: number) => String(number).padStart(2, '0');
  return hours > 0
    ? `${hours}:${two(minutes)}:${two(seconds % MINUTE)}`
    : `${minutes}:${two(seconds % MINUTE)}`;
}

/** One coin falls out by itself, and one at each shake; at a desk, a handful comes without shaking. */
export const WITHOUT_SHAKING = 14;
const MOST: Partial<Record<Platform, number>> = { ok: 15, fbi: 30, fbiWeb: 30 };

export const coinsWon = (shakes: number, platform: Platform): number =>
  Math.min(
    1 + shakes + (isSocialDesk(platform) ? WITHOUT_SHAKING : 0),
    MOST[platform] ?? Number.POSITIVE_INFINITY,
  );
