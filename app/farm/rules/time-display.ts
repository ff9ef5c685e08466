// The short texts of countdowns. Units larger than a text's first are left out: 25 hours read "1h 0m 0s".

const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const part = (duration: number, unit: number, upTo: number) => Math.floor(duration / unit) % upTo;

const days = (duration: number) => `${part(duration, DAY, 7)}d`;
const hours = (duration: number) => `${part(duration, HOUR, 24)}h`;
const minutes = (duration: number) => `${part(duration, MINUTE, 60)}m`;
const seconds = (duration: number) => `${part(duration, SECOND, 60)}s`;

export const toDisplayTime = (duration: number): string =>
  `${hours(duration)} ${minutes(duration)} ${seconds(duration)}`;
export const toDisplayTimeShortDH = (duration: number): string => `${days(duration)} ${hours(duration)}`;
export const toDisplayTimeShortHM = (duration: number): string => `${hours(duration)} ${minutes(duration)}`;
export const toDisplayTimeShortS = seconds;
