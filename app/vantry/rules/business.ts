// The business side-game: seven businesses that earn by the second, and a bank that takes deposits.
import { count, type Shaped, shaped } from '../../kit/rules/shape.ts';

export const BUSINESSES = ['rest', 'mall', 'club', 'hotel', 'airport', 'factory', 'oil'] as const;
export type BusinessKey = (typeof BUSINESSES)[number];

export interface Business {
  level: number;
  /** Cards collected so far; they are never spent. The restaurant needs none. */
  cards?: number;
  /** Income per second for each level. */
  prof: number;
  /** Price of the first level. Each further level costs `grPer` percent of it more. */
  cost: number;
  grPer: number;
}

export interface Deposit {
  /** 1 from when the money is placed until the payout is collected; else 0. */
  init: 0 | 1;
  perc: number;
  /** End of the term, in Unix seconds. */
  expTime: number;
  /** A running deposit's principal is kept as text: it may have more digits than a number holds. */
  money: string | 0;
}

const noDeposit = (): Deposit => ({ init: 0, perc: 0, expTime: 0, money: 0 });

function deposit(stored: unknown): Deposit {
  const { init, money, ...terms } = shaped({ init: 0, perc: count(), expTime: count(), money: 0n }, stored);
  return init ? { init: 1, ...terms, money: String(money) } : noDeposit();
}

const business = (prof: number, cost: number, grPer: number) => ({
  level: count(),
  cards: count(),
  prof: count(prof),
  cost: count(cost),
  grPer: count(grPer),
});

/** The whole side-game as it is stored, member by member in this order. */
const TABLE = {
  /** 1 once the page's income timers run. */
  init: count(),
  /** Income of all businesses per second. */
  plusInSec: count(),
  bank: { deposit, level: count(1), cards: count() },
  rest: { level: count(), prof: count(1), cost: count(2000), grPer: count(30) },
  mall: business(2, 4000, 27),
  club: business(3, 6000, 25),
  hotel: business(4, 8000, 20),
  airport: business(50, 82000, 15),
  factory: business(120, 200000, 10),
  oil: business(350, 500000, 5),
};

export type BusinessTable = Shaped<typeof TABLE>;
export type Bank = BusinessTable['bank'];

export const newTable = (): BusinessTable => shaped(TABLE);

/** Reads a stored table with its own prices and incomes. What is missing or no whole number is filled in. */
export function tableFrom(stored: unknown): BusinessTable {
  const table = shaped(TABLE, stored);
  table.init = 0;
  recalcPlus(table);
  return table;
}

export function recalcPlus(table: BusinessTable): void {
  table.plusInSec = BUSINESSES.reduce((sum, key) => sum + incomeOf(table[key]), 0);
}

export const incomeOf = ({ level, prof }: Business, levelsMore = 0): number => (level + levelsMore) * prof;

export const priceOf = ({ cost, grPer, level }: Business): number => (cost * (100 + grPer * level)) / 100;

/** Whether money and cards suffice for the next level. An upgrade spends neither. */
export const canUpgrade = (business: Business, money: bigint): boolean =>
  money >= priceOf(business) && (business.cards === undefined || business.cards > business.level);

/** Gives the bank cards. When it has enough, it spends them on its next level by itself. */
export function addBankCards(bank: Bank, count: number): void {
  bank.cards += count;
  if (bank.cards < bank.level) return;
  bank.cards -= bank.level;
  bank.level += 1;
}

/** The terms that the bank offers, in hours, and their interest at level 0, in percent. */
export const TERMS = [
  { hours: 1, perc: 4 },
  { hours: 4, perc: 14 },
  { hours: 8, perc: 24 },
] as const;

/** In seconds. */
export const LONGEST_TERM = Math.max(...TERMS.map(({ hours }) => hours)) * 3600;

export const newDeposit = (money: bigint, perc: number, hours: number, now: number): Deposit => ({
  init: 1,
  perc,
  expTime: now + hours * 3600,
  money: String(money),
});

/** The deposit with its interest, rounded to whole dollars, halves up. */
export function payoutOf({ money, perc }: Deposit): bigint {
  return (BigInt(money) * BigInt(100 + perc) + 50n) / 100n;
}

/** Pays out the deposit, even before its term is over, and leaves the bank without one. */
export function collect(bank: Bank): bigint {
  const payout = payoutOf(bank.deposit);
  bank.deposit = noDeposit();
  return payout;
}

/** Such as "01:02:05". */
export function toHHMMSS(seconds: number): string {
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}
