import { describe, expect, test } from 'vitest';
import { amountShown, formatBigNumber, timesTenths } from './amount.ts';
import {
  toDisplayTime,
  toDisplayTimeShortDH,
  toDisplayTimeShortHM,
  toDisplayTimeShortS,
} from './time-display.ts';

describe('an amount is shown by its first three digits, cut and never rounded', () => {
  test.each([
    ['0', '0'],
    ['999', '999'],
    ['1000', '1.00k'],
    ['1999', '1.99k'],
    ['42000', '42.0k'],
    ['999999', '999k'],
    ['1000000', '1.00M'],
    ['3140000000', '3.14B'],
    ['1990000000000', '1.99T'],
    [`1${'0'.repeat(15)}`, '1.00aa'],
    [`888${'0'.repeat(18)}`, '888bb'],
    [`1${'0'.repeat(90)}`, '1.00zz'],
    [`1${'0'.repeat(92)}`, '100zz'],
    [`1${'0'.repeat(93)}`, '1.00Aa'],
    [`1${'0'.repeat(168)}`, '1.00Az'],
    [`1${'0'.repeat(171)}`, '1.00Ba'],
    [`1${'0'.repeat(249)}`, '1.00Ca'],
  ])('%s is %s', (long, short) => {
    expect(formatBigNumber(long)).toEqual({ long, short });
  });
});

test.each(['84.0Q', '84,000', '84K', '84000', '84.05K', ''])('a price of %j is refused', (price) => {
  expect(() => amountShown(price)).toThrow(`'${price}' is no amount`);
});

test.each([
  [1234n, 1.4, 1727n],
  [1234n, 1.2, 1480n],
  [7n, 1.1, 7n],
  [5n, 3.5, 17n],
  [5n, 2, 10n],
  [0n, 32, 0n],
  [10n ** 40n, 1.1, 11n * 10n ** 39n],
])('%s times %s is %s: the fraction is dropped', (value, factor, result) => {
  expect(timesTenths(value, factor)).toBe(result);
});

test('countdowns drop what is larger than their first part', () => {
  const forms = [toDisplayTime, toDisplayTimeShortDH, toDisplayTimeShortHM, toDisplayTimeShortS];
  expect(forms.map((form) => form(3723000))).toEqual(['1h 2m 3s', '0d 1h', '1h 2m', '3s']);
  expect(forms.map((form) => form(8 * 86400000 + 61999))).toEqual(['0h 1m 1s', '1d 0h', '0h 1m', '1s']);
});
