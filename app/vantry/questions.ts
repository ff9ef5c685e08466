// The round's questions in the language of the page.
import type { TriviaPools } from '../kit/trivia-draw.ts';
import { loadTriviaPools } from '../kit/trivia-pools.ts';
import { LangData } from './texts.ts';

export const setQustionsDb = (): Promise<TriviaPools> =>
  loadTriviaPools(LangData.lang === 'Ru' ? 'ru' : 'en');
