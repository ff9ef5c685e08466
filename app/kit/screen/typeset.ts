// Sets texts in languages whose lines the engine alone would break, order or cut off wrongly.
import type Phaser from 'phaser';
import { narrowest } from './even-lines.ts';

interface Manner {
  /** The letters that reach highest and lowest: the engine measures the height of a line by them. */
  tallest?: string;
  /** Change of the space between lines, in pixels: the lowest letters seldom stand over the highest. */
  spacing?: number;
  /**
   * Whether lines are broken here, not by the engine: the words have no blanks
   * between them, or run from right to left.
   */
  breaksItself?: boolean;
  /** Whether the words run from right to left. */
  fromTheRight?: boolean;
}

const MANNERS: Record<string, Manner> = {
  ar: { tallest: 'اًإي', spacing: -6, breaksItself: true, fromTheRight: true },
  ja: { breaksItself: true },
  th: { tallest: 'ปี้ญู', spacing: -6, breaksItself: true },
  vi: { tallest: 'Ểợ' },
  zh: { breaksItself: true },
};

/** Gives a text the line height, line breaks and direction of the page's language. */
export function typeset(text: Phaser.GameObjects.Text): Phaser.GameObjects.Text {
  const language = document.documentElement.lang;
  const manner = MANNERS[language];
  if (!manner) return text;
  const { style } = text;
  const { tallest = '', spacing = 0, breaksItself, fromTheRight } = manner;
  style.testString += tallest;
  text.lineSpacing += spacing;
  if (fromTheRight && style.align === 'left') style.align = 'right';
  if (breaksItself) {
    style.wordWrapCallback = (words: string) => {
      const widthOf = (line: string) => text.context.measureText(line).width;
      const room = style.wordWrapWidth ?? Number.POSITIVE_INFINITY;
      const lines = words.split('\n').flatMap((line) => fillEvenly(room, pieces(line, language), widthOf));
      return fromTheRight ? lines.map(turned) : lines;
    };
  }
  return style.update(true);
}

/**
 * Keeps signs and numbers in place among Arabic words, and a plus on the left of its number. A number alone,
 * such as "+1.2k", stays as it is.
 */
const turned = (line: string): string =>
  /\p{Script=Arabic}/u.test(line) ? `\u202b${line.replace(/\+(?=\d)/g, '\u200e+')}\u202c` : line;

/** Signs that never begin a line. */
const CLOSING = /^[\p{Pe}\p{Pf}\p{Po}ー々ๆ\s]/u;
/** Signs that never end a line, and numbers: each stays with what it counts. */
const OPENING = /([\p{Ps}\p{Pi}\p{S}]|\d\s*)$/u;

/** Splits a line into pieces that must not be broken. */
export function pieces(line: string, language: string): string[] {
  const together: string[] = [];
  for (const word of wordsIn(line, language)) {
    const last = together.at(-1);
    if (last !== undefined && (CLOSING.test(word) || OPENING.test(last)))
      together[together.length - 1] = last + word;
    else together.push(word);
  }
  return together;
}

/** Finds the words of a line, also where there are no blanks between them. */
function wordsIn(line: string, language: string): string[] {
  // Chrome has `Segmenter` since 87, Firefox since 125.
  if (!Intl.Segmenter) return line.match(SYLLABLES) ?? [];
  const words = new Intl.Segmenter(language, { granularity: 'word' }).segment(line);
  return [...words].map(({ segment }) => segment);
}

/** Each ends after blanks, or before a sign, a Chinese or Japanese letter, or the vowel that begins a Thai syllable. */
const SYLLABLES = /.+?(\s+|(?=[\p{P}\p{S}\p{Script=Han}\p{Script=Hiragana}เ-ไ]|$))/gu;

/** Puts the pieces on as few lines as the room allows, and makes these about equally long. */
function fillEvenly(room: number, parts: string[], widthOf: (line: string) => number): string[] {
  const filled = (width: number) => fill(width, parts, widthOf);
  const widest = filled(room);
  if (widest.length === 1) return widest;
  return filled(narrowest(room, (less) => filled(less).length === widest.length));
}

/** Puts as many pieces on each line as it has room for, but at least one. */
function fill(room: number, parts: string[], widthOf: (line: string) => number): string[] {
  const lines = [''];
  for (const part of parts) {
    const line = lines.at(-1)!;
    if (line && widthOf((line + part).trimEnd()) > room) lines.push(part);
    else lines[lines.length - 1] = line + part;
  }
  return lines.map((line) => line.trim());
}
