// Which language a player reads.

export type Language = 'ru' | 'en';

/** Whose players read Russian, on most pages. */
const READ_RUSSIAN: readonly string[] = ['ru', 'be', 'uk', 'az', 'hy', 'ka'];

/** Russian where the first part of the device's language tag is in the list, else English. */
export function languageOf(deviceTag: string, readRussian = READ_RUSSIAN): Language {
  return readRussian.includes(deviceTag.split('-')[0] ?? '') ? 'ru' : 'en';
}
