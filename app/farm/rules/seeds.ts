// The market's price for a farm: 1337 × (coins earned / 10^12) ^ 0.38 seeds, reckoned with twenty digits.

const DIGITS = 20;
const TRILLION_DIGITS = 12;
/** The exponent 0.38 is 19/50. */
const [POWER, ROOT] = [19, 50];

const power10 = (zeros: number): bigint => 10n ** BigInt(zeros);

/** Cuts the last `digits` digits off; a half is rounded up. */
const rounded = (value: bigint, digits: number): bigint =>
  digits > 0 ? (value + power10(digits) / 2n) / power10(digits) : value;

function toTwentyDigits(value: bigint): bigint {
  const excess = value.toString().length - DIGITS;
  return excess > 0 ? rounded(value, excess) * power10(excess) : value;
}

/** Returns the 50th root of `value`, rounded down. The root must lie below `below`. */
function rootOf(value: bigint, below: bigint): bigint {
  let [root, above] = [0n, below];
  while (above - root > 1n) {
    const middle = (root + above) / 2n;
    if (middle ** BigInt(ROOT) <= value) root = middle;
    else above = middle;
  }
  return root;
}

export function seedsFor(coins: bigint): bigint {
  if (!coins) return 0n;
  const sold = toTwentyDigits(coins);
  // Places after the point: enough to reckon a few digits more than are kept.
  const wholeDigits = Math.floor((POWER * (sold.toString().length - TRILLION_DIGITS)) / ROOT);
  const places = DIGITS + 2 - wholeDigits;
  const zeros = ROOT * places - POWER * TRILLION_DIGITS;
  const radicand =
    zeros < 0 ? sold ** BigInt(POWER) / power10(-zeros) : sold ** BigInt(POWER) * power10(zeros);
  const share = toTwentyDigits(rootOf(radicand, power10(DIGITS + 4)));
  const seeds = toTwentyDigits(1337n * share);
  return places > 0 ? rounded(seeds, places) : seeds * power10(-places);
}
