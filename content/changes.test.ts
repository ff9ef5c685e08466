import { expect, test } from 'vitest';
import { readBank, TEXT_LEVELS } from './banks.ts';
import { withAdded, withLevel, withMended } from './changes.ts';
import { type Draft, readDrafts } from './drafts.ts';

/** Questions that no bank asks; `sign` sets one test's apart from another's. */
const drafts = (count: number, sign = 'Zz'): Draft[] =>
  Array.from({ length: count }, (_, i) => ({
    question: `${sign}${i}?`,
    answers: [0, 1, 2, 3].map((answer) => `${i}${answer}`),
  }));

/** Such a sign in the letters of the bank's language. */
const signFor = (bank: string) => (bank.startsWith('ru') ? 'Ы' : 'Zz');

test.each([
  // pool, its last grade
  ['ru1', 'd'],
  ['en1', 'd'],
  ['ru2', '2'],
  ['en4', '4'],
])('%s grows at its end, in grade %s', (name, grade) => {
  const before = readBank(name);
  const { [name]: after, ...others } = withAdded(grade, name, drafts(2, signFor(name)));
  expect(after!.slice(0, -2)).toEqual(before);
  expect(after!.slice(-2).map(({ id }) => id)).toEqual([before.length + 1, before.length + 2]);
  expect(others).toEqual({});
});

test.each([
  // level, how many questions of its own it has
  ['ru/10', 30],
  ['en/10', 28],
  ['en/87', 28],
  ['en/104', 30],
])('level %s takes %i questions', (bank, own) => {
  const before = readBank(bank);
  const { [bank]: after } = withLevel(bank, drafts(own, signFor(bank)));
  expect(after!.slice(0, -own)).toEqual(before.slice(0, -own));
  expect(after!.slice(-own).map(({ vo }) => vo)).toEqual(
    drafts(own, signFor(bank)).map(({ question }) => question),
  );
  expect(() => withLevel(bank, drafts(own + 1))).toThrow(`${bank} takes ${own} questions, not ${own + 1}`);
});

const parrot =
  'Which pet might tell visitors what you said about them? | A parrot | An owl | A crow | A goose';

test.each<[string, () => unknown, reason: string]>([
  ['a grade that can’t grow', () => withAdded('a', 'ru1', drafts(1)), 'questions -- mend ru1 new.txt'],
  ['its questions', () => withAdded('c', 'en1', drafts(1)), 'questions 502 to 801'],
  ['another pool’s grade', () => withAdded('d', 'ru2', drafts(1)), 'into grade 2'],
  ['no pool', () => withAdded('d', 'ru5', drafts(1)), 'no pool “ru5”'],
  ['a long answer', () => withAdded('d', 'en1', readDrafts(`W? | ${'o'.repeat(24)} | 2 | 3 | 4`)), '24 char'],
  ['a question that stands', () => withAdded('d', 'en1', readDrafts(parrot)), 'ask the same'],
  [
    'the same short question twice',
    () => withAdded('d', 'en1', [...drafts(1), ...drafts(1)]),
    'ask the same',
  ],
  ['a level past the last', () => withLevel('ru/106', drafts(30)), 'no level “ru/106”'],
  ['another folder', () => withLevel('ru/../en/10', drafts(30)), 'no level'],
  ['a duel', () => withLevel('ru/7', drafts(30)), 'questions -- file d ru1 new.txt'],
  ['a duel with a file', () => withLevel('en/12', drafts(30)), 'questions -- file d en1 new.txt'],
  ['a level with pictures', () => withLevel('ru/5', drafts(30)), 'app/vonkel/levels/ru/5.json'],
  ['its question', () => withMended('ru/5', drafts(1, '1. ')), 'app/vonkel/levels/ru/5.json'],
  ['a picture level', () => withMended('db', drafts(1, '1. ')), 'no pool “db”'],
  ['no number', () => withMended('ru1', drafts(1)), 'needs the number'],
  ['a number twice', () => withMended('ru1', [...drafts(1, '9. '), ...drafts(1, '9. Z')]), 'number 9'],
  ['a number past the last', () => withMended('ru4', drafts(1, '9999. ')), 'needs the number'],
  ['a question of the pool', () => withMended('en/11', drafts(1, '2. ')), 'Write yours as “16. 0?”'],
])('refused with a way on: %s', (_, change, reason) => {
  expect(change).toThrow(reason);
});

test('a mended question changes wherever it is asked, and moves no other', () => {
  const [first, ...others] = readBank(TEXT_LEVELS.name);
  const { id } = readBank('ru1').find(({ vo }) => vo === first!.vo)!;
  const mended = withMended('ru1', drafts(1, `${id}. Ы`));
  expect(mended[TEXT_LEVELS.name]!.slice(1)).toEqual(others);
  expect(mended[TEXT_LEVELS.name]![0]).toMatchObject({ id: first!.id, vo: 'Ы0?' });
  const long = readDrafts(`${id}. Ы? | Одиннадцать | 2 | 3 | 4`);
  expect(() => withMended('ru1', long)).toThrow(`text level ${first!.id}`);

  const { 'en/10': level } = withMended('en1', drafts(1, '14. '));
  expect(level![1]!.vo).toBe('0?');
  expect(level!.toSpliced(1, 1)).toEqual(readBank('en/10').toSpliced(1, 1));
});
