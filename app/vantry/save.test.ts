import { afterEach, beforeEach, expect, test, vi } from 'vitest';

let texts: Record<string, string>;

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
  texts = {};
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts[key] ?? null,
    setItem: (key: string, text: string) => {
      texts[key] = text;
    },
  });
  vi.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/** Opens the page: everything in memory is new. */
async function open() {
  vi.clearAllTimers();
  vi.resetModules();
  const { GlobalSettings } = await import('./session.ts');
  const { GameData } = await import('./game-data.ts');
  GlobalSettings.checkLS();
  GameData.initGameData();
  return { GlobalSettings, GameData };
}

test('a first visit writes down what a newcomer has', async () => {
  const { GlobalSettings } = await open();
  const { inv, ...rest } = texts;
  expect(rest).toEqual({
    lsEnabled: 'true',
    soundEnabled: '1',
    traningComplete: '1',
    host: 'host1',
    gd_money: '0',
    gd_questions: '0',
    gd_last_login: '0',
    gd_round: '0',
    gd_host2: 'false',
    gd_host3: 'false',
  });
  expect(inv).toMatch(
    /^{"init":0,"plusInSec":0,"bank":{"deposit":{"init":0,"perc":0,"expTime":0,"money":0},"level":1,"cards":0},"rest":{"level":0,"prof":1,"cost":2000,"grPer":30},"mall":{"level":0,"cards":0,"prof":2/,
  );
  expect(GlobalSettings).toMatchObject({ soundEnabled: true, traningComplete: true, host: 'host1' });
});

test.each([
  [{ soundEnabled: '0', traningComplete: '0', host: 'host3' }, [false, false, 'host3']],
  [{ soundEnabled: 'off', traningComplete: 'x', host: 'host4' }, [true, false, 'host1']],
])('settings %j', async (stored, [soundEnabled, traningComplete, host]) => {
  texts = { ...stored };
  const { GlobalSettings } = await open();
  expect(GlobalSettings).toMatchObject({ soundEnabled, traningComplete, host });
  expect(texts).toMatchObject(stored);
});

test('businesses earn while the page is open, and only then', async () => {
  const first = await open();
  first.GameData.money = 2000n;
  first.GameData.invest.activeUpgrade(first.GameData.inv.rest);
  first.GameData.invest.start();
  first.GameData.invest.start();
  vi.advanceTimersByTime(5000);
  expect(texts.gd_money).toBe('2005');
  const later = await open();
  vi.advanceTimersByTime(3_600_000);
  expect(later.GameData.money).toBe(2005n);
  later.GameData.invest.start();
  vi.advanceTimersByTime(5000);
  expect(texts.gd_money).toBe('2010');
});

test('a deposit runs on while the page is closed', async () => {
  const first = await open();
  first.GameData.putScore(1000, 4);
  first.GameData.invest.addDepos(6, 1);
  expect(texts.gd_money).toBe('0');
  expect(texts.inv).toContain('"deposit":{"init":1,"perc":6,"expTime":1700003600,"money":"1000"}');
  vi.advanceTimersByTime(3_600_000);
  const { GameData } = await open();
  GameData.invest.takeDepos();
  expect([GameData.money, GameData.questions, GameData.round]).toEqual([1060n, 4, 1]);
  expect(texts).toMatchObject({ gd_money: '1060', gd_questions: '4', gd_round: '1' });
  expect(texts.inv).toContain('"deposit":{"init":0,"perc":0,"expTime":0,"money":0}');
});

test('a deposit placed while the clock was a year ahead is locked for the longest term, and no longer', async () => {
  texts = { inv: '{"bank":{"deposit":{"init":1,"perc":6,"expTime":1731539600,"money":"1000"}}}' };
  const { GameData } = await open();
  expect(GameData.invest.deposLeft()).toBe(28_800);
  vi.advanceTimersByTime(3_600_000);
  expect(GameData.invest.deposLeft()).toBe(25_200);
  expect(texts.inv).toContain('"expTime":1700028800,');
});

test('a fortune stays exact to the dollar: in the purse, in the bank and in the store', async () => {
  texts = { gd_money: '12345678901234567891' };
  const first = await open();
  first.GameData.invest.quest(first.GameData.inv.rest);
  first.GameData.invest.start();
  vi.advanceTimersByTime(2000);
  expect(texts.gd_money).toBe('12345678901234567893');
  first.GameData.invest.addDepos(10, 1);
  expect(texts.inv).toContain('"money":"12345678901234567893"}');
  const { GameData } = await open();
  GameData.invest.takeDepos();
  expect(texts.gd_money).toBe('13580246791358024682');
});

test('damaged savings start afresh, and the unreadable businesses are kept aside', async () => {
  texts = { gd_money: 'lots', gd_round: '-3', gd_host2: '?', inv: '{"init":0,"bank"' };
  const { GameData } = await open();
  expect(GameData).toMatchObject({ money: 0n, round: 0, host2: false });
  GameData.invest.addCardsAuto(GameData.inv.bank, 1);
  expect(JSON.parse(texts.inv!).bank).toMatchObject({ level: 2, cards: 0 });
  expect(texts).toMatchObject({ gd_money: '0', inv_unreadable: '{"init":0,"bank"' });
});

test('money that went to the bank is in the full store once, and both records come when there is room', async () => {
  texts = { gd_money: '123456' };
  const first = await open();
  first.GameData.invest.quest(first.GameData.inv.rest);
  first.GameData.invest.start();
  const before = { ...texts };
  let room = 0;
  const { setItem } = localStorage;
  localStorage.setItem = (key, text) => {
    if (text.length > (texts[key]?.length ?? 0) + room) throw new DOMException('full', 'QuotaExceededError');
    setItem(key, text);
  };
  first.GameData.invest.addDepos(6, 1);
  vi.advanceTimersByTime(31_000);
  expect(texts).toEqual(before);
  room = 100;
  vi.advanceTimersByTime(1000);
  expect(texts.gd_money).toBe('32');
  expect(texts.inv).toContain('"money":"123456"}');
});

test('a store that refuses everything leaves the page playing from memory', async () => {
  vi.stubGlobal('localStorage', undefined);
  const { GlobalSettings, GameData } = await open();
  expect(GlobalSettings).toMatchObject({ lsEnabled: false, soundEnabled: true, traningComplete: false });
  GameData.putScore(500, 1);
  expect(GameData.money).toBe(500n);
});
