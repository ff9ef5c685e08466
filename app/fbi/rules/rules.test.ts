import { readdirSync, readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import type { PetKey } from '../../kit/rules/pets.ts';
import { ChestVisit } from './chest-visit.ts';
import { isRewardDue, takeReward } from './daily-reward.ts';
import { loseHeart } from './hearts.ts';
import { arrive, crossOver, journeyDue, turnBackForTheExit } from './journey.ts';
import { levelOrder } from './level-order.ts';
import { LevelScore } from './level-score.ts';
import { clockTime, coinsWon, countPiggy, isPiggyDue, shortenWait } from './piggy-bank.ts';
import { systemInfo } from './platform.ts';
import { finishLevel, mapOf, rollback } from './progress.ts';
import { needsPhone, needsSensor, tipPrices } from './tips.ts';

test('each order of levels begins with the lesson, and has 40 more puzzles, none of them twice', () => {
  for (let order = 0; order <= 6; order++) {
    const puzzles = levelOrder(order);
    expect(puzzles[0]).toBe(0);
    expect(puzzles).toHaveLength(41);
    const again = puzzles.filter((puzzle, level) => puzzles.indexOf(puzzle) < level);
    expect(again, `puzzles that order ${order} has twice`).toEqual([]);
  }
  // Players are in the middle of these: only the usual order gets new puzzles.
  expect([1, 3, 4, 5, 6].map((order) => levelOrder(order)[1])).toEqual([31, 5, 33, 3, 21]);
  expect([7, -1, 0.5, Number.NaN].map(levelOrder)).toEqual(Array(4).fill(levelOrder(2)));
});

test.each([
  ['', false, 'web', 'and', false],
  ['?platform=android', false, 'mobile', 'and', false],
  ['?platform=ios', true, 'mobile', 'ios', false],
  ['?platform=okInstant', false, 'ok', 'and', true],
  ['?platform=ANDROID', false, 'web', 'and', false],
  ['?platform=toString', false, 'web', 'and', false],
  ['?a=1&platform=android&b', false, 'mobile', 'and', false],
  ['?platform=ios&platform=andr%6Fid=x', false, 'mobile', 'and', false],
  ['?platform=%', false, 'web', 'and', false],
  ['?platform=vkDirect', true, 'mobile', 'and', true],
] as const)('address %s, phone app %s: %s on "%s"', (query, isPhoneApp, platform, environment, social) => {
  expect(systemInfo(query, isPhoneApp)).toEqual({ platform, environment, social });
});

describe('progress', () => {
  const game = { level: 1, levelScore: 40, currentLevel: 1, map: 1, lifes: 5, score: 0 };
  const quiet = {
    transitLevel: 0,
    needToReward: 0,
    friendsInvite: 0,
    rollbackMap: 0,
    rollbackCurrentMap: 0,
    rollbackCurrentMapPin: 0,
  };

  test.each([
    // played, open, map → open, map, score, first solve
    [3, 3, 1, 4, 1, 0, true],
    [2, 3, 1, 3, 1, 0, false],
    [8, 8, 1, 9, 2, 0, true],
    [0, 1, 1, 1, 1, 1000, false],
    [40, 40, 5, 41, 5, 905, true],
  ])('level %d of %d on map %d', (currentLevel, level, map, opened, shown, score, first) => {
    const [player, tidings] = [
      { ...game, currentLevel, level, map },
      { ...quiet, needToReward: 1 },
    ];
    expect(finishLevel(player, tidings, 905)).toEqual({ first, friendsMove: currentLevel === 40 });
    expect(player).toMatchObject({ level: opened, map: shown, score });
    const scored = Number(currentLevel === 40);
    expect(tidings).toMatchObject({
      transitLevel: Number(first),
      needToReward: scored,
      friendsInvite: scored,
    });
  });

  test.each([
    // open, map → open, map, and from where the marker walks
    [3, 1, 1, 1, { rollbackCurrentMap: 1, rollbackCurrentMapPin: 3 }],
    [14, 2, 9, 2, { rollbackCurrentMap: 1, rollbackCurrentMapPin: 6 }],
    [11, 2, 6, 1, { rollbackMap: 1 }],
  ])('without hearts on level %d of map %d: back to %d on map %d', (level, map, back, shown, walk) => {
    const [player, tidings] = [{ ...game, level, map, lifes: 0 }, { ...quiet }];
    rollback(player, tidings);
    expect(player).toEqual({ ...game, level: back, map: shown, lifes: 5 });
    expect(tidings).toEqual({ ...quiet, ...walk });
  });

  test('a player who has solved all levels stays on the last map', () =>
    expect([1, 8, 9, 41].map(mapOf)).toEqual([1, 1, 2, 5]));
});

describe('the marker on the map', () => {
  const notes = {
    transitLevel: 0,
    transitMap: 0,
    transitMapEnd: 0,
    needToReward: 0,
    friendsInvite: 0,
    rollbackMap: 0,
    rollbackCurrentMap: 0,
    rollbackCurrentMapPin: 0,
  };

  test.each([
    // open, map, and what has happened → the way to go
    [4, 1, {}, null],
    [4, 1, { transitLevel: 1 }, { way: 'on', to: 4 }],
    [41, 5, { transitLevel: 1 }, null],
    [12, 1, { transitLevel: 1 }, null],
    [5, 1, { rollbackMap: 1 }, { way: 'back', from: 9, to: 5 }],
    [2, 1, { rollbackCurrentMap: 1, rollbackCurrentMapPin: 7 }, { way: 'back', from: 7, to: 2 }],
    [36, 5, { rollbackCurrentMap: 1, rollbackCurrentMapPin: 9, transitLevel: 1 }, null],
  ])('level %d on map %d after %j: %j', (level, map, happened, journey) => {
    expect(journeyDue({ level, map }, { ...notes, ...happened })).toEqual(journey);
  });

  test('leaves a finished map before it comes to the next one', () => {
    const [game, happened] = [
      { level: 9, map: 2 },
      { ...notes, transitLevel: 1 },
    ];
    turnBackForTheExit(game, happened);
    expect(game.map).toBe(1);
    expect(journeyDue(game, happened)).toEqual({ way: 'out' });
    crossOver(game, happened);
    expect(game.map).toBe(2);
    expect(journeyDue(game, happened)).toEqual({ way: 'in' });
    arrive(happened);
    expect(journeyDue(game, happened)).toBeNull();
  });
});

test('the score falls with each second and each error, but never below zero', () => {
  const level = new LevelScore();
  for (let second = 0; second < 95; second++) level.secondPassed();
  level.answeredWrong();
  level.answeredWrong();
  level.tipHeard();
  expect(level.score).toBe(905);
  for (let error = 0; error < 20; error++) level.answeredWrong();
  level.secondPassed();
  expect(level.score).toBe(0);
});

test.each([
  [8, 'mobile', [10, 25, 50]],
  [9, 'web', [25, 50, 99]],
  [12, 'ok', [37, 62, 99]],
] as const)('tips at level %d on "%s"', (level, platform, prices) => {
  expect(Object.values(tipPrices(level, platform))).toEqual(prices);
});

test.each([
  [5, 4, false],
  [1, 0, true],
  [0, 0, true],
  [10, 4, false],
])('of %d hearts %d are left', (lifes, left, isOut) => {
  const game = { lifes };
  expect(loseHeart(game)).toBe(isOut);
  expect(game.lifes).toBe(left);
});

describe('the piggy bank', () => {
  const player = { bonusCount: 0, bonusTime: 0, currentLevel: 2, lifes: 5 };
  test.each([
    [{}, true],
    [{ currentLevel: 1 }, false],
    [{ lifes: 0 }, false],
    [{ bonusCount: 1, bonusTime: 1000 }, false],
    [{ bonusCount: 1, bonusTime: 999, currentLevel: 1 }, true],
  ])('at second 1000, %j: due %s', (change, isDue) => {
    expect(isPiggyDue({ ...player, ...change }, 1000)).toBe(isDue);
  });

  test('comes after longer and longer waits', () => {
    const waits = Array.from({ length: 8 }, (_, bonusCount) => {
      const times = { bonusCount, bonusTime: 0 };
      countPiggy(times, 1000);
      expect(times.bonusCount).toBe(bonusCount + 1);
      return clockTime(times.bonusTime - 1000);
    });
    expect(waits).toEqual([
      ...['5:00', '15:00', '30:00', '1:00:00', '2:00:00', '4:00:00', '8:00:00', '8:00:00'],
    ]);
  });

  test('comes after eight hours at most, even if the clock had been ahead', () => {
    const times = { bonusCount: 1, bonusTime: 1000 + 365 * 86_400 };
    expect(shortenWait(times, 1000)).toBe(true);
    expect(clockTime(times.bonusTime - 1000)).toBe('8:00:00');
    expect(shortenWait(times, 1000)).toBe(false);
  });

  test.each([
    ['mobile', 0, 1],
    ['web', 20, 21],
    ['ok', 20, 15],
    ['okWeb', 0, 15],
    ['fbi', 40, 30],
  ] as const)('on "%s" %d shakes bring %d coins', (platform, shakes, coins) => {
    expect(coinsWon(shakes, platform)).toBe(coins);
  });
});

test('a present a day, six in a row', () => {
  const reward = { lastTime: 0, day: 1 };
  let now = 1_700_000_000;
  const coins = Array.from({ length: 7 }, () => {
    expect(isRewardDue(reward, now)).toBe(true);
    const taken = takeReward(reward, now);
    expect(isRewardDue(reward, now + 86_399)).toBe(false);
    now += 86_400;
    return taken;
  });
  expect(coins).toEqual([5, 15, 30, 50, 100, 200, 5]);
});

describe('a visit to the chests', () => {
  const visit = (drawn: number, caseCount = 1, owned: PetKey[] = []) =>
    new ChestVisit({ caseCount, owned: new Set(owned), random: () => (drawn - 0.5) / 999 });

  test.each([
    [1, 3, 3],
    [500, 1, 1],
    [502, 5, 5],
    [751, 1, 1],
    [949, 7, 10],
    [951, 1, 10],
    [999, 10, 10],
  ])('a draw of %d wins %d coins and shows %d', (drawn, won, shown) => {
    const chests = visit(drawn);
    expect(chests.open(2)).toEqual({ coins: won });
    expect(chests.reveal()[1]).toEqual({ chest: 3, prize: { coins: shown } });
  });

  test.each([
    [100, [], undefined],
    [101, [], 'cat'],
    [300, ['cat'], undefined],
    [600, [], 'cat'],
    [501, ['cat'], 'dog'],
    [2501, ['cat', 'dog', 'cow'], 'donkey'],
    [9999, ['cat', 'dog', 'cow', 'donkey'], undefined],
  ] as [number, PetKey[], PetKey | undefined][])(
    'after %d visits with %j the first chest holds %s',
    (caseCount, owned, pet) => {
      const chests = visit(1, caseCount, owned);
      expect(chests.open(1)).toEqual(pet ? { pet } : { coins: 3 });
      // A pet is shown once a visit.
      const shown = chests.reveal()[0]!.prize;
      const next = (['cat', 'dog', 'cow', 'donkey'] as const).find((key) => !owned.includes(key));
      expect(shown).toEqual(pet ? { coins: 3 } : next ? { pet: next } : null);
    },
  );
});

test('each puzzle that is played by moving the phone is listed as one that needs it', () => {
  const folder = 'app/fbi/puzzles/';
  const files = readdirSync(folder).filter((file) => file.endsWith('.ts'));
  const sources = files.map((file) => readFileSync(folder + file, 'utf8'));
  // A puzzle's pictures are named after its number.
  const puzzlesThat = (call: RegExp) =>
    sources.filter((source) => call.test(source)).map((source) => Number(source.match(/'lvl(\d+)/)?.[1]));
  const tilted = puzzlesThat(/\bwatchTilt\(/);
  expect(tilted).toContain(27);
  const neverEnding = tilted.filter((puzzle) => !needsSensor(puzzle));
  expect(neverEnding, 'puzzles that never end without a sensor').toEqual([]);
  // The farmer helps with the lesson (0) in his own way, and in the bedroom (38) the phone has to lie still.
  const moved = puzzlesThat(/\b(watchTilt|watchShakes|startWatchMotion)\(/);
  const unlisted = moved.filter((puzzle) => !needsPhone(puzzle) && ![0, 38].includes(puzzle));
  expect(unlisted, 'puzzles that need a phone').toEqual([]);
});
