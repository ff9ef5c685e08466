// Which language a player reads.

export type Language = 'ru' | 'en';

/** Whose players read Russian, on most pages. */
const READ_RUSSIAN: readonly string[] = ['ru', 'be', 'uk', 'az', 'hy', 'ka'];

/** A device's language without its country: "pt" of "pt-BR". */
export const codeOf = (deviceTag: string): string => deviceTag.split('-')[0] ?? '';

/** Russian where the device's language is in the list, else English. */
export function languageOf(deviceTag: string, readRussian = READ_RUSSIAN): Language {
  return readRussian.includes(codeOf(deviceTag)) ? 'ru' : 'en';
}

/**
 * For a page of many languages: what stands under the code in its list, else the English entry.
 *
 *   const texts = spokenIn({ en, ru, be: ru, uk: ru, de }, codeOf(navigator.language));
 */
export function spokenIn<Entry>(languages: Readonly<Record<string, Entry>>, code: string): Entry {
  return languages[Object.hasOwn(languages, code) ? code : 'en']!;
}
