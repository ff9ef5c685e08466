import { describe, expect, test } from 'vitest';
import { StepClock } from '../../kit/rules/steps.ts';
import { Asteroid, largestIn } from './asteroids.ts';
import { drawBooster } from './boosters.ts';
import { countedOver, formatTime } from './result.ts';
import { type ShipNumber, shipStats } from './ships.ts';
import { nextPrice } from './upgrades.ts';

test.each([
  // ship, attack, armour, fuel grades → speed bonus, armour, tank, damage factor
  ['1', '0', '0', '0', 100, 100, 5_000_060, 1],
  ['2', '1', '2', '3', 60, 180, 5_000_400, 1.2],
  ['3', '5', '5', '5', 40, 260, 5_000_560, 2],
  ['1', '6', '', 'best', 100, 100, 5_000_060, 1],
  ['1', undefined, '12', '-1', 100, 100, 5_000_060, 1],
] as const)(
  'ship %s with grades %s, %s, %s',
  (ship: ShipNumber, grade1, grade2, grade3, speedShipAcc, armor, maxFuel, shipFireBonus) => {
    expect(shipStats(ship, { grade1, grade2, grade3 })).toEqual({
      speedShipAcc,
      armor,
      maxFuel,
      shipFireBonus,
    });
  },
);

test('a grade costs a hundred coins more than the last, and the fifth is the best', () => {
  expect([0, 1, 2, 3, 4, 5].map(nextPrice)).toEqual([100, 200, 300, 400, 500, null]);
});

test('waves let larger and larger asteroids in', () => {
  expect([1, 2, 3, 4, 5, 6, 40].map(largestIn)).toEqual([13, 10, 7, 4, 1, 1, 1]);
});

test.each([
  // kind, damage of a hit → the hits after which another crack shows, the hit that breaks it
  [1, 0.5, [3, 7, 11, 15, 19], 30],
  [6, 1, [3, 7], 10],
  [11, 0.5, [7], 10],
  [14, 0.5, [1], 4],
  [15, 0.25, [1], 4],
  [15, 0.5, [1], 2],
])('an asteroid of kind %d under hits of %d', (kind, damage, cracks, last) => {
  const asteroid = new Asteroid();
  asteroid.launch(kind, { width: 375, height: 667, ratio: 1 }, () => 0.5);
  const shown: number[] = [];
  let hits = 0;
  for (let crack = 0; asteroid.hp > 0; crack = asteroid.crack) {
    hits += 1;
    asteroid.hp -= damage;
    asteroid.showCracks();
    if (asteroid.crack !== crack) shown.push(hits);
  }
  expect([shown, hits]).toEqual([cracks, last]);
});

test('boosters fall by their chances', () => {
  const drawn = Array.from({ length: 13 }, (_, i) => drawBooster(() => (i + 0.5) / 13));
  expect(drawn).toEqual([0, 1, 2, 3, 4, 12, 6, 9, 9, 9, 10, 12, 12]);
});

describe('the result', () => {
  test.each([
    // points, asteroids, milliseconds → coins, points and asteroids shown
    [0, 0, 9999, 0, 0, 0],
    [0, 12, 49, 0, 0, 12],
    [0, 12, 50, 1, 0, 11],
    [0, 12, 600, 12, 0, 0],
    [2, 3, 100, 2, 0, 3],
    [2, 3, 150, 3, 0, 2],
    [150, 99, 20, 1, 149, 99],
    [150, 99, 3000, 150, 0, 99],
    [150, 99, 3050, 151, 0, 98],
    [150, 100, 9999, 250, 0, 0],
  ])('counts %d points and %d asteroids over: after %d ms', (points, asteroids, time, ...shown) => {
    const counted = countedOver({ points, asteroidsDestroyed: asteroids, score: 0, secInGame: 0 }, time);
    expect([counted.coins, counted.points, counted.asteroidsDestroyed]).toEqual(shown);
  });

  test('tells the time', () => {
    expect([0, 59, 65, 125, 600, 6000].map(formatTime)).toEqual([
      '00:00',
      '00:59',
      '01:05',
      '02:05',
      '10:00',
      '00:00',
    ]);
  });
});

test.each([30, 60, 90, 120, 144])('a second has sixty steps on a screen of %d frames', (rate) => {
  const clock = new StepClock();
  let steps = 0;
  for (let frame = 0; frame < rate * 10; frame++) steps += clock.due(1000 / rate);
  expect(steps + Math.round(clock.ahead)).toBe(600);
});
