import { readFile } from 'node:fs/promises';
import { expect, test, vi } from 'vitest';
import { loadLevel } from './levels.ts';

test('a level’s record comes by its number in the order of play', async () => {
  // No server runs here: files that the page would fetch are read from the disk.
  vi.stubGlobal('fetch', async (address: string) => new Response(await readFile(`.${address}`)));
  const record = (await loadLevel(11))!;
  expect(record).toMatchObject({
    cid: 169,
    cat: 'levels',
    assort: { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1 },
    specTiles: { 1: 'r', 5: 'r' },
    goals: { list: [{ cid: 149, count: 8 }, { cid: 102, count: 4 }] }, // biome-ignore format: a table
  });
  expect(record.frontTiles[2]![3]).toEqual({ c: 102 });
  expect(record.backTiles[4]![1]).toEqual({ c: 6, ss: { c: 149, hp: 1 } });
  expect((await loadLevel(1))!.learning![1]).toEqual({ type: 'move', value: [[2, 3], [3, 3], [4, 3]] }); // biome-ignore format: cells
  expect(await loadLevel(820)).toBeUndefined();
});
