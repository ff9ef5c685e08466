import { readFile } from 'node:fs/promises';
import { beforeEach, expect, test, vi } from 'vitest';
import { Clock } from '../kit/rules/clock.ts';
import { prepareDb, prepareDbPvp } from './levels.ts';
import { pvpLvl } from './rules/level-map.ts';
import { Round } from './rules/round.ts';

// No server runs here: what a page would fetch lies on the disk.
beforeEach(() => {
  vi.stubGlobal('fetch', async (address: string) => new Response(await readFile(`.${address}`)));
});

test.each(['ru', 'en'] as const)('every level in %s can be won', async (language) => {
  const db = prepareDb(language);
  expect(db).toHaveLength(105);
  expect(await db[6]!()).toEqual(await db[5]!());
  for (const [place, level] of db.entries()) {
    const questions = await level();
    if (pvpLvl.includes(place + 1)) continue;
    const round = new Round({
      currentRound: place + 1,
      questions,
      clock: new Clock(),
      random: Math.random,
      playSound() {},
      timeIsUp() {},
      winRound: () => ({ label: 'winGameEnd', scores: 0 }),
    });
    const taps = questions.map(({ rightans }) => round.selectAnswer(rightans));
    expect(taps.at(-1), `level ${place + 1}`).toBe('won');
  }
});

test.each(['ru', 'en'] as const)('duels in %s have questions', async (language) => {
  expect((await prepareDbPvp(language)).length).toBeGreaterThan(100);
});
