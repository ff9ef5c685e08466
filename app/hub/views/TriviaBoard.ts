// The bonus trivia's question with its four answers, the count of questions above it, and the meter of points.
import type Phaser from 'phaser';
import { evenLines } from '../../kit/screen/even-lines.ts';
import { holdInMiddle, pop, pulse, shake } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { ANSWER, QUESTION, QUESTION_COUNT } from './lettering.ts';

type Spot = readonly [x: number, y: number];

const ANSWERS: readonly { button: Spot; text: Spot }[] = [
  { button: [55, 612], text: [272, 649] },
  { button: [55, 694], text: [272, 732] },
  { button: [55, 776], text: [272, 814] },
  { button: [55, 858], text: [272, 897] },
];
const NOD = { peak: 1.06, each: 120, beats: 1 };
const FACE = { neutral: '0', right: '1', wrong: '2' };
/** The meter's frame without any points; each point takes it one lower. */
const EMPTY_METER = 30;

/** A question stands a little higher and much larger than the rules. */
const LARGE = { size: 32, y: 478 };
const SMALL = { size: 22, y: 480 };
/** Lines of a text higher than this move closer together. */
const ONE_LINE = 70;

export class TriviaBoard {
  private readonly meter: Phaser.GameObjects.Image;
  private readonly count: Phaser.GameObjects.Text;
  private readonly question: Phaser.GameObjects.Text;
  private readonly answers: { button: Phaser.GameObjects.Image; text: Phaser.GameObjects.Text }[];

  constructor(state: State, panel: Phaser.GameObjects.Container, onAnswer: (number: number) => void) {
    const picture = (x: number, y: number, key: string) => state.add.image(x, y, key).setOrigin(0);
    this.meter = holdInMiddle(picture(36, 224, 'win_energy'));
    const plate = picture(189, 325, 'bank');
    const desk = picture(17, 363, 'question');
    this.count = state.write(274, 351, ' ', QUESTION_COUNT).setOrigin(0.5);
    this.question = state.write(272, LARGE.y, '', QUESTION).setOrigin(0.5);
    this.answers = ANSWERS.map(({ button, text }, i) => ({
      button: tap(holdInMiddle(picture(...button, 'answer')), `answerDesk${i + 1}`, () => onAnswer(i + 1), {
        on: 'press',
      }),
      text: state.write(...text, '', ANSWER).setOrigin(0.5),
    }));
    const [buttons, texts] = [this.answers.map(({ button }) => button), this.answers.map(({ text }) => text)];
    panel.add([this.meter, plate, desk, ...buttons, this.count, this.question, ...texts]);
    this.showPoints(0);
    this.clear();
  }

  showPoints(points: number): void {
    this.meter.setFrame(String(EMPTY_METER - points));
    if (points > 0) pulse(this.meter, NOD);
  }

  /** Takes the last question away; four empty buttons wait for the next. */
  clear(count = ' '): void {
    this.count.setText(count);
    this.question.setText('');
    for (const { button, text } of this.answers) {
      button.setFrame(FACE.neutral).disableInteractive();
      text.setText('');
    }
  }

  ask(question: string): void {
    this.question.setFontSize(LARGE.size).setY(LARGE.y).setLineSpacing(0).setText(question);
    if (this.question.height >= ONE_LINE) this.question.setLineSpacing(-6);
    evenLines(this.question, QUESTION.wordWrap.width);
  }

  /** The rules of the game, in the question's place. */
  explain(heading: string, rules: string): void {
    this.count.setText(heading);
    this.question.setFontSize(SMALL.size).setY(SMALL.y).setText(rules);
    evenLines(this.question, QUESTION.wordWrap.width);
  }

  showAnswer(number: number, text: string): void {
    pop(this.answers[number - 1]!.text.setText(text), { from: 0.5, peak: 1.1 });
  }

  showAnswers(visible: boolean): void {
    for (const { button } of this.answers) button.setVisible(visible);
  }

  /** From now on the player may answer, or no longer. */
  listen(on: boolean): void {
    for (const { button } of this.answers) {
      if (on) button.setInteractive();
      else button.disableInteractive();
    }
  }

  mark(number: number, face: 'right' | 'wrong'): void {
    const { button, text: words } = this.answers[number - 1]!;
    button.setFrame(FACE[face]).disableInteractive();
    for (const part of [button, words]) {
      if (face === 'right') pulse(part, NOD);
      else shake(part);
    }
  }
}
