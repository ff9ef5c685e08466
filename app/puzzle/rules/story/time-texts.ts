// Writes how much time is left, as short as possible.

const twoDigits = (number: number): string => String(number).padStart(2, '0');

/** "04:59", and from an hour on "01:04:59". */
export function toClock(seconds: number): string {
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60];
  if (seconds >= 3600) parts.unshift(Math.floor(seconds / 3600));
  return parts.map(twoDigits).join(':');
}

/** From half a day on: the number of days, rounded up. Undefined for less. */
export const convertTimeInDay = (seconds: number): number | undefined =>
  seconds >= 43_200 ? Math.ceil(seconds / 86_400) : undefined;
