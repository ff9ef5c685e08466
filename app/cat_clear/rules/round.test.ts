import { describe, expect, test } from 'vitest';
import { seededRandom } from '../../kit/rules/chance.ts';
import { steps } from '../../kit/rules/steps.ts';
import type { Held } from './cat.ts';
import { Flyer } from './flight.ts';
import type { Gear } from './items.ts';
import { Round, type RoundPlan, roundTimeOf } from './round.ts';
import type { Gift, Thrown } from './throws.ts';

const BARE: Gear = {
  itemsArr: { 1: -1, 2: -1, 3: -1, 4: -1, 5: -1, 6: -1 },
  obuv: 0,
  batut: 0,
  bonusObuv: 0,
  bonusBatut: 0,
};
const STILL: Held = { left: false, right: false };
/** What falls here is missed: the cat starts far to the left. */
const BESIDE_THE_CAT = 900;

function start(plan: Partial<RoundPlan> = {}) {
  const events: string[] = [];
  const thrown: Flyer[] = [];
  const round = new Round(
    { round: 0, difficult: 1, gear: BARE, random: seededRandom(7), ...plan },
    {
      villain: (pose) => events.push(pose),
      catcher: (pose) => events.push(`catcher ${pose}`),
      thrown: (flyer) => thrown.push(flyer),
      bounced: (_, { kick }) => events.push(kick ? 'kick' : 'bounce'),
      falls: () => events.push('falls'),
      caught: (gift) => events.push(gift),
      coin: () => events.push('coin'),
      timeIsUp: () => events.push('time is up'),
      fieldIsClear: () => events.push('clear'),
      statuePours: () => events.push('pour'),
      ends: () => events.push('end'),
    },
  );
  const play = (milliseconds: number, held: (round: Round) => Held = () => STILL) => {
    for (let left = steps(milliseconds); left > 0; left--) round.step(held(round));
  };
  const count = (event: string) => events.filter((other) => other === event).length;
  /** Lets a thing fall right onto the cloth. */
  const drop = (kind: Thrown, x = round.cat.cloth.x) => {
    const flyer = new Flyer(kind, 1, 1);
    round.flyers.push(Object.assign(flyer, { state: 'flies', x, y: 315, vx: 62, vy: 400 }));
    return flyer;
  };
  return { round, events, thrown, play, count, drop };
}

/** Steers the cat under the kitten that comes down next. */
function rescuing({ flyers, cat }: Round): Held {
  const next = flyers
    .filter(({ kind, state, y }) => kind === 'kitten' && state === 'flies' && y < 380)
    .map((kitten) => kitten.landing(cat.cloth.y))
    .sort((a, b) => a.after - b.after)[0];
  if (!next) return STILL;
  const way = next.x - (cat.x - 40);
  return { left: way < -20, right: way > 20 };
}

describe('a round', () => {
  test('is played from the first throw to the last coin', () => {
    const { round, events, thrown, play, count } = start();
    round.startEngine();
    play(60_000, rescuing);
    expect(new Set(thrown.map(({ kind }) => kind))).toEqual(new Set(['kitten']));
    expect(round.scoreKittens).toBeGreaterThan(thrown.length / 2);
    expect(round.scoreKittens + count('falls')).toBe(thrown.length);
    expect(round.scoreCurrentScore).toBe(50 * round.scoreKittens + 5 * count('bounce'));
    expect(events.slice(events.indexOf('time is up')).at(-1)).toBe('clear');
    expect(round.movementEnable).toBe(false);

    const { scoreKittens: kittens, scoreCurrentScore: score } = round;
    round.statueBonus();
    play(6000 + kittens * 500 + 3000);
    expect([count('pour'), count('end')]).toEqual([1, 1]);
    expect(round.result).toEqual({
      score: score + 30 * count('coin'),
      kittens,
      bombs: 0,
      bonusGold: false,
      bonusTime: false,
    });
  });

  test.each([
    [1, 'sneaker'],
    [2, 'magnet'],
    [3, 'coin'],
    [4, 'bomb'],
    [5, 'time'],
    [6, 'kitten'],
  ])('after %i rounds the first throw is a %s', (number, kind) => {
    const { round, thrown, play } = start({ round: number });
    round.startEngine();
    play(5000);
    expect(thrown[0]?.kind).toBe(kind);
  });

  test('lasts longer each time, up to two minutes', () => {
    expect([0, 1, 8, 9, 50].map(roundTimeOf)).toEqual([30_000, 40_000, 110_000, 120_000, 120_000]);
  });

  test('sends later kittens further out while others fly', () => {
    const { round, thrown, play } = start({ round: 20, difficult: 6 });
    round.startEngine();
    play(40_000, rescuing);
    expect(thrown.filter(({ kind }) => kind === 'kitten').length).toBeGreaterThan(14);
    expect(round.flyers.every(({ y }) => y > 0)).toBe(true);
  });
});

test('a kitten neither gains nor loses height in eleven seconds', () => {
  const { round, play, count } = start();
  const kitten = new Flyer('kitten', 1, 1);
  round.flyers.push(kitten);
  const tops: number[] = [];
  let [before, top] = [0, 999];
  play(13_000, ({ cat }) => {
    cat.x = kitten.x + 72;
    if (kitten.vy < 0) top = Math.min(top, kitten.y);
    if (before < 0 && kitten.vy >= 0) tops.push(top);
    before = kitten.vy;
    return STILL;
  });
  expect(count('bounce')).toBeGreaterThan(4);
  for (const height of tops) expect(Math.abs(height - 50)).toBeLessThan(0.1);
  expect(round.scoreKittens).toBe(1);
});

describe('the cat', () => {
  test.each([
    ['ahead', { left: false, right: true }, 300],
    ['backwards', { left: true, right: false }, -150],
    ['to the left when both are held', { left: true, right: true }, -150],
  ])('runs %s', (_, held, speed) => {
    const { round, play } = start();
    round.startEngine();
    const from = round.cat.x;
    play(500, () => held);
    expect(round.cat.x - from).toBeCloseTo(speed / 2);
  });

  test('stays between the tower and the hill', () => {
    const { round, play } = start();
    round.startEngine();
    play(10_000, () => ({ left: true, right: false }));
    expect(round.cat.cloth.x).toBeCloseTo(200, -1);
    play(10_000, () => ({ left: false, right: true }));
    expect(round.cat.cloth.x).toBeCloseTo(1100, -1);
  });

  test('turns at two quick presses away from where it looks', () => {
    const { round, play } = start();
    round.startEngine();
    const pressTwice = (side: 'left' | 'right', apart: number) => {
      play(1000);
      round.press(side);
      play(apart);
      round.press(side);
      return round.cat.catDirection;
    };
    expect(pressTwice('left', 700)).toBe('right');
    expect(pressTwice('right', 400)).toBe('right');
    expect(pressTwice('left', 400)).toBe('left');
    expect(round.cat.pose).toBe('turn');
    play(600);
    expect(round.cat.pose).toBe('stand');
  });
});

describe('what the cloth catches', () => {
  const catching = (gift: Gift, plan?: Partial<RoundPlan>) => {
    const started = start(plan);
    started.round.startEngine();
    started.play(2100);
    started.drop(gift);
    started.play(200);
    return started;
  };

  test('sneakers, magnet and time help, and score', () => {
    expect(catching('sneaker').round.speedIncrease).toBe(320);
    expect(catching('magnet').round.cat.cloth.width).toBe(100);
    expect(catching('time').round.timeLeft).toBeGreaterThan(44_000);
    expect(catching('time').round.scoreCurrentScore).toBe(99);
  });

  test('a clock caught after the end does not start the round anew', () => {
    const { round, play, drop, count } = start();
    round.startEngine();
    play(32_100);
    expect(round.gameEnded).toBe(true);
    drop('time');
    play(30_000);
    expect(count('time')).toBe(1);
    expect(count('time is up')).toBe(1);
    expect(count('clear')).toBe(1);
  });

  test('a bomb stuns, and the villain waits with his throws until the cat is up again', () => {
    const { round, thrown, play } = catching('bomb');
    expect(round.movementEnable).toBe(false);
    play(2000);
    expect(thrown).toEqual([]);
    play(3000);
    expect(round.movementEnable).toBe(true);
    expect(thrown.length).toBeGreaterThan(1);
  });

  test('a pause stops the clock and what flies, and the wave comes after it', () => {
    const { round, thrown, play, drop } = start();
    round.startEngine();
    play(2200);
    round.pause();
    const kitten = drop('kitten', BESIDE_THE_CAT);
    const { timeLeft } = round;
    play(8000);
    expect([round.timeLeft, kitten.x, thrown.length]).toEqual([timeLeft, BESIDE_THE_CAT, 0]);
    round.resume();
    play(3000);
    expect(thrown.length).toBeGreaterThan(2);
  });

  test('after a stun that ends in a pause, the player steers again only when the pause ends', () => {
    const { round, play } = catching('bomb');
    round.pause();
    const { timeLeft } = round;
    play(5000);
    expect([round.movementEnable, round.timeLeft]).toEqual([false, timeLeft]);
    round.resume();
    expect(round.movementEnable).toBe(true);
  });

  test.each([
    [450, 310],
    [550, 62],
    [650, 230],
    [850, 150],
  ])('the rescuer trampoline sends a kitten that lands at x %i on at speed %i', (x, speed) => {
    const { round, play, drop, count } = start({
      gear: { ...BARE, batut: 2, itemsArr: { ...BARE.itemsArr, 5: 5 } },
    });
    play(5100);
    round.cat.x = x + 60;
    const kitten = drop('kitten', x);
    play(100);
    expect([kitten.vx, count('kick')]).toEqual([speed, 1]);
    expect(round.sneakerBoost).toBe(0);
  });
});

test('a watched video doubles the coins, and they come once', () => {
  const { round, play, count } = start({ round: 9 });
  round.scoreKittens = 3;
  round.statueBonus();
  play(1000);
  round.statue.hold();
  play(30_000);
  expect(count('pour')).toBe(0);
  round.statue.double();
  round.statue.double();
  round.statue.endOffer();
  round.statue.endOffer();
  play(20_000);
  expect(round.statue.bonusCoins).toBe(6);
  expect([count('pour'), count('end')]).toEqual([1, 1]);
});

test.each([
  { x: 357, kittens: 3, way: 'right' },
  { x: 650, kittens: 3, way: null },
  { x: 1100, kittens: 3, way: 'left' },
  { x: 1100, kittens: 0, way: null },
])('for the coins of $kittens kittens, a cat at $x has to run: $way', ({ x, kittens, way }) => {
  const { round } = start({ round: 9 });
  round.scoreKittens = kittens;
  round.cat.x = x;
  round.statueBonus();
  expect(round.wayToCoins).toBe(way);
});
