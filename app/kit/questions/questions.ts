// The question banks of each language by their use. A screen loads those that it asks from.
import type { Language } from '../rules/language.ts';
import { loadBank, type TriviaQuestion, type Verdict } from './banks.ts';

export interface Questions {
  /** Picture levels, 1 to 440. */
  db: readonly TriviaQuestion[];
  /** Text levels from 441 on, in Russian for everybody. */
  db2: readonly TriviaQuestion[];
  /** Real-or-fake. */
  db_true: readonly Verdict[];
  /** The trivia pools, from the easiest to the hardest. */
  vonkel: readonly TriviaQuestion[];
  easy: readonly TriviaQuestion[];
  medium: readonly TriviaQuestion[];
  hard: readonly TriviaQuestion[];
}

const BANKS: Record<Language, Record<keyof Questions, string>> = {
  ru: { db: 'db', db2: 'db2', db_true: 'db_true', vonkel: 'ru1', easy: 'ru2', medium: 'ru3', hard: 'ru4' },
  en: { db: 'db_en', db2: 'db2', db_true: 'db_true', vonkel: 'en1', easy: 'en2', medium: 'en3', hard: 'en4' },
};

/** Loads these banks of a language. Banks that are here already cost nothing. Fails if one holds no questions. */
export async function bindQuestions<Field extends keyof Questions>(
  language: Language,
  ...fields: readonly Field[]
): Promise<Pick<Questions, Field>> {
  const bind = async (field: Field) => {
    const bank = await loadBank(BANKS[language][field]);
    if (bank.length === 0) throw new Error(`No questions: ${field}`);
    return [field, bank];
  };
  return Object.fromEntries(await Promise.all(fields.map(bind))) as Pick<Questions, Field>;
}
