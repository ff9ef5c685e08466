// The level quiz from its tenth level on: each level is a bank of thirty questions in each language.
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import { LINKS, POOLS, type Pool, readBank, writeBank } from './banks.ts';
import { type Fault, faultsOfRecord, QUIZ_LEVEL_ROOM } from './faults.ts';

type Language = Pool['language'];

const [FIRST, LAST] = [10, 105];
const QUESTIONS = 30;
/** How often one button may be right in a level. */
const SPREAD = { least: 2, most: 14 };

export const QUIZ_LEVELS = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i);

/** Returns the questions that an English level takes over from the pool; Russian levels take none. */
export function linkedTo(bank: string, pool: readonly TriviaQuestion[]): TriviaQuestion[] {
  const [language, level] = bank.split('/');
  if (language !== 'en') return [];
  const from = LINKS.from + 2 * (Number(level) - FIRST);
  return pool.slice(from - 1, Math.min(from + 1, LINKS.to)).map((record, i) => ({ ...record, id: i + 1 }));
}

/** Files a level's own questions behind those that it takes over. */
export function fileQuizLevel(bank: string, own: readonly TriviaQuestion[]): void {
  const all = [...linkedTo(bank, readBank(LINKS.bank)), ...own];
  if (all.length !== QUESTIONS)
    throw new Error(`${bank} would hold ${all.length} questions, not ${QUESTIONS}.`);
  writeBank(
    bank,
    all.map((record, i) => ({ ...record, id: i + 1 })),
  );
}

/** Renews the questions that levels have taken over. Call this after a change of the pool. */
export function refreshLinks(): void {
  const easiest = readBank(LINKS.bank);
  for (const level of QUIZ_LEVELS) {
    const bank = `en/${level}`;
    const records = readBank(bank);
    const links = linkedTo(bank, easiest);
    if (records.length && links.length) writeBank(bank, [...links, ...records.slice(links.length)]);
  }
}

export function faultsOfQuizLevel(bank: string, records: readonly TriviaQuestion[]): Fault[] {
  const faults = records.flatMap((record, position) => [
    ...[...faultsOfRecord(bank.slice(0, 2) as Language, record, QUIZ_LEVEL_ROOM)].map((fault) => ({
      ...{ bank, id: record.id, fault },
    })),
    ...(record.id === position + 1 ? [] : [{ bank, id: record.id, fault: `stands at ${position + 1}` }]),
  ]);
  const ofLevel = (fault: string) => faults.push({ bank, id: 0, fault });
  if (records.length !== QUESTIONS) ofLevel(`${records.length} questions`);
  for (const place of [1, 2, 3, 4]) {
    const count = records.filter(({ otv }) => otv === place).length;
    if (count < SPREAD.least || count > SPREAD.most) ofLevel(`answer ${place} is right ${count} times`);
  }
  return faults;
}

/** Returns all questions of a language, each of them once. */
export function questionsIn(language: Language): TriviaQuestion[] {
  const pools = POOLS.filter((pool) => pool.language === language).flatMap(({ name }) => readBank(name));
  const easiest = readBank(LINKS.bank);
  const levels = QUIZ_LEVELS.map((level) => `${language}/${level}`);
  return [...pools, ...levels.flatMap((bank) => readBank(bank).slice(linkedTo(bank, easiest).length))];
}
