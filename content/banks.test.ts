import { describe, expect, test } from 'vitest';
import { isShort, POOLS, readBank, TEXT_LEVELS, wantedIn } from './banks.ts';
import { readDrafts, toRecord } from './drafts.ts';
import { doubles, faultsOf } from './faults.ts';
import { faultsOfQuizLevel, linkedTo, QUIZ_LEVELS, questionsIn } from './quiz-levels.ts';

describe.each(POOLS)('$name', (pool) => {
  const records = readBank(pool.name);

  test('has no fault that a program finds', () => {
    const missing = wantedIn(pool) - records.length;
    if (missing > 0) console.info(`${pool.name}: ${missing} records are still to be written`);
    expect(faultsOf(pool, records)).toEqual([]);
  });
});

test.each(['ru', 'en'] as const)('no two questions in %s ask the same', (language) => {
  expect(doubles(questionsIn(language)).map((pair) => pair.map(({ vo }) => vo))).toEqual([]);
});

test('the levels of the level quiz are sound, and take their first questions from the easiest English ones', () => {
  const easiest = readBank('en1');
  for (const bank of QUIZ_LEVELS.flatMap((level) => [`ru/${level}`, `en/${level}`])) {
    const records = readBank(bank);
    if (!records.length) continue;
    expect(faultsOfQuizLevel(bank, records)).toEqual([]);
    const links = linkedTo(bank, easiest);
    expect(records.slice(0, links.length)).toEqual(links);
  }
});

test('the text levels are short questions of the easiest Russian pool', () => {
  const levels = readBank(TEXT_LEVELS.name);
  expect(levels.map(({ id }) => id - TEXT_LEVELS.firstId)).toEqual([...Array(TEXT_LEVELS.wanted).keys()]);
  const asked = new Set(
    readBank(TEXT_LEVELS.from).map((question) => JSON.stringify({ ...question, id: 0, otvetTrue: '' })),
  );
  expect(levels.filter((level) => !asked.has(JSON.stringify({ ...level, id: 0 })))).toEqual([]);
  expect(levels.every(isShort)).toBe(true);
});

test('what is wrong with a record is found', () => {
  const pool = POOLS.find(({ name }) => name === 'ru1')!;
  const [draft] = readDrafts('Кто несёт самые большие яйца? | Страус | Гусь | Орёл | Утка');
  const record = toRecord(draft!, 1);
  const wrong = [
    { ...record, otv: '2' },
    { ...record, ot_1: 'Гусь', ot_2: 'гусь' },
    { ...record, vo: 'Кто несет «еще» яйца?' },
    { ...record, vo: `Кто ${'очень '.repeat(30)}большой?` },
    { ...record, vo: `12. ${record.vo}` },
    { ...record, id: 7 },
  ] as (typeof record)[];
  expect(faultsOf(pool, [record])).toEqual([]);
  for (const one of wrong) expect(faultsOf(pool, [one]), JSON.stringify(one)).not.toEqual([]);
});
