// What levels cost: each a tenth more than the one before. Small prices grow with their fractions, large ones exactly.

/** Below 10^9 a number with its fraction, from there on a whole one. */
export type Price = number | bigint;

const WHOLE_FROM = 1e9;

/** Only a damaged record has a fraction in a large price. */
export const priceFrom = (text: string): Price =>
  Number(text) > WHOLE_FROM ? BigInt(text.split('.')[0]!) : Number(text);

export const whole = (price: Price): bigint =>
  typeof price === 'bigint' ? price : BigInt(Math.round(price));

/** Levels bought at once: how many, for how much, and what the one after them costs. */
export interface Batch {
  levels: number;
  price: bigint;
  next: Price;
}

/** Takes levels for as long as one more is wanted, given their number and price so far. */
function take(first: Price, wants: (levels: number, sum: Price) => boolean): Batch {
  let next = first;
  // Always one level ahead.
  let sum = first;
  let levels = 0;
  for (; wants(levels, sum); levels++) {
    if (typeof next === 'bigint') {
      next += next / 10n;
      sum = whole(sum) + next;
      continue;
    }
    next += (10 * next) / 100;
    sum = Number(sum) + next;
    if (next >= WHOLE_FROM) {
      next = whole(next);
      sum = whole(sum);
    }
  }
  const price = typeof next === 'bigint' ? whole(sum) - next : whole(Number(sum) - next);
  return { levels, price, next };
}

export const batchOf = (first: Price, levels: number): Batch => take(first, (taken) => taken < levels);

export const batchFor = (first: Price, coins: bigint): Batch => take(first, (_, sum) => coins >= whole(sum));
