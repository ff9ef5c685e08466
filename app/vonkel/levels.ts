// The questions of levels and duels. Each level's questions are loaded when it is played.
import { fetchBank, type TriviaQuestion } from '../kit/questions/banks.ts';
import { bindQuestions } from '../kit/questions/questions.ts';
import type { Language } from '../kit/rules/language.ts';
import { LEVELS } from './rules/level-map.ts';
import type { LevelQuestion } from './rules/question.ts';

/** Fetches a level's questions. */
type Level = () => Promise<readonly LevelQuestion[]>;

const ADDRESSES = import.meta.glob<string>('./levels/*/*.json', {
  import: 'default',
  query: '?url',
  eager: true,
});

/**
 * All levels in their order. Duels never ask the questions that stand at their places. Level 7, the first duel,
 * has no file: the questions of level 6 stand there.
 */
export function prepareDb(language: Language): readonly Level[] {
  const levels = Array.from({ length: LEVELS }, (_, place) => place + 1);
  return levels.map((level) => {
    const address = ADDRESSES[`./levels/${language}/${level === 7 ? 6 : level}.json`]!;
    return () => fetchBank<LevelQuestion>(address);
  });
}

/** The questions that all duels ask: the easiest pool of the trivia. */
export async function prepareDbPvp(language: Language): Promise<readonly TriviaQuestion[]> {
  const { vonkel } = await bindQuestions(language, 'vonkel');
  return vonkel;
}
