// The language that the farm speaks, and all its words. A view finds its words at the path of its module:
// `language.texts.game.popup.popupSeeds.title`.
import type { Speech } from '../../kit/page/fonts.ts';
import { spokenIn } from '../../kit/rules/language.ts';
import { codeFor, type Language, languages, OWN_LETTERS } from './languages.ts';

export class LanguageManager {
  /** The chosen language or the device's. The farm may not speak it: then the words are English. */
  languageCode = '';
  /** Set by the first `setLanguage`. */
  texts!: Language['texts'];
  timeUnits!: Language['timeUnits'];

  /** Speaks the device's language, or English if its words can't be loaded. */
  async setLanguage(deviceTag = navigator.language, platform = 'web'): Promise<void> {
    await this.changeLanguageByCode(codeFor(deviceTag, platform)).catch(() =>
      this.changeLanguageByCode('en'),
    );
  }

  getCode(): string {
    return this.languageCode;
  }

  /** All that the farm's font has to write. */
  get speech(): Speech {
    const { languageCode: code, texts, timeUnits } = this;
    const letters = OWN_LETTERS.find((own) => own === code);
    return {
      code,
      words: JSON.stringify([texts, timeUnits]),
      letters: letters && `letters/${letters}.woff2`,
    };
  }

  /** Speaks another language. Everything stays as it is until its words are loaded. */
  async changeLanguageByCode(code: string): Promise<void> {
    const { texts, timeUnits } = await spokenIn(languages, code)();
    this.languageCode = code;
    this.texts = texts;
    this.timeUnits = timeUnits;
  }
}
