import { expect, test } from 'vitest';
import { type Area, reaches } from './area.ts';

/** A field seen from a corner, 100 wide and 50 high. */
const DIAMOND: Area = [
  [50, 0],
  [100, 25],
  [50, 50],
  [0, 25],
];
const POND: Area = { x: 50, y: 25, radiusX: 50, radiusY: 25 };

test.each([
  // area, margin, spot → reached
  ['its middle', DIAMOND, 0, 50, 25, true],
  ['a corner of its picture', DIAMOND, 0, 5, 5, false],
  ['the same corner with a margin', DIAMOND, 16, 5, 5, true],
  ['just inside of a side', DIAMOND, 0, 26, 14, true],
  ['beyond a tip', DIAMOND, 0, 104, 25, false],
  ['beyond a tip, within the margin', DIAMOND, 5, 104, 25, true],
  ['the middle of a round area', POND, 0, 50, 25, true],
  ['the corner of a round area', POND, 0, 10, 5, false],
  ['its corner with a margin', POND, 12, 10, 5, true],
] as const)('%s', (_what, area, margin, x, y, isReached) => {
  expect(reaches(area, margin, x, y)).toBe(isReached);
});
