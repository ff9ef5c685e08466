import { describe, expect, test } from 'vitest';
import type { Verdict } from '../app/kit/questions/banks.ts';
import { levels as pictures } from '../art/hub/levels/sheets.ts';
import { tallStories } from '../art/hub/tall-stories/sheets.ts';
import { readBank } from './banks.ts';
import { faultsOfLevels, isWritten, LEVELS, readLevelDrafts, readLevels, withDrafts } from './levels.ts';

describe('picture levels', () => {
  test('each is written in both languages, has its pictures, and no fault that a program finds', () => {
    const banks = readLevels();
    expect(faultsOfLevels(banks)).toEqual([]);
    expect(banks.db.filter(isWritten)).toHaveLength(LEVELS);
    expect(Object.keys(pictures).map(Number)).toEqual(banks.db.map(({ id }) => id));
  });

  test('a draft keeps the right card where it was, and English players begin with level 86', () => {
    const before = readLevels();
    const draft = (id: number) =>
      `${id}\nКто? | Верно | А | Б | В | Потому.\nWho? | Right | A | B | C | Because.\n`;
    const { db, db_en } = withDrafts(before, readLevelDrafts(draft(86) + draft(2)));
    for (const id of [2, 86]) {
      const level = db[id - 1]!;
      expect(level.otv).toBe(before.db[id - 1]!.otv);
      expect([level.ot_1, level.ot_2, level.ot_3, level.ot_4][level.otv - 1]).toBe('Верно');
    }
    expect(db_en[0]).toEqual({ ...db_en[85], id: 1 });
    expect(db_en[0]!.vo).toBe('Who?');
  });

  test('what is wrong with a level is found', () => {
    const { db, db_en } = readLevels();
    const broken = (change: object, at = 1) => ({
      db: db.with(at, { ...db[at]!, ...change }),
      db_en,
    });
    const wrong = [
      { otv: (db[1]!.otv % 4) + 1 },
      { ot_1: '?' },
      { ot_2: db[1]!.ot_3 },
      { otvetTrue: ' лишний пробел' },
      { vo: '' },
      { id: 9 },
    ];
    for (const change of wrong)
      expect(faultsOfLevels(broken(change)), JSON.stringify(change)).not.toEqual([]);
    expect(faultsOfLevels(broken({ ot_1: 'слово' }, 2))).not.toEqual([]); // a level without words
  });
});

test('every tall story has its verdict', () => {
  const verdicts = readBank('db_true') as unknown as Verdict[];
  const numbers = (ans: 0 | 1) => verdicts.filter((one) => one.id > 0 && one.ans === ans).map(({ id }) => id);
  expect(verdicts.map(({ id }) => id)).toEqual(Array.from({ length: 310 }, (_, i) => i));
  expect(Object.keys(tallStories.real).map(Number)).toEqual(numbers(1));
  expect(Object.keys(tallStories.fake).map(Number)).toEqual(numbers(0));
});
