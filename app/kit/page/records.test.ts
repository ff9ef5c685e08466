import { expect, test } from 'vitest';
import { count, enumOf, places } from '../rules/shape.ts';
import { recordUnder } from './records.ts';
import { Store } from './store.ts';

const texts = new Map<string, string>();
const store = new Store(() => ({
  getItem: (key) => texts.get(key) ?? null,
  setItem: (key, text) => void texts.set(key, text),
}));

const farm = recordUnder(
  'farm',
  {
    coins: { long: '0' },
    seeds: 0n,
    level: 1,
    music: true,
    units: null as Record<string, string> | null,
    multipliers: [3],
    plots: places(2, (plot) => ({ price: plot * 60, unit: {} })),
    status: enumOf('wait', 'active'),
    stars: count(),
  },
  store,
);
const NEW_FARM =
  '{"coins":{"long":"0"},"seeds":0,"level":1,"music":true,"units":null,"multipliers":[3],' +
  '"plots":[{"price":0,"unit":{}},{"price":60,"unit":{}}],"status":"wait","stars":0}';

test.each([
  ['nothing yet', '', {}],
  [
    'what is missing is filled in',
    '{"level":7,"plots":[{"price":5}]}',
    {
      level: 7,
      plots: [
        { price: 5, unit: {} },
        { price: 60, unit: {} },
      ],
    },
  ],
  [
    'what is wrong, too',
    '{"coins":9,"seeds":"x","level":null,"music":1,"plots":{},"status":"gone","stars":-1}',
    {},
  ],
  [
    'a number may stand as its text',
    '{"level":"12","seeds":"90071992547409931"}',
    { level: 12, seeds: 90071992547409931n },
  ],
  [
    'lists and free records stay as they are',
    '{"multipliers":[],"units":{"5":"hen"},"plots":[{"unit":{"gather":3}}]}',
    {
      multipliers: [],
      units: { 5: 'hen' },
      plots: [
        { price: 0, unit: { gather: 3 } },
        { price: 60, unit: {} },
      ],
    },
  ],
])('%s', (_, stored, found) => {
  texts.clear();
  const newFarm = farm.load();
  texts.set('farm', stored);
  expect(farm.load()).toEqual({ ...newFarm, ...found });
  expect([...texts]).toEqual([['farm', stored]]);
});

test('a new record is written as told, and nothing before that', () => {
  texts.clear();
  const record = farm.load();
  expect([farm.isKept(), texts.size]).toEqual([false, 0]);
  farm.keep(record);
  expect([farm.isKept(), texts.get('farm')]).toEqual([true, NEW_FARM]);
});

test('on a shared browser each player has a record of their own, and the first one takes over what was there', () => {
  texts.clear();
  const levelOf = (player: string, reached: number) => {
    const isOther = farm.switchPlayer(player);
    const { level } = farm.load();
    farm.keep({ ...farm.load(), level: reached });
    return [isOther, level];
  };
  farm.keep({ ...farm.load(), level: 9 });
  expect(levelOf('7', 10)).toEqual([false, 9]);
  expect(levelOf('7', 11)).toEqual([false, 10]);
  expect(levelOf('8', 2)).toEqual([true, 1]);
  expect(levelOf('', 3)).toEqual([false, 2]);
  expect(levelOf('7', 12)).toEqual([true, 11]);
  expect(levelOf('8', 4)).toEqual([true, 3]);
});

test('unknown members, the order of members and every digit outlive loading and keeping', () => {
  const stored =
    '{"stars":3,"seeds":123456789012345678901234567890,"note":"id 12345678901234567890, \\"a\\\\\\"","half":0.1,' +
    '"far":{"list":[-98765432109876543210,null,1.5e-7]},"level":2,"coins":{"long":"1","short":"1"},"music":false,"units":null,' +
    '"multipliers":[],"plots":[{"price":1,"unit":{}},{"price":2,"unit":{}}],"status":"active"}';
  texts.set('farm', stored);
  farm.keep(farm.load());
  expect(texts.get('farm')).toBe(stored);
});

test.each(['{"level":7', 'true', 'null'])(
  '%s is no record: a new one begins, and the text is kept under another key',
  (stored) => {
    texts.clear();
    texts.set('farm', stored);
    expect(farm.load()).toMatchObject({ level: 1 });
    farm.keep(farm.load());
    expect(texts.get('farm_unreadable')).toBe(stored);
    expect(texts.get('farm')).toBe(NEW_FARM);
  },
);
