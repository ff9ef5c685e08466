// The round's questions in the language of the page.
import { bindQuestions } from '../kit/questions/questions.ts';
import { POOLS, type TriviaPools } from '../kit/questions/trivia-draw.ts';
import { LangData } from './texts.ts';

export const setQustionsDb = (): Promise<TriviaPools> =>
  bindQuestions(LangData.lang === 'Ru' ? 'ru' : 'en', ...POOLS);
