// A word of the question that can be taken off the board.
import type Phaser from 'phaser';
import { sizeOf } from '../../../kit/screen/fit-words.ts';
import { BLACK } from '../../views/lettering.ts';
import type { Level, Thing } from '../level.ts';

export interface WordPlan {
  /** Where the word belongs. */
  onto: Thing;
  /** It has got there, and is gone. */
  onArrival: () => void;
}

export interface QuestionWord {
  /** Goes to its place by itself, and is gone. */
  fly(x: number, y: number, then: () => void): void;
}

/** Below this line the word lies on light ground. */
const OFF_THE_BOARD = 180;
/** No line breaks here. */
const GAP = '\u00A0';

/** The word can be dragged; away from its place it stays where it was let go. */
export function questionWord(level: Level, { onto, onArrival }: WordPlan): QuestionWord {
  const word = looseWord(level);
  const arrive = (act: () => void) => {
    word.destroy();
    act();
  };
  level.drag(word, {
    moves: () => darkenOffTheBoard(word),
    drops: () => level.meets(word, onto) && arrive(onArrival),
  });
  return {
    fly(x, y, act) {
      word.disableInteractive().setColor(BLACK);
      level.move(word, 1000, { x, y, onEnd: () => arrive(act) });
    },
  };
}

/** White letters can't be read on the light ground. */
export function darkenOffTheBoard(word: Phaser.GameObjects.Text): void {
  if (word.y > OFF_THE_BOARD) word.setColor(BLACK);
}

/** Writes the puzzle's second text into the gap that the question leaves for it, marked by an asterisk. */
export function looseWord(level: Level): Phaser.GameObjects.Text {
  const { question } = level;
  const text = level.text('Q2');
  level.say(level.text('Q').replace('*', text));
  const size = sizeOf(question);
  const lines = question.text.split('\n');
  const row = lines.findIndex((line) => line.includes(text));
  const [before = '', after = ''] = (lines[row] ?? text).split(text);
  const width = (part: string) => question.context.measureText(part).width;
  question.style.syncFont(question.canvas, question.context);
  lines[row] = before + GAP.repeat(Math.round(width(text) / width(GAP))) + after;
  const lineHeight = (question.height - question.lineSpacing * (lines.length - 1)) / lines.length;
  const x = question.x + (width(before) - width(after)) / 2;
  const y = question.y + (row - (lines.length - 1) / 2) * (lineHeight + question.lineSpacing);
  question.setText(lines.join('\n'));
  return level.write(x, y, text, size).setName('lvlQDeskTxt2');
}
