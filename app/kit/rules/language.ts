// Localisation: finds the language that a player reads, and the texts in it.

export type Language = 'ru' | 'en';

/** Languages whose speakers read Russian texts, on most pages. */
const READ_RUSSIAN: readonly string[] = ['ru', 'be', 'uk', 'az', 'hy', 'ka'];

/** A device's language without its country: "pt" of "pt-BR". */
export const codeOf = (deviceTag: string): string => deviceTag.split('-')[0] ?? '';

/** Returns Russian if the device's language is in the list, else English. */
export function languageOf(deviceTag: string, readRussian = READ_RUSSIAN): Language {
  return readRussian.includes(codeOf(deviceTag)) ? 'ru' : 'en';
}

/**
 * Returns the entry for a language code, or the English one: for pages in many languages.
 *
 *   const texts = spokenIn({ en, ru, be: ru, uk: ru, de }, codeOf(navigator.language));
 */
export function spokenIn<Entry>(languages: Readonly<Record<string, Entry>>, code: string): Entry {
  return languages[Object.keys(languages).includes(code) ? code : 'en']!;
}
