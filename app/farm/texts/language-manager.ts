// Which language the farm speaks, and all its words. A screen reads those of its module at the module's own path:
// `language.texts.game.popup.popupSeeds.title`.
import type { Speech } from '../../kit/page/letters.ts';
import { spokenIn } from '../../kit/rules/language.ts';
import { codeFor, type Language, languages, OWN_LETTERS } from './languages.ts';

export class LanguageManager {
  /** As the device tells it: also a language that the farm doesn't speak, and then the words are English. */
  languageCode = '';
  /** There from the first `setLanguage` on. */
  texts!: Language['texts'];
  timeUnits!: Language['timeUnits'];

  /** Speaks the device's language, or English where its words can't be had. */
  async setLanguage(deviceTag = navigator.language, platform = 'web'): Promise<void> {
    await this.changeLanguageByCode(codeFor(deviceTag, platform)).catch(() =>
      this.changeLanguageByCode('en'),
    );
  }

  getCode(): string {
    return this.languageCode;
  }

  /** What the farm's font has to write. */
  get speech(): Speech {
    const { languageCode: code, texts, timeUnits } = this;
    const letters = OWN_LETTERS.find((own) => own === code);
    return {
      code,
      words: JSON.stringify([texts, timeUnits]),
      letters: letters && `letters/${letters}.woff2`,
    };
  }

  /** Everything stays as it is until the new words are there. */
  async changeLanguageByCode(code: string): Promise<void> {
    const { texts, timeUnits } = await spokenIn(languages, code)();
    this.languageCode = code;
    this.texts = texts;
    this.timeUnits = timeUnits;
  }
}
