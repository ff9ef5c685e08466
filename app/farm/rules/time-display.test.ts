import { expect, it } from 'vitest';
import {
  toDisplayTime,
  toDisplayTimeShortDH,
  toDisplayTimeShortHM,
  toDisplayTimeShortS,
} from './time-display.ts';

const forms = [toDisplayTime, toDisplayTimeShortDH, toDisplayTimeShortHM, toDisplayTimeShortS];

it.each([
  [3_723_000, ['1h 2m 3s', '0d 1h', '1h 2m', '3s']],
  [999, ['0h 0m 0s', '0d 0h', '0h 0m', '0s']],
  [90_061_000, ['1h 1m 1s', '1d 1h', '1h 1m', '1s']],
  [8 * 86_400_000, ['0h 0m 0s', '1d 0h', '0h 0m', '0s']],
])('shows %i ms in four lengths', (duration, texts) => {
  expect(forms.map((form) => form(duration))).toEqual(texts);
});

it('counts in the units of a language', () => {
  const russian = { day: 'д', hour: 'ч', minute: 'м', second: 'с' };
  expect(forms.map((form) => form(90_061_000, russian))).toEqual(['1ч 1м 1с', '1д 1ч', '1ч 1м', '1с']);
});
