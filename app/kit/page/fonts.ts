// Loads the letters that a page needs before it writes its first word.
import { builtName } from '../outside/release.ts';
import { settleWithTimeout } from '../outside/timeout.ts';

export interface Speech {
  /** The language's code, "th" for Thai. */
  code: string;
  /** All words that the page writes in this language. */
  words: string;
  /** A file with the letters that the page's font lacks, for example "letters/th.woff2". */
  letters?: string;
}

/** A Cyrillic and a Latin letter, to load both alphabets: a font file holds only one. */
const BOTH_ALPHABETS = 'Яg';

/** Loads the letters that a page's fonts need for its language, and tells the browser that language. */
export async function loadFonts(fonts: readonly string[], speech?: Speech): Promise<void> {
  if (speech) document.documentElement.lang = speech.code;
  await settleWithTimeout(Promise.all(fonts.map((font) => loadFont(font, speech))));
}

/**
 * Loads the parts of a font that the words need, and adds the file `speech.letters`. `font` is
 * written as in a style sheet: "700 21px Neucha".
 */
async function loadFont(font: string, speech?: Speech): Promise<void> {
  if (speech?.letters) {
    const [, weight, family = ''] = /^(?:(\S+) )?\S+px (.+)/.exec(font) ?? [];
    document.fonts.add(new FontFace(family, `url(${builtName(speech.letters)})`, { weight }));
  }
  await document.fonts.load(font, BOTH_ALPHABETS + (speech?.words ?? ''));
}
