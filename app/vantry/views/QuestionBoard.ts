// The question on its panel, and the four answers on theirs.
import type Phaser from 'phaser';
import { evenLines } from '../../kit/screen/even-lines.ts';
import { pop, pulse, shake } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { AnswerFace } from '../rules/stage.ts';
import { ANSWER, QUESTION } from './lettering.ts';

const FACES: Record<AnswerFace, string> = { plain: '0', right: '1', selected: '2', wrong: '4' };
/** x of the panels while a question shows. They can slide away from there; the texts never do. */
export const SHOWN_X = 108;
const ANSWERS = [
  { x: 183, y: 441 },
  { x: 561, y: 441 },
  { x: 183, y: 503 },
  { x: 561, y: 503 },
];
const NOD = { peak: 1.05, each: 100, beats: 1 };
/** Lines of a text higher than this move closer together. */
const HIGH = 70;

export class QuestionBoard {
  /** The panels, which slide aside for the ladder. */
  readonly questionGroup: Phaser.GameObjects.Container;
  private readonly question: Phaser.GameObjects.Text;
  private readonly answers: { desk: Phaser.GameObjects.Image; text: Phaser.GameObjects.Text }[];

  constructor(state: State, panel: Phaser.GameObjects.Container, onAnswer: (answer: number) => void) {
    const desk = state.add.image(372, 352, 'gameAssets', 'questionDesk.png');
    this.question = state.write(SHOWN_X + 372, 347, '', QUESTION).setOrigin(0.5);
    this.answers = ANSWERS.map(({ x, y }, i) => {
      const picture = state.add.image(x, y, 'answerDesk', FACES.plain);
      return {
        desk: tap(picture, `answerDesk${i + 1}`, () => onAnswer(i + 1), { margin: 4 }),
        text: state.write(SHOWN_X + x, y - 4, '', ANSWER).setOrigin(0.5),
      };
    });
    this.questionGroup = state.add.container(0, 0, [desk, ...this.answers.map((answer) => answer.desk)]);
    panel.add([this.questionGroup, this.question, ...this.answers.map(({ text }) => text)]);
    this.enableAnswers([]);
  }

  /** Writes a question. Its height is measured with the line spacing of the question before it. */
  ask(question: string): void {
    evenLines(this.question.setText(question), QUESTION.wordWrap.width);
    this.question.setLineSpacing(this.question.height < HIGH ? 0 : -6);
  }

  clear(): void {
    this.question.setText('');
    for (const { text } of this.answers) text.setText('');
  }

  showAnswer(answer: number, caption: string): void {
    pop(this.answers[answer - 1]!.text.setText(caption), { from: 0.5, peak: 1.1 });
  }

  mark(answer: number, face: AnswerFace): void {
    const { desk, text } = this.answers[answer - 1]!;
    desk.setFrame(FACES[face]);
    for (const part of [desk, text]) {
      if (face === 'wrong') shake(part);
      else if (face !== 'plain') pulse(part, NOD);
    }
  }

  enableAnswers(answers: readonly number[]): void {
    for (const [i, { desk }] of this.answers.entries()) {
      if (answers.includes(i + 1)) desk.setInteractive();
      else desk.disableInteractive();
    }
  }
}
