// The round's questions in the language of the page.
import { loadBank, type TriviaQuestion } from '../kit/banks.ts';
import type { TriviaPools } from '../kit/trivia-draw.ts';
import { LangData } from './texts.ts';

const POOLS = {
  Ru: { vonkel: 'ru1', easy: 'ru2', medium: 'ru3', hard: 'ru4' },
  En: { vonkel: 'en1', easy: 'en2', medium: 'en3', hard: 'en4' },
} as const;

/** Kept once the pools of the current language are there; fetching them again costs nothing. */
export async function setQustionsDb(): Promise<TriviaPools> {
  const names = Object.entries(POOLS[LangData.lang]);
  const pools = await Promise.all(
    names.map(async ([pool, bank]) => [pool, await loadBank<TriviaQuestion>(bank)]),
  );
  return Object.fromEntries(pools) as TriviaPools;
}
