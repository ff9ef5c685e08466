import { expect, test } from 'vitest';
import { Roll } from './roll.ts';

/** A list of a thousand pixels, pulled by steps of 16 ms that are so long, and let go after a rest. */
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

/** Where it stands at last; a phone that hangs takes long steps. */
function rest(roll: Roll, frame = 16): number {
  let frames = 0;
  while (roll.isFree) {
    roll.step(frame);
    expect(++frames).toBeLessThan(500);
  }
  return roll.position;
}

const SLOW = [5, 5, 5, 5, 5, 5];

test('it stays under a finger that rests before it lifts, and rolls on from one that throws it', () => {
  expect(rest(pull(SLOW, 200))).toBe(30);
  const [calm, hanging] = [16, 400].map((frame) => rest(pull(SLOW), frame));
  expect(calm).toBeGreaterThan(100);
  expect(calm).toBeLessThan(150);
  expect(hanging).toBeCloseTo(calm!, -1);
});

test('beyond its ends it follows less and less, and comes back', () => {
  const roll = pull([-50, -50, -2000], 200);
  expect(roll.position).toBeGreaterThan(-100);
  expect(roll.position).toBeLessThan(-90);
  // Caught on its way back, it doesn't jump.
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

test('one without room beyond its ends never shows what lies there', () => {
  const roll = pull([-30, -30], 0, { from: 40, overflow: 0 });
  expect(roll.position).toBe(0);
  expect(rest(roll)).toBe(0);
  const thrown = pull([-30, -30], 0, { from: 200, overflow: 0 });
  while (thrown.isFree) {
    thrown.step(16);
    expect(thrown.position).toBeGreaterThanOrEqual(0);
  }
});
