import { expect, test } from 'vitest';
import { Store } from '../kit/page/store.ts';
import { GameData } from './save.ts';

function open(kept: Record<string, string> = {}) {
  const shelf = new Map(Object.entries(kept));
  const store = new Store(() => ({
    getItem: (key) => shelf.get(key) ?? null,
    setItem: (key, text) => void shelf.set(key, text),
  }));
  const reports: unknown[] = [];
  const data = new GameData({ report: (...report) => void reports.push(report) }, store);
  return { data, shelf, reports };
}

test('a first win opens the next level and is kept; a replay changes nothing', () => {
  const { data, shelf, reports } = open();
  expect(shelf.size).toBe(0);
  expect(data.winRound(57, 3)).toEqual({ label: 'winGameEnd', scores: 171 });
  expect(shelf.get('data_vonkel')).toBe('{"level":2,"scores":171,"energy":999}');
  shelf.clear();
  expect(data.winRound(99, 3)).toEqual({ label: 'winGameEnd2', scores: 171 });
  expect(shelf.size).toBe(0);
  expect(reports).toEqual([['Round', { Round: 1 }]]);
});

test('a won duel opens the next level without points, up to the last', () => {
  const { data, shelf, reports } = open({ data_vonkel: '{"level":105,"scores":3000,"energy":50,"extra":1}' });
  data.winPvpRound();
  data.currentRound = 105;
  data.winPvpRound();
  data.winPvpRound();
  expect(shelf.get('data_vonkel')).toBe('{"level":106,"scores":3000,"energy":50,"extra":1}');
  expect(reports).toEqual([]);
});

test.each([
  ['{"level":', { level: 1, scores: 0, energy: 999 }],
  ['{"scores":12}', { level: 1, scores: 12, energy: 999 }],
  ['{"level":"x","scores":-3,"energy":null}', { level: 1, scores: 0, energy: 999 }],
  ['{"level":900,"scores":12,"energy":0}', { level: 106, scores: 12, energy: 0 }],
])('the stored record %s can be played on', (text, record) => {
  const { data, shelf } = open({ data_vonkel: text });
  expect(data.data).toEqual(record);
  expect(shelf.get('data_vonkel')).toBe(text);
});

test.each([
  ['{"level":30,"scores":7000,"energy":999}', { level: 30, scores: 7000, energy: 999 }],
  ['{"level":13,"scores":10,"energy":5}', { level: 13, scores: 3000, energy: 40 }],
  ['{"level":5,"scores":4000,"energy":999}', { level: 12, scores: 4000, energy: 40 }],
])('the stored record %s loses nothing when the score server’s joins it', (text, joined) => {
  const { data } = open({ data_vonkel: text });
  data.take({ level: '12', scores: '3000', energy: 40 });
  expect(data.data).toEqual(joined);
});

test.each([
  [undefined, true, '0'],
  ['0', false, '1'],
  ['off', true, '0'],
])('the sound switch stored as %s', (text, isOn, switched) => {
  const { data, shelf } = open(text ? { sound: text } : {});
  expect(data.sound).toBe(isOn);
  data.switchSound();
  expect(shelf.get('sound')).toBe(switched);
});
