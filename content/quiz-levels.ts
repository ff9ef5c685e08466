// The level quiz from its tenth level on: each level is a bank of thirty questions in each language.
import type { TriviaQuestion } from '../app/kit/questions/banks.ts';
import { LEVELS, pvpLvl } from '../app/vonkel/rules/level-map.ts';
import { LINKS, POOLS, type Pool, readBank } from './banks.ts';
import { type Fault, faultsOfRecord, QUIZ_LEVEL_ROOM } from './faults.ts';

export type Language = Pool['language'];

const [FIRST, LAST] = [10, LEVELS];
export const QUESTIONS = 30;
/** How often one button may be right in a level. */
const SPREAD = { least: 2, most: 14 };

/** With the duels: the questions of their banks are sound, and never asked. */
export const QUIZ_LEVELS = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i);

/** Returns the questions that an English level takes over from the pool; Russian levels take none. */
export function linkedTo(bank: string, pool: readonly TriviaQuestion[]): TriviaQuestion[] {
  const [language, level] = bank.split('/');
  if (language !== 'en') return [];
  const from = LINKS.from + 2 * (Number(level) - FIRST);
  return pool.slice(from - 1, Math.min(from + 1, LINKS.to)).map((record, i) => ({ ...record, id: i + 1 }));
}

/** Returns the English levels with the questions that they take over from the pool. */
export const withLinks = (pool: readonly TriviaQuestion[]): Record<string, TriviaQuestion[]> =>
  Object.fromEntries(
    QUIZ_LEVELS.map((level) => {
      const bank = `en/${level}`;
      const links = linkedTo(bank, pool);
      return [bank, [...links, ...readBank(bank).slice(links.length)]];
    }),
  );

/** Throws what to do instead, unless the game asks the questions of this level's bank, and all of them in words. */
export function checkPlayed(bank: string): void {
  const [, language, number] = bank.match(/^(ru|en)\/([1-9]\d*)$/) ?? [];
  const level = Number(number);
  if (!(level <= LAST)) {
    throw new Error(
      `There is no level “${bank}”. There are ru/1 to ru/${LAST} and en/1 to en/${LAST}, and none can be added.`,
    );
  }
  if (pvpLvl.includes(level)) {
    const { name, parts } = POOLS.find((pool) => pool.language === language)!;
    throw new Error(
      `${bank} is a duel. Duels ask the questions of ${name}; to add some there, type
npm run questions -- file ${parts.at(-1)!.grade} ${name} new.txt`,
    );
  }
  if (level < FIRST) {
    throw new Error(
      `${bank} has questions with pictures. Change their words in app/vonkel/levels/${bank}.json.`,
    );
  }
}

export function faultsOfQuizLevel(bank: string, records: readonly TriviaQuestion[]): Fault[] {
  const faults = records.flatMap((record, position) => [
    ...[...faultsOfRecord(bank.slice(0, 2) as Language, record, QUIZ_LEVEL_ROOM)].map((fault) => ({
      bank,
      id: record.id,
      fault,
    })),
    ...(record.id === position + 1 ? [] : [{ bank, id: record.id, fault: `stands at ${position + 1}` }]),
  ]);
  const ofLevel = (fault: string) => faults.push({ bank, id: 0, fault });
  if (records.length !== QUESTIONS) ofLevel(`${records.length} questions`);
  for (const place of [1, 2, 3, 4]) {
    const count = records.filter(({ otv }) => otv === place).length;
    if (count < SPREAD.least || count > SPREAD.most)
      ofLevel(
        `answer ${place} is right ${count} times: reword some questions, and their answers change places`,
      );
  }
  return faults;
}

/** Returns all questions that are asked in a language, each of them once. `changed` holds banks with new records. */
export function questionsIn(
  language: Language,
  changed: Record<string, readonly TriviaQuestion[]> = {},
): TriviaQuestion[] {
  const read = (bank: string) => changed[bank] ?? readBank(bank);
  const pools = POOLS.filter((pool) => pool.language === language).flatMap(({ name }) => read(name));
  const easiest = read(LINKS.bank);
  const levels = QUIZ_LEVELS.filter((level) => !pvpLvl.includes(level)).map(
    (level) => `${language}/${level}`,
  );
  return [...pools, ...levels.flatMap((bank) => read(bank).slice(linkedTo(bank, easiest).length))];
}
