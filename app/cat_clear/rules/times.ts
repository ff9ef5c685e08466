// Times as texts: those kept in the store, and those on the clocks.

const two = (number: number): string => `0${number}`.slice(-2);

/** A time as the store keeps it: "2024-03-05 07:09:02", in UTC. */
export const timeText = (time: number): string => new Date(time).toISOString().slice(0, 19).replace('T', ' ');

const TIME = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/;

/** Reads a time from the store; null when the text holds none. */
export function timeIn(text: string | null): number | null {
  const time = text && TIME.test(text) ? Date.parse(`${text.replace(' ', 'T')}Z`) : Number.NaN;
  return Number.isNaN(time) ? null : time;
}

export const formatTime = (seconds: number): string =>
  `${two(Math.floor(seconds / 60))}:${two(seconds % 60)}`;

export const formatLongTime = (seconds: number): string =>
  `${two(Math.floor(seconds / 3600))}:${formatTime(seconds % 3600)}`;
