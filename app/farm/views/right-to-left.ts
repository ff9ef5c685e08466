// Arabic on the screen: the framework's own way from right to left knows no centred lines.
import type Phaser from 'phaser';

const [FROM_THE_RIGHT, END] = ['\u202b', '\u202c'];

/** Each line reads from right to left, with its signs and numbers, and stands where `align` puts it. */
export function readRightToLeft(text: Phaser.GameObjects.Text): Phaser.GameObjects.Text {
  return text.setWordWrapCallback((words: string) => {
    const { wordWrapWidth } = text.style;
    const lines = wordWrapWidth ? text.basicWordWrap(words, text.context, wordWrapWidth) : words;
    return lines.split('\n').map((line) => FROM_THE_RIGHT + line + END);
  });
}
