// The question banks: how many records each pool needs, and how hard each part of it is.
import { readFileSync, writeFileSync } from 'node:fs';
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import type { LevelQuestion } from '../app/vonkel/rules/question.ts';

export interface Part {
  /** How hard the questions are: from what a child can answer (a) to what only specialists know (4). */
  grade: 'a' | 'b' | 'c' | 'd' | '2' | '3' | '4';
  wanted: number;
}

export interface Pool {
  name: string;
  language: 'ru' | 'en';
  /** In the order of the file, since the games draw questions by position. */
  parts: readonly Part[];
}

const pool = (name: string, ...parts: [Part['grade'], number][]): Pool => ({
  name,
  language: name.startsWith('ru') ? 'ru' : 'en',
  parts: parts.map(([grade, wanted]) => ({ grade, wanted })),
});

export const POOLS: readonly Pool[] = [
  pool('ru1', ['a', 201], ['b', 300], ['c', 300], ['d', 1212]),
  pool('ru2', ['2', 985]),
  pool('ru3', ['3', 1209]),
  pool('ru4', ['4', 430]),
  pool('en1', ['a', 201], ['b', 300], ['c', 300], ['d', 436]),
  pool('en2', ['2', 1513]),
  pool('en3', ['3', 600]),
  pool('en4', ['4', 600]),
];

export const wantedIn = (pool: Pool): number => pool.parts.reduce((sum, part) => sum + part.wanted, 0);

/**
 * The text levels are short questions of this pool, and each keeps its place: players are in the middle of them.
 * Their numbers go on from the last picture level. `question` and `answer` are the longest that count as short,
 * in characters.
 */
export const TEXT_LEVELS = {
  name: 'db2',
  from: 'ru1',
  firstId: 441,
  wanted: 1382,
  question: 59,
  answer: 10,
};

/** English levels of the level quiz begin with these questions of the easiest pool, two a level. */
export const LINKS = { bank: 'en1', from: 13, to: 169 };

/** Whether a bank belongs to the level quiz, which has one for each level, such as `ru/10`. */
export const isQuizLevel = (bank: string): boolean => bank.includes('/');

const fileOf = (bank: string) =>
  new URL(
    isQuizLevel(bank) ? `../app/vonkel/levels/${bank}.json` : `../app/db/${bank}.json`,
    import.meta.url,
  );

export function readBank(bank: string): TriviaQuestion[] {
  try {
    const records = JSON.parse(readFileSync(fileOf(bank), 'utf8'));
    return isQuizLevel(bank) ? records.map(fromLevel) : records;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return [];
    throw new Error(`${bank}.json: ${error}`);
  }
}

/** Writes one record a line, so that changes are easy to read. */
export function writeBank(bank: string, records: readonly TriviaQuestion[]): void {
  const lines = records.map((record) => JSON.stringify(isQuizLevel(bank) ? toLevel(record) : record));
  writeFileSync(fileOf(bank), `[\n${lines.join(',\n')}\n]\n`);
}

/** The level quiz has other names for the same fields. */
export const fromLevel = (one: LevelQuestion): TriviaQuestion => ({
  id: one.id,
  vo: one.question,
  ot_1: one.answer1,
  ot_2: one.answer2,
  ot_3: one.answer3,
  ot_4: one.answer4,
  otv: one.rightans,
});

const toLevel = (one: TriviaQuestion): LevelQuestion => ({
  id: one.id,
  type: '1',
  question: one.vo,
  answer1: one.ot_1,
  answer2: one.ot_2,
  answer3: one.ot_3,
  answer4: one.ot_4,
  rightans: one.otv,
  picid: '',
});

export const answersOf = (record: TriviaQuestion): string[] => [
  record.ot_1,
  record.ot_2,
  record.ot_3,
  record.ot_4,
];

/** Whether a question fits a text level. */
export const isShort = (record: TriviaQuestion): boolean =>
  record.vo.length <= TEXT_LEVELS.question &&
  answersOf(record).every((answer) => answer.length <= TEXT_LEVELS.answer);
