// The business side-game: seven businesses that earn by the second, and a bank that takes deposits.

export interface Business {
  level: number;
  /** Collected so far; they are never spent. The restaurant needs none. */
  cards?: number;
  /** Income per second for each level. */
  prof: number;
  /** The price of the first level, and by how many percent of it each further level is dearer. */
  cost: number;
  grPer: number;
}

export interface Deposit {
  /** 1 while it runs, and until it is collected. */
  init: 0 | 1;
  perc: number;
  /** The end of its term, in Unix seconds. */
  expTime: number;
  /** A running deposit's principal is kept as text. */
  money: number | string;
}

export interface Bank {
  deposit: Deposit;
  level: number;
  cards: number;
}

export const BUSINESSES = ['rest', 'mall', 'club', 'hotel', 'airport', 'factory', 'oil'] as const;
export type BusinessKey = (typeof BUSINESSES)[number];

/** The whole side-game as it is stored, member by member in this order. */
export interface BusinessTable extends Record<BusinessKey, Business> {
  /** 1 once the page's income timers run. */
  init: 0 | 1;
  /** Income of all businesses per second. */
  plusInSec: number;
  bank: Bank;
}

const noDeposit = (): Deposit => ({ init: 0, perc: 0, expTime: 0, money: 0 });

export const newTable = (): BusinessTable => ({
  init: 0,
  plusInSec: 0,
  bank: { deposit: noDeposit(), level: 1, cards: 0 },
  rest: { level: 0, prof: 1, cost: 2000, grPer: 30 },
  mall: { level: 0, cards: 0, prof: 2, cost: 4000, grPer: 27 },
  club: { level: 0, cards: 0, prof: 3, cost: 6000, grPer: 25 },
  hotel: { level: 0, cards: 0, prof: 4, cost: 8000, grPer: 20 },
  airport: { level: 0, cards: 0, prof: 50, cost: 82000, grPer: 15 },
  factory: { level: 0, cards: 0, prof: 120, cost: 200000, grPer: 10 },
  oil: { level: 0, cards: 0, prof: 350, cost: 500000, grPer: 5 },
});

/** A stored table with its own prices and incomes. What is missing or no whole number is as in a new one. */
export function tableFrom(stored: unknown): BusinessTable {
  const table = mended(newTable(), stored);
  table.init = 0;
  const { deposit } = table.bank;
  if (deposit.init) deposit.money = String(deposit.money);
  recalcPlus(table);
  return table;
}

/** The sound form, with each number that the stored record has in the same place. */
function mended<Form extends object>(form: Form, stored: unknown): Form {
  const found = (typeof stored === 'object' && stored !== null ? stored : {}) as Record<string, unknown>;
  const entries = Object.entries(form).map(([key, usual]) => {
    if (typeof usual === 'object') return [key, mended(usual, found[key])];
    const number = Number(found[key] ?? Number.NaN);
    return [key, Number.isSafeInteger(number) && number >= 0 ? number : usual];
  });
  return Object.fromEntries(entries) as Form;
}

export function recalcPlus(table: BusinessTable): void {
  table.plusInSec = BUSINESSES.reduce((sum, key) => sum + incomeOf(table[key]), 0);
}

export const incomeOf = ({ level, prof }: Business, levelsMore = 0): number => (level + levelsMore) * prof;

export const priceOf = ({ cost, grPer, level }: Business): number => (cost * (100 + grPer * level)) / 100;

/** Price and cards have to be there; nothing is taken. */
export const canUpgrade = (business: Business, money: number): boolean =>
  money >= priceOf(business) && (business.cards === undefined || business.cards > business.level);

/** The bank grows by itself, at most one level at a time, and pays for it with its cards. */
export function addBankCards(bank: Bank, count: number): void {
  bank.cards += count;
  if (bank.cards < bank.level) return;
  bank.cards -= bank.level;
  bank.level += 1;
}

/** The terms on offer, in hours, and what each pays at a bank of level 0. */
export const TERMS = [
  { hours: 1, perc: 4 },
  { hours: 4, perc: 14 },
  { hours: 8, perc: 24 },
] as const;

export const newDeposit = (money: number, perc: number, hours: number, now: number): Deposit => ({
  init: 1,
  perc,
  expTime: now + hours * 3600,
  money: String(money),
});

export function payoutOf({ money, perc }: Deposit): number {
  return Math.floor((Number(money) * (100 + perc) + 50) / 100);
}

/** Pays out, whatever the term, and leaves the bank without a deposit. */
export function collect(bank: Bank): number {
  const payout = payoutOf(bank.deposit);
  bank.deposit = noDeposit();
  return payout;
}

/** Hours, minutes and seconds. */
export function toHHMMSS(seconds: number): string {
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}
