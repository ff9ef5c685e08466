// Which language a player reads.

export type Language = 'ru' | 'en';

/** Russian where the first part of the device's language tag is in the page's list, else English. */
export function languageOf(deviceTag: string, readsRussian: readonly string[]): Language {
  return readsRussian.includes(deviceTag.split('-')[0] ?? '') ? 'ru' : 'en';
}
