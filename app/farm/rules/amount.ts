// Amounts of any size: exact digits to count with, and a short text to show.

export interface Amount {
  /** The digits of a whole number. */
  long: string;
  short: string;
}

const SUFFIXES = ['', 'k', 'M', 'B', 'T'];

/** Returns the letters for 1000 ^ `thousands`: "k" to "T", then "aa" to "zz", then "Aa", "Ab" and so on. */
function suffix(thousands: number): string {
  const known = SUFFIXES[thousands];
  if (known !== undefined) return known;
  const place = thousands - SUFFIXES.length;
  const small = String.fromCharCode(97 + (place % 26));
  return place < 26 ? small + small : String.fromCharCode(64 + Math.floor(place / 26)) + small;
}

/** Shortens 1999 to "1.99k": digits are cut, never rounded. */
export function formatBigNumber(digits: string, shownDigits = 3): Amount {
  const thousands = Math.ceil(digits.length / 3) - 1;
  const leading = digits.length - 3 * thousands;
  const head = digits.slice(0, shownDigits);
  const shown =
    thousands && head.length > leading ? `${head.slice(0, leading)}.${head.slice(leading)}` : head;
  return { long: digits, short: shown + suffix(thousands) };
}

/** Reads a price in the tables, up to "999zz": "12.0k" or "12.0K" is 12000. Throws if the farm would show it in another way. */
export function amountShown(short: string): Amount {
  const shown = short.replace('K', 'k');
  const [, whole = '', tenths = '', letters = ''] = /^(\d+)\.?(\d*)(\D*)$/.exec(shown) ?? [];
  const thousands = Array.from({ length: 31 }, (_, count) => suffix(count)).indexOf(letters);
  const long = (whole + tenths).padEnd(whole.length + 3 * thousands, '0');
  if (formatBigNumber(long).short !== shown) {
    throw new Error(`'${short}' is no amount: write it as the farm shows it, such as 950, 84.0K or 1.20M`);
  }
  return { long, short };
}

export const amountOf = (value: bigint): Amount => formatBigNumber(value.toString());
export const exact = ({ long }: Amount): bigint => BigInt(long);

export const NOTHING: Readonly<Amount> = { long: '0', short: '0' };

/** Multiplies exactly by a factor with at most one decimal digit, then drops the fraction: 7 × 1.1 is 7. */
export function timesTenths(value: bigint, factor: number): bigint {
  const [whole = '0', tenths = '0'] = String(factor).split('.');
  return value * BigInt(whole) + (value * BigInt(tenths)) / 10n;
}

/** Takes `percent` off `value`. The part taken off is rounded down. */
export const lessPercent = (value: bigint, percent: number): bigint =>
  value - (value * BigInt(percent)) / 100n;
