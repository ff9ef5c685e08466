// The short texts of countdowns. Each part counts up to the next larger one: a day and an hour read "1h 0m 0s".

const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** What a language writes behind the figures. */
export interface TimeUnits {
  day: string;
  hour: string;
  minute: string;
  second: string;
}

const ENGLISH: TimeUnits = { day: 'd', hour: 'h', minute: 'm', second: 's' };

const part = (duration: number, unit: number, upTo: number) => Math.floor(duration / unit) % upTo;

const days = (duration: number, { day }: TimeUnits) => part(duration, DAY, 7) + day;
const hours = (duration: number, { hour }: TimeUnits) => part(duration, HOUR, 24) + hour;
const minutes = (duration: number, { minute }: TimeUnits) => part(duration, MINUTE, 60) + minute;
const seconds = (duration: number, { second }: TimeUnits) => part(duration, SECOND, 60) + second;

export const toDisplayTime = (duration: number, units = ENGLISH): string =>
  `${hours(duration, units)} ${minutes(duration, units)} ${seconds(duration, units)}`;
export const toDisplayTimeShortDH = (duration: number, units = ENGLISH): string =>
  `${days(duration, units)} ${hours(duration, units)}`;
export const toDisplayTimeShortHM = (duration: number, units = ENGLISH): string =>
  `${hours(duration, units)} ${minutes(duration, units)}`;
export const toDisplayTimeShortS = (duration: number, units = ENGLISH): string => seconds(duration, units);
