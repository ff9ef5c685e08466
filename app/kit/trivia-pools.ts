// The four trivia pools, `ru1` to `ru4` and `en1` to `en4`.
import { loadBank, type TriviaQuestion } from './banks.ts';
import type { Language } from './language.ts';
import type { TriviaPools } from './trivia-draw.ts';

/** Asking for them again costs nothing. */
export async function loadTriviaPools(language: Language): Promise<TriviaPools> {
  const load = (grade: number) => loadBank<TriviaQuestion>(`${language}${grade}`);
  const [vonkel, easy, medium, hard] = await Promise.all([load(1), load(2), load(3), load(4)]);
  return { vonkel, easy, medium, hard };
}
