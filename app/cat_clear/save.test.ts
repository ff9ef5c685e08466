/*
 * Runs the saved game data against a store kept in memory, with a clock that each test moves by
 * hand and a random source fixed at one value. The tests seed the store with texts, call the
 * data's methods and then compare both the live fields and the texts written back, since the two
 * can differ during a round. They cover new and damaged saves, the chest, the shop, levels,
 * finished rounds and starts without an ad. The last group feeds the deeds of a fresh save to the
 * mission rules.
 */
import { describe, expect, test } from 'vitest';
import { Store } from '../kit/page/store.ts';
import { goalsOf } from './rules/missions.ts';
import { GameData } from './save.ts';

/**
 * Months count from 0 here, so the 2 is March and the store's text for this moment is "2024-03-05
 * 07:09:02".
 */
const START = Date.UTC(2024, 2, 5, 7, 9, 2);

function open(kept: Record<string, string> = {}) {
  const shelf = new Map(Object.entries(kept));
  const store = new Store(() => ({
    getItem: (key) => shelf.get(key) ?? null,
    setItem: (key, text) => void shelf.set(key, text),
  }));
  // An object, so that the clock function reads a changed `now` at its next call.
  const time = { now: START };
  const data = new GameData(
    store,
    () => time.now,
    () => 0.5,
  );
  return { data, shelf, time };
}

test('a newcomer gets 500 coins and a chest that opens after the first round', async () => {
  const { data, shelf, time } = open();
  // The shelf began empty and no method has run yet, so creating the data writes all 26 keys.
  expect(shelf.size).toBe(26);
  expect(Object.fromEntries(shelf)).toMatchObject({
    soc_id: '0',
    gold: '500',
    item: '',
    item1: '-1',
    item6: '-1',
    mission: '0',
    platform: 'vk-and',
    last_login: '2024-03-05 07:09:02',
    sunduk_time: '2024-03-05 07:09:02',
  });
  // The stored chest time equals the present, which is not enough: the clock has to pass it.
  expect(await data.sunduk()).toBeNull();
  time.now += 40_000;
  expect(await data.sunduk()).toEqual({ item: 6 });
});

// `soc_id` alone makes this a returning player, who falls back to 100 coins, not a newcomer's 500.
test.each([
  ['lost keys', { soc_id: '0' }, 100],
  [
    'unreadable ones',
    { soc_id: '0', gold: 'much', item1: '?', last_login: '0', mission: 'x', obuv: '9' },
    100,
  ],
  ['a debt', { soc_id: '0', gold: '-50' }, 0],
])('a save with %s can be played on', async (_, kept, gold) => {
  const { data, shelf, time } = open(kept);
  expect(data).toMatchObject({ gold, mission: '0', obuv: 0, last_login: START, kitty: 0 });
  expect(shelf.get('last_login')).toBe('2024-03-05 07:09:02');
  expect(data.itemsArr[1]).toBe(-1);
  time.now += 1000;
  expect(await data.sunduk()).not.toBeNull();
});

test('the chest waits longer each time, and lends its item for three rounds', async () => {
  const { data, shelf, time } = open();
  // Each entry is the wait set by that opening, not the one before it; it stays at 480 minutes
  // from the eighth on.
  const minutes = [3, 5, 10, 30, 60, 120, 240, 480, 480];
  const prizes: unknown[] = [];
  for (const wait of minutes) {
    time.now += data.sundukWait();
    prizes.push(await data.sunduk());
    expect(data.sunduk_time - time.now).toBe(wait * 60_000);
  }
  const coins = [100, 50, 25, 10, 1000, 10, 10, 10].map((coins) => ({ coins }));
  expect(prizes).toEqual([{ item: 6 }, ...coins]);
  // The coin prizes up to the 1000 make 1185, and the last three tens add 30, so 500 becomes 1715.
  expect(shelf.get('gold')).toBe(String(500 + 1185 + 30));
  const worn = [1, 2, 3, 4].map(() => {
    data.beginRound();
    return data.look.batut;
  });
  expect(worn).toEqual([3, 3, 3, 0]);
});

// The limit is the wait that belongs to the count of openings, plus a second: two openings give 5
// minutes, so 301 s.
test.each([
  [0, 1],
  [2, 301],
  [12, 28_801],
])('a clock that was a year ahead shuts the chest of %i openings for only %i s', (openings, wait) => {
  const kept = { soc_id: '0', sunduk_count: `${openings}`, sunduk_time: '2025-03-05 07:09:02' };
  const { data, shelf, time } = open(kept);
  expect(data.sundukWait()).toBe(wait * 1000);
  time.now += 1000;
  // The wait shrinks with the clock, so the corrected time is set once and not anew at each call.
  expect(data.sundukWait()).toBe((wait - 1) * 1000);
  expect(shelf.get('sunduk_time')).toMatch('2024-03-05');
});

describe('the shop', () => {
  test('sells, upgrades to the top, and dresses the cat', () => {
    const { data, shelf } = open({ soc_id: '0', gold: '1200' });
    expect(data.buyitem(4)).toBe(true);
    // The array only sets the number of calls.
    expect([1, 2, 3, 4, 5, 6].map(() => data.grade(4))).toEqual([true, true, true, true, true, false]);
    expect([data.gold, shelf.get('gold'), shelf.get('item4')]).toEqual([0, '0', '5']);
    data.putOn(4);
    expect(shelf.get('batut')).toBe('1');
    data.putOn(4);
    expect(data.batut).toBe(0);
  });

  test('takes coins of the running round, and leaves no debt in the store', () => {
    const { data, shelf } = open({ soc_id: '0', gold: '290' });
    // These ten coins are in memory only. The price is 300, so taking it from the stored 290 would
    // leave -10; the store must show 0.
    data.gold += 10;
    expect(data.buyitem(1)).toBe(true);
    expect([data.gold, shelf.get('gold')]).toEqual([0, '0']);
  });
});

// Each kitten short of the level costs a coin: 230 of 250 takes 20 coins. With only 10 coins
// nothing changes, nor does it at 15,000 kittens.
test.each([
  // kittens, coins → kittens, coins
  [230, 50, 250, 30],
  [100, 150, 250, 0],
  [230, 10, 230, 10],
  [15_000, 900, 15_000, 900],
])('a level bought with %i kittens and %i coins', (kitty, gold, kittyAfter, goldAfter) => {
  const { data } = open({ soc_id: '0', kitty: `${kitty}`, gold: `${gold}` });
  data.lvlUp();
  expect([data.kitty, data.gold]).toEqual([kittyAfter, goldAfter]);
});

test('a finished round is kept whole; its score only when it is better', () => {
  const { data, shelf } = open({ soc_id: '0', gold: '5', score: '900', item1: '0', item5: '2', bomb: '4' });
  data.gold += 7;
  const result = { score: 900, kittens: 8, bombs: 1, bonusGold: true, bonusTime: true };
  data.keepRound({ ...result, score: 870 });
  expect(Object.fromEntries(shelf)).toMatchObject({ gold: '12', kitty: '8', round: '1', score: '900' });
  expect(data.putScore(result)).toBe(false);
  // Coins, kittens and rounds are as before, so `putScore` doesn't count the round twice. The
  // `item` text joins number and level of each owned item: item 1 at level 0 and item 5 at level
  // 2.
  expect(Object.fromEntries(shelf)).toMatchObject({
    gold: '12',
    kitty: '8',
    round: '1',
    bomb: '5',
    bonus_gold: '1',
    bonus_time: '1',
    score: '900',
    item: '1-0.5-2',
  });
  // Only this score beats 900; the equal one before it left the count of new bests alone.
  expect(data.putScore({ ...result, score: 901 })).toBe(true);
  expect([shelf.get('score'), data.newBestCount]).toEqual(['901', 1]);
});

test.each([
  [{ round: '2' }, [true, true, false]],
  [{ round: '1' }, [true, false, false]],
  [{ round: '2', item6: '0' }, [true, false, false]],
])('with %o, the first rounds of a visit start without an ad', (kept, starts) => {
  const { data } = open({ soc_id: '0', ...kept });
  // The calls must run in order on the same data, because each start uses up what the next may
  // have.
  expect(starts.map(() => data.prePlayCheck(true))).toEqual(starts);
  expect(data.prePlayCheck(false)).toBe(true);
});

describe('missions', () => {
  const goals = (claimed: string, deeds = {}) => {
    const goals = goalsOf(claimed, { ...open().data.deeds, ...deeds });
    return Object.values(goals).map(({ id, met }) => (met ? `${id}!` : `${id}`));
  };

  // Three chains run side by side, and 0 stands for a finished one. Limits must be exceeded: 200
  // kittens fail, 201 pass. The step from 31 January to 1 February checks that a new day counts
  // although its number is lower.
  test.each([
    ['0', {}, ['1', '10', '20']],
    ['0', { kittens: 200, best: 1000 }, ['1', '10', '20']],
    ['0', { kittens: 201, best: 1001, now: START + 86_400_000 }, ['1!', '10!', '20!']],
    ['0', { firstLogin: Date.UTC(2024, 0, 31), now: Date.UTC(2024, 1, 1) }, ['1', '10', '20!']],
    ['0.10', {}, ['1', '11', '20']],
    ['0.20.9.19', { bombs: 5 }, ['0', '0', '21!']],
    ['0.21', { levels: { 1: 0, 2: 0, 3: 4, 4: -1, 5: -1, 6: -1 } }, ['1', '10', '22!']],
    ['0.22', { newBests: 3 }, ['1', '10', '23!']],
    ['0.23', { bombs: 30 }, ['1', '10', '24!']],
    ['0.24', { bombs: 50 }, ['1', '10', '25!']],
    ['0.25', { bombs: 100 }, ['1', '10', '26!']],
    ['0.26', { levels: { 1: 0, 2: 0, 3: 4, 4: 0, 5: 0, 6: 0 } }, ['1', '10', '27!']],
    ['0.27', {}, ['1', '10', '0']],
  ])('after %s, with %o', (claimed, deeds, expected) => {
    expect(goals(claimed, deeds)).toEqual(expected);
  });

  test('each pays a hundred coins', () => {
    const { data, shelf } = open();
    for (const mission of [1, 10, 20]) data.missionSet(mission);
    expect([shelf.get('mission'), shelf.get('gold')]).toEqual(['0.1.10.20', '800']);
  });
});
