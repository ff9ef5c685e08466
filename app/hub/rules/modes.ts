// The four quiz modes: where their questions come from, and where their levels lead.
import type { TriviaQuestion, Verdict } from '../../kit/questions/banks.ts';
import { whole } from '../../kit/rules/chance.ts';
import type { Language } from '../../kit/rules/language.ts';
import { ENDLESS_FROM, LAST_PICTURE_LEVEL } from './levels.ts';
import type { Mode } from './quiz.ts';

const cards = {
  tries: 4,
  counter: 'roundCase',
  isRight: ({ otv }: TriviaQuestion, card: number) => otv === card,
  levelAfter: (won: number) => won + 1,
} as const;

/** Winning one of these levels skips the level after it. */
const SKIP_AFTER: Record<Language, readonly number[]> = {
  ru: [5],
  en: [
    3, 94, 176, 189, 283, 285, 287, 290, 295, 297, 300, 307, 312, 317, 321, 332, 348, 350, 356, 361, 367, 371,
    374, 379, 380, 384, 386,
  ],
};

/** Four pictures to choose from. */
export const pictureLevels = (language: Language): Mode<TriviaQuestion> => ({
  ...cards,
  chestsBefore: 3,
  handsOverTo: (stored) => (stored > LAST_PICTURE_LEVEL ? 'Game2' : null),
  place: (level) => level - 1,
  levelAfter: (won) => won + (SKIP_AFTER[language].includes(won) ? 2 : 1),
});

/** Four words to choose from. */
export const textLevels: Mode<TriviaQuestion> = {
  ...cards,
  handsOverTo: (stored) => (stored > ENDLESS_FROM ? 'Game3' : null),
  chestsBeforeHandingOver: true,
  place: (level) => level - LAST_PICTURE_LEVEL - 1,
};

/** The text levels' questions again, in any order and without end. */
export const endlessLevels: Mode<TriviaQuestion> = {
  ...cards,
  place: (_level, random) => whole(random, 1, ENDLESS_FROM - LAST_PICTURE_LEVEL),
};

export const LAST_TALL_STORY = 308;
/** The last level whose picture may be real. Later ones are all fake, and a wrong verdict mostly passes. */
const LAST_STRICT_LEVEL = 83;
/** The chance that a wrong verdict passes as right on those later levels. */
const PASSES = 0.75;

/** One picture that is real or fake. */
export const realOrFake: Mode<Verdict> = {
  tries: 1,
  counter: 'roundCases',
  // After the last story the first one comes again. A higher stored number opens a random story.
  handsOverTo: (stored) => (stored === LAST_TALL_STORY + 1 ? 'GameTrue' : null),
  firstLevel: (stored, random) => (stored > LAST_TALL_STORY + 1 ? whole(random, 1, LAST_TALL_STORY) : stored),
  place: (level) => level,
  isRight: ({ ans }, verdict, level, random) =>
    (level > LAST_STRICT_LEVEL && random() < PASSES) || ans === verdict,
  levelAfter: (won, stored) => (won === LAST_TALL_STORY && stored > LAST_TALL_STORY ? 1 : won + 1),
  storedAfter: (stored, next) => (stored > LAST_TALL_STORY ? stored + 1 : next),
};
