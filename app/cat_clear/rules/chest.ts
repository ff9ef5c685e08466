// The magic chest on the result screen: what it gives, and when it opens again.
import { oneOf, type Random, whole } from '../../kit/rules/chance.ts';
import { ITEM_NUMBERS, type ItemNumber, type Levels } from './items.ts';

/** Coins, or an item for three rounds. */
export type Prize = { coins: number } | { item: ItemNumber };

export const LENT_ROUNDS = 3;

const MINUTE = 60_000;
const WAITS = [0, 3, 5, 10, 30, 60, 120, 240, 480];
const ITEM = 0;
const FIRST_PRIZES = [ITEM, 100, 50, 25, 10, 1000];
/** Later openings draw a number from 0 to 999: the first row whose `to` isn't below it gives the prize. */
const PRIZES = [
  { to: 0, prize: 1000 },
  { to: 50, prize: 100 },
  { to: 150, prize: 50 },
  { to: 350, prize: 25 },
  { to: 950, prize: 10 },
  { to: 999, prize: ITEM },
];

/** How long the chest stays shut after this many openings, in milliseconds. */
export const waitAfter = (openings: number): number => WAITS[Math.min(openings, WAITS.length - 1)]! * MINUTE;

/**
 * `opening` counts from 1. Without `coins`, the first six give `FIRST_PRIZES`, and later ones are drawn. The first
 * always lends an item.
 */
export function prizeOf(
  opening: number,
  levels: Levels,
  random: Random,
  coins = FIRST_PRIZES[opening - 1] ?? drawn(random),
): Prize {
  return opening === 1 || coins === ITEM ? { item: lent(opening, levels, random) } : { coins };
}

function drawn(random: Random): number {
  const draw = whole(random, 0, 999);
  return PRIZES.find(({ to }) => draw <= to)!.prize;
}

/** An item that the player doesn't own; the magnet at the first opening, and when they own everything. */
function lent(opening: number, levels: Levels, random: Random): ItemNumber {
  const missing = ITEM_NUMBERS.filter((item) => levels[item] < 0);
  return opening === 1 || !missing.length ? 6 : oneOf(random, missing);
}
