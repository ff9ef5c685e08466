// Prices of a plot's levels: each costs a tenth more than the one before. Small prices keep their fractions,
// large ones are whole.

/** Below 10^9 a `number` with its fraction, from there on a whole `bigint`. */
export type Price = number | bigint;

const WHOLE_FROM = 1e9;

/** Reads a stored price. Large ones have a fraction only in a damaged record, and lose it here. */
export const priceFrom = (text: string): Price =>
  Number(text) > WHOLE_FROM ? BigInt(text.split('.')[0]!) : Number(text);

export const whole = (price: Price): bigint =>
  typeof price === 'bigint' ? price : BigInt(Math.round(price));

/** Levels bought at once: how many, for how much, and what the next level after them costs. */
export interface Batch {
  levels: number;
  price: bigint;
  next: Price;
}

/** Takes levels while `wants` agrees. `sum` is the price of the levels taken and of one more. */
function take(first: Price, wants: (levels: number, sum: Price) => boolean): Batch {
  let next = first;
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
