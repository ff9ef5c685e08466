// The languages that the farm speaks. English and Russian come with the page, since the settings offer them
// and the player may be without a connection then. Each of the others is loaded when it is first spoken.
import { codeOf } from '../../kit/rules/language.ts';
import * as english from './en.ts';
import * as russian from './ru.ts';
import type { TextTable } from './text-table.ts';

export interface Language {
  texts: TextTable;
  /** The signs for the days, hours, minutes and seconds of a countdown. */
  timeUnits: Record<'d' | 'h' | 'm' | 's', string>;
}

const indonesian = () => import('./id.ts');

/** Loads the texts of each language, by the code that devices use. */
export const languages: Readonly<Record<string, () => Promise<Language>>> = {
  ar: () => import('./ar.ts'),
  de: () => import('./de.ts'),
  en: async () => english,
  es: () => import('./es.ts'),
  fr: () => import('./fr.ts'),
  id: indonesian,
  in: indonesian,
  it: () => import('./it.ts'),
  ja: () => import('./ja.ts'),
  ko: () => import('./ko.ts'),
  ms: () => import('./ms.ts'),
  pl: () => import('./pl.ts'),
  pt: () => import('./pt.ts'),
  ru: async () => russian,
  th: () => import('./th.ts'),
  tr: () => import('./tr.ts'),
  vi: () => import('./vi.ts'),
  zh: () => import('./zh.ts'),
};

/** Languages whose letters the farm's font lacks. The art workshop makes a font file for each of them. */
export const OWN_LETTERS = ['ar', 'ja', 'ko', 'th', 'zh'] as const;

/** Languages that the farm doesn't speak. On `THEIR_PLATFORMS` their players get Russian, which they read. */
const READ_RUSSIAN = ['be', 'uk', 'kz'];
const THEIR_PLATFORMS = ['android', 'ios', 'poki', 'yandex'];
const RUSSIAN_PLATFORMS = ['okDesktop', 'okInstant', 'vkDesktop', 'vkDirect'];

/** The language code of a device's tag such as "pt-BR"; it may be one that the farm doesn't speak. */
export function codeFor(deviceTag: string, platform: string): string {
  const code = codeOf(deviceTag);
  if (RUSSIAN_PLATFORMS.includes(platform)) return 'ru';
  return THEIR_PLATFORMS.includes(platform) && READ_RUSSIAN.includes(code) ? 'ru' : code;
}
