import { expect, test } from 'vitest';
import { type Shelf, Store } from './store.ts';

function shelfOf(texts: Record<string, string>): Shelf {
  return {
    getItem: (key) => texts[key] ?? null,
    setItem: (key, value) => {
      texts[key] = value;
    },
  };
}

test('a missing key is written with its default, a damaged one keeps its text', () => {
  const texts: Record<string, string> = { energy: 'много', kristal: '12' };
  const store = new Store(() => shelfOf(texts));
  expect(store.readWhole('energy', 20)).toBe(20);
  expect(store.readWhole('kristal', 1)).toBe(12);
  expect(store.readWhole('caseCount', 1)).toBe(1);
  expect(texts).toEqual({ energy: 'много', kristal: '12', caseCount: '1' });
});

test('a store that refuses everything leaves the game playing from memory', () => {
  const store = new Store(() => {
    throw new DOMException('denied', 'SecurityError');
  });
  expect(store.readWhole('energy', 20)).toBe(20);
  store.write('energy', 35);
  expect(store.readWhole('energy', 20)).toBe(35);
});

test('what a full shelf refused is still read back, and lands once there is room', () => {
  const texts: Record<string, string> = { energy: '5' };
  const shelf = shelfOf(texts);
  let full = true;
  const store = new Store(() => ({
    ...shelf,
    setItem: (key, value) => {
      if (full) throw new DOMException('full', 'QuotaExceededError');
      shelf.setItem(key, value);
    },
  }));
  store.write('energy', 9);
  expect(store.read('energy')).toBe('9');
  full = false;
  store.write('energy', 10);
  expect([store.read('energy'), texts.energy]).toEqual(['10', '10']);
});

test.each([
  ['inv', { money: '900', inv: 'no bank' }],
  ['money', { money: '900', inv: 'no bank' }],
  ['money', { money: '900' }],
])(
  'a shelf that refuses %s keeps the old texts %j, since one new text alone would be wrong',
  (refused, stored) => {
    const texts: Record<string, string> = { ...stored };
    const shelf = shelfOf(texts);
    const store = new Store(() => ({
      ...shelf,
      setItem(key, value) {
        if (key === refused && value !== texts[key]) throw new DOMException('full', 'QuotaExceededError');
        shelf.setItem(key, value);
      },
    }));
    store.read('inv');
    expect(store.writeTogether({ inv: 'bank with 900', money: 0 })).toBe(false);
    expect(texts).toEqual({ inv: '', ...stored });
    expect([store.read('inv'), store.read('money')]).toEqual(['bank with 900', '0']);
    // What this page has put back isn't taken for another tab's.
    expect(store.isStale()).toBe(false);
  },
);

test('a tab that was left stops writing once another one has written, but never the tab that is played in', () => {
  const texts: Record<string, string> = { money: '5' };
  let isLeft = true;
  const shelf = shelfOf(texts);
  const left = new Store(
    () => shelf,
    () => !isLeft,
  );
  const played = new Store(() => shelf);
  for (const tab of [left, played]) tab.readWhole('money', 0);
  played.readWhole('level', 1);
  played.write('money', 5);
  expect([left.isStale(), left.write('money', 6), texts.money]).toEqual([false, true, '6']);
  played.write('money', 100);
  left.write('inv', 'house');
  isLeft = false;
  left.write('money', 7);
  expect([left.isStale(), texts]).toEqual([true, { money: '100', level: '1' }]);
});
