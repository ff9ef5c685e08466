import { expect, test } from 'vitest';
import { toRecord, type WrittenLevel } from '../../app/puzzle/levels/written.ts';
import { LEVELS, readLevels } from './chapters.ts';
import { faultsOfLevel, faultsOfLevels } from './faults.ts';
import { readFigures } from './figures.ts';
import { playLevel, winsWith } from './plays.ts';

const levels = readLevels();

test('no level has a fault that a program finds', () => {
  expect(levels).toHaveLength(LEVELS);
  expect(faultsOfLevels(levels)).toEqual([]);
});

test('what is wrong with a level is found', () => {
  const open = Array(6).fill('x x x x x x x');
  const level: WrittenLevel = { moves: 9, goals: { r: 9 }, deal: 'ygbpr', map: open };
  const bad = [
    { ...level, map: open.slice(1) },
    { ...level, deal: 'ygbp' },
    { ...level, goals: { SN: 3 }, map: [...open.slice(1), 'S N x x x x x'] },
    { ...level, goals: { yS: 9 } },
    { ...level, map: ['x x x x x x x', '# # # x x x x', 'x x x x x x x', ...open.slice(3)] },
    { ...level, map: [...open.slice(1), 'x* x x x x x x'] },
  ];
  expect(bad.map((written) => faultsOfLevel(50, written).length > 0)).toEqual(bad.map(() => true));
  const sums = { ...level, goals: { yr: 9, SN: 2 }, map: [...open.slice(1), 'S N x x x x x'] };
  expect([level, sums].flatMap((written) => faultsOfLevel(50, written))).toEqual([]);
});

/** Plays eight levels only: `npm run levels` plays all of them. */
test('the simulated player wins about as often as when the levels were set', () => {
  const kept = readFigures();
  for (let level = 7; level <= levels.length; level += Math.ceil(levels.length / 8)) {
    const written = levels[level - 1]!;
    const wins = winsWith(written.moves, playLevel(level, toRecord(level, written), 40));
    expect(Math.abs(wins - kept[level - 1]!.wins), `level ${level} wins ${wins} %`).toBeLessThan(25);
  }
});
