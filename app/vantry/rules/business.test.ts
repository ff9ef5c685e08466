import { describe, expect, test } from 'vitest';
import {
  addBankCards,
  type BusinessKey,
  canUpgrade,
  newDeposit,
  newTable,
  payoutOf,
  priceOf,
  tableFrom,
  toHHMMSS,
} from './business.ts';

test.each([
  // business, level, cards, money → price, upgrade possible
  ['rest', 0, undefined, 1999, 2000, false],
  ['rest', 0, undefined, 2000, 2000, true],
  ['rest', 2, undefined, 3200, 3200, true],
  ['mall', 0, 1, 3999, 4000, false],
  ['mall', 0, 1, 4000, 4000, true],
  ['mall', 1, 1, 99999, 5080, false],
  ['mall', 1, 2, 5080, 5080, true],
  ['oil', 3, 4, 575000, 575000, true],
] as [BusinessKey, number, number | undefined, number, number, boolean][])(
  'the %s of level %d with %s cards and $%d: the next level asks for $%d, possible: %s',
  (key, level, cards, money, price, possible) => {
    const business = { ...newTable()[key], level, cards };
    expect([priceOf(business), canUpgrade(business, BigInt(money))]).toEqual([price, possible]);
  },
);

test('the bank grows by itself: from each level to the next it takes as many cards as its level', () => {
  const { bank } = newTable();
  const grown = [1, 1, 1, 1].map((card) => {
    addBankCards(bank, card);
    return [bank.level, bank.cards];
  });
  expect(grown).toEqual([
    [2, 0],
    [2, 1],
    [3, 0],
    [3, 1],
  ]);
});

test.each([
  [150n, 5, 158n],
  [1000n, 6, 1060n],
  [0n, 28, 0n],
  [123456789012345678901n, 26, 155555554155555555415n],
])('a deposit of %d at %d percent pays %d', (money, perc, payout) => {
  expect(payoutOf(newDeposit(money, perc, 1, 0))).toBe(payout);
});

test.each([
  [0, '00:00:00'],
  [3725, '01:02:05'],
  [28800, '08:00:00'],
  [360000, '100:00:00'],
])('%d seconds read %s', (seconds, text) => {
  expect(toHHMMSS(seconds)).toBe(text);
});

describe('a stored table', () => {
  test('keeps its own levels, prices and running deposit', () => {
    const stored = newTable();
    stored.init = 1;
    stored.mall = { level: 3, cards: 5, prof: 7, cost: 100, grPer: 1 };
    stored.plusInSec = 21;
    stored.bank = { level: 4, cards: 2, deposit: newDeposit(900n, 8, 4, 1_700_000_000) };
    expect(tableFrom(JSON.parse(JSON.stringify(stored)))).toEqual({ ...stored, init: 0 });
  });

  test('that lacks parts or holds no numbers is mended', () => {
    const usual = newTable();
    expect(tableFrom(null)).toEqual(usual);
    expect(tableFrom({ plusInSec: 'NaN', bank: { deposit: 7, level: null }, rest: 'x' })).toEqual(usual);
    expect(tableFrom({ mall: { level: 2, cards: -1, cost: {} } })).toEqual({
      ...usual,
      plusInSec: 4,
      mall: { ...usual.mall, level: 2 },
    });
  });
});
