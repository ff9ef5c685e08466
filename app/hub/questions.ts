// The hub's questions in the player's language: each screen asks for the banks that it plays.
import { loadBank, type TriviaQuestion, type Verdict } from '../kit/banks.ts';
import type { Language } from '../kit/language.ts';

export interface Questions {
  /** Picture levels 1 to 440. */
  db: TriviaQuestion[];
  /** Text levels from 441 on; everybody reads them in Russian. */
  db2: TriviaQuestion[];
  /** Real-or-fake. */
  db_true: Verdict[];
  /** Trivia pools, from the easiest to the hardest. */
  vonkel: TriviaQuestion[];
  easy: TriviaQuestion[];
  medium: TriviaQuestion[];
  hard: TriviaQuestion[];
}

const BANKS: Record<Language, Record<keyof Questions, string>> = {
  ru: { db: 'db', db2: 'db2', db_true: 'db_true', vonkel: 'ru1', easy: 'ru2', medium: 'ru3', hard: 'ru4' },
  en: { db: 'db_en', db2: 'db2', db_true: 'db_true', vonkel: 'en1', easy: 'en2', medium: 'en3', hard: 'en4' },
};

export async function bindQuestions<Field extends keyof Questions>(
  language: Language,
  ...fields: Field[]
): Promise<Pick<Questions, Field>> {
  const banks = await Promise.all(
    fields.map(async (field) => [field, await loadBank(BANKS[language][field])]),
  );
  return Object.fromEntries(banks) as Pick<Questions, Field>;
}
