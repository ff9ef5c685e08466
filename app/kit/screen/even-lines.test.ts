import type Phaser from 'phaser';
import { expect, test } from 'vitest';
import { evenLines } from './even-lines.ts';

/** Breaks `words` into lines of at most `width` letters, all equally wide. */
function linesOf(words: string, width: number): string[] {
  let breakLines: (words: string) => string[] = () => [];
  const text = {
    style: { wordWrapWidth: width },
    basicWordWrap: (line: string, _context: unknown, room: number) =>
      line.split(' ').reduce((lines, word) => {
        const last = lines.slice(lines.lastIndexOf('\n') + 1);
        return `${lines}${last.length + 1 + word.length > room ? '\n' : ' '}${word}`;
      }),
    setWordWrapCallback: (own: typeof breakLines) => {
      breakLines = own;
    },
  };
  evenLines(text as unknown as Phaser.GameObjects.Text, width);
  return breakLines(words);
}

test.each([
  ['One two three four five', 20, ['One two three', 'four five']],
  ['What is left of the unhappy nymph Echo?', 30, ['What is left of', 'the unhappy nymph Echo?']],
  ['Какая из этих букв в «Эрудите» дорогая?', 30, ['Какая из этих букв', 'в «Эрудите» дорогая?']],
  ['Какую сестру Пётр I отправил в монастырь?', 30, ['Какую сестру Пётр I', 'отправил в монастырь?']],
  [
    'Какое судно по-тамильски — «связанные брёвна»?',
    30,
    ['Какое судно по-тамильски —', '«связанные брёвна»?'],
  ],
  // Here the article can only stay with its word on a third line.
  ['What is left of the unhappy nymph Echo?', 19, ['What is left of the', 'unhappy nymph Echo?']],
])('"%s" in lines of at most %i letters', (words, width, lines) => {
  expect(linesOf(words, width)).toEqual(lines);
});
