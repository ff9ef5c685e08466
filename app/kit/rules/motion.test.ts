import { expect, test } from 'vitest';
import { motionOn, ShakeDetector } from './motion.ts';

const FLAT = { x: 0, y: 0, z: 9.8 };

test('a phone that is held the same way reads the same on Android and iOS', () => {
  // The phone's right edge is down, its screen towards the player.
  expect(motionOn('and', { x: -7, y: 0, z: 7 })).toEqual({ x: -7, y: 0, z: 7 });
  expect(motionOn('ios', { x: 7, y: 0, z: -7 })).toEqual({ x: -7, y: 0, z: 7 });
});

test.each([
  ['two axes jump', {}, { x: 6, y: -6, z: 9.8 }, true],
  ['one axis jumps', {}, { x: 30, y: 0, z: 9.8 }, false],
  ['they jump too little', {}, { x: 5, y: 5, z: 9.8 }, false],
  ['a finer hand is asked for', { threshold: 2 }, { x: 3, y: 0, z: 13 }, true],
])('a shake: %s', (_, choice, jump, isShake) => {
  const detector = new ShakeDetector(0, choice);
  expect([detector.feel(FLAT, 1100), detector.feel(jump, 1200)]).toEqual([false, isShake]);
});

test('of wild shaking one shake counts in each timeout, and none in the first', () => {
  const shakes = (timeout?: number) => {
    const detector = new ShakeDetector(0, { timeout });
    const moments = Array.from({ length: 31 }, (_, i) => i * 100);
    return moments.filter((now) => detector.feel(now % 200 ? FLAT : { x: 20, y: 20, z: 20 }, now));
  };
  expect(shakes()).toEqual([1100, 2200]);
  expect(shakes(1500)).toEqual([1600]);
});
