// Loads the record of a level. Twenty levels lie in one file, fetched when the first of them is asked for.
import { fetchBank } from '../../kit/questions/banks.ts';
import type { LevelRecord } from '../rules/level/record.ts';
import { CHAPTER, chapterOf, toRecord, type WrittenLevel } from './written.ts';

const ADDRESSES = import.meta.glob<string>('./chapters/*.json', {
  import: 'default',
  query: '?url',
  eager: true,
});

/**
 * Loads a level by its number in the order of play; undefined after the last level. Rejects while there is no
 * connection: then ask again later.
 */
export async function loadLevel(level: number): Promise<LevelRecord | undefined> {
  const address = ADDRESSES[`./chapters/${chapterOf(level)}.json`];
  if (!address) return undefined;
  const written = (await fetchBank<WrittenLevel>(address))[(level - 1) % CHAPTER];
  return written && toRecord(level, written);
}
