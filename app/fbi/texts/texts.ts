// The brain-teaser's texts in the player's language.
import { spokenIn } from '../../kit/rules/language.ts';
import { de } from './de.ts';
import { en } from './en.ts';
import { es } from './es.ts';
import { fr } from './fr.ts';
import { it } from './it.ts';
import { pt } from './pt.ts';
import { ru } from './ru.ts';
import { SIGNS, type Signs } from './signs.ts';

export type Texts = typeof en;

/** By language code. Belarusian and Ukrainian players read Russian; without a table it is English. */
const TABLES = { de, en, es, fr, it, pt, ru, be: ru, uk: ru };

export const Lang = {
  /** The player's own language, such as "uk", even when its texts come from another language's table. */
  code: 'en',
  str: en,
  signs: SIGNS.en,

  reloadLang(code: string): void {
    Lang.code = code;
    Lang.str = spokenIn<Texts>(TABLES, code);
    Lang.signs = spokenIn<Signs>(SIGNS, code);
  },
};
