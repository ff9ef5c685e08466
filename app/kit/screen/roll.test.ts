import { expect, test } from 'vitest';
import { Roll } from './roll.ts';

/** Pulls a list of a thousand pixels by these steps, one every 16 ms, and lets it go after a rest. */
function pull(steps: number[], rest = 0, { from = 0, overflow = 100 } = {}): Roll {
  const roll = new Roll(overflow);
  roll.ends = { first: 0, last: 1000 };
  roll.position = from;
  roll.stop();
  let pulled = 0;
  steps.forEach((step, i) => {
    pulled += step;
    roll.pull(pulled, i * 16);
  });
  roll.letGo((steps.length - 1) * 16 + rest);
  return roll;
}

/** Lets the list roll until it stops, and returns its position. A phone that hangs has long frames. */
function rest(roll: Roll, frame = 16): number {
  let frames = 0;
  while (roll.isFree) {
    roll.step(frame);
    expect(++frames).toBeLessThan(500);
  }
  return roll.position;
}

const SLOW = [5, 5, 5, 5, 5, 5];

test('a list stays where a resting finger lifts, and rolls on when a finger throws it', () => {
  expect(rest(pull(SLOW, 200))).toBe(30);
  const [calm, hanging] = [16, 400].map((frame) => rest(pull(SLOW), frame));
  expect(calm).toBeGreaterThan(100);
  expect(calm).toBeLessThan(150);
  expect(hanging).toBeCloseTo(calm!, -1);
});

test('beyond its ends a list follows the finger less and less, and comes back', () => {
  const roll = pull([-50, -50, -2000], 200);
  expect(roll.position).toBeGreaterThan(-100);
  expect(roll.position).toBeLessThan(-90);
  // Caught on its way back, the list doesn't jump.
  roll.step(50);
  const { position } = roll;
  roll.stop();
  roll.pull(0, 0);
  expect(roll.position).toBeCloseTo(position);
  roll.letGo(200);
  expect(rest(roll)).toBe(0);
  expect(rest(pull([300], 0, { from: 900 }))).toBe(1000);
  expect(rest(pull([300, 300, 300], 0, { from: 300 }))).toBe(1000);
});

test('a list without room beyond its ends never shows what lies there', () => {
  const roll = pull([-30, -30], 0, { from: 40, overflow: 0 });
  expect(roll.position).toBe(0);
  expect(rest(roll)).toBe(0);
  const thrown = pull([-30, -30], 0, { from: 200, overflow: 0 });
  while (thrown.isFree) {
    thrown.step(16);
    expect(thrown.position).toBeGreaterThanOrEqual(0);
  }
});
