// The letters that a page writes with are there before its first word.
import { patiently } from '../outside/replies.ts';

export interface Speech {
  /** The language's code, "th" for Thai. */
  code: string;
  /** All that the page says in it. */
  words: string;
  /** A file with the letters that the page's font lacks, for example "letters/th.woff2". */
  letters?: string;
}

/** Both alphabets are asked for: a font file holds only one of them. */
const BOTH_ALPHABETS = 'Яg';

/** From now on the page speaks so: its fonts bring what they need for it. */
export async function speak(fonts: readonly string[], speech?: Speech): Promise<void> {
  if (speech) document.documentElement.lang = speech.code;
  await patiently(Promise.all(fonts.map((font) => fetchLetters(font, speech))));
}

/** Fetches the parts of a font that the words need; further letters join it. The font is told as in a style sheet. */
async function fetchLetters(font: string, speech?: Speech): Promise<void> {
  if (speech?.letters) {
    const [, weight, family = ''] = /^(?:(\S+) )?\S+px (.+)/.exec(font) ?? [];
    document.fonts.add(new FontFace(family, `url(${speech.letters})`, { weight }));
  }
  await document.fonts.load(font, BOTH_ALPHABETS + (speech?.words ?? ''));
}
