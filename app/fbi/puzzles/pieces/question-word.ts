// A word of the question that the player can drag out of it.
import type Phaser from 'phaser';
import { sizeOf } from '../../../kit/screen/fit-words.ts';
import { BLACK } from '../../views/lettering.ts';
import { FOR_THUMBS, type Level, type Thing } from '../level.ts';

export interface WordPlan {
  /** The thing that the word has to be dropped on. */
  onto: Thing;
  /** Called when the word was dropped there; the word itself is then gone. */
  onArrival: () => void;
}

export interface QuestionWord {
  /** Moves the word to a place by itself, removes it there, and calls `then`. */
  fly(x: number, y: number, then: () => void): void;
}

/** Below this height the word lies on light ground. */
const OFF_THE_BOARD = 180;
/** A space at which no line breaks. */
const GAP = '\u00A0';

/** Lets the player drag the question's loose word. Dropped anywhere but on `onto`, it stays there. */
export function questionWord(level: Level, { onto, onArrival }: WordPlan): QuestionWord {
  const word = looseWord(level);
  const arrive = (act: () => void) => {
    word.destroy();
    act();
  };
  const acts = {
    moves: () => darkenOffTheBoard(word),
    drops: () => level.meets(word, onto) && arrive(onArrival),
  };
  level.drag(word, acts, FOR_THUMBS);
  return {
    fly(x, y, act) {
      word.disableInteractive().setColor(BLACK);
      level.move(word, 1000, { x, y, onEnd: () => arrive(act) });
    },
  };
}

/** Turns the word's white letters black where the ground is light. */
export function darkenOffTheBoard(word: Phaser.GameObjects.Text): void {
  if (word.y > OFF_THE_BOARD) word.setColor(BLACK);
}

/** Writes the question, and its text `Q2` as a thing of its own in the gap that the asterisk marks. */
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
