// The bonus trivia's question with its four answers, the count of questions, and the meter of points.
import type Phaser from 'phaser';
import { evenLines } from '../../kit/screen/even-lines.ts';
import { holdInMiddle, pop, pulse, shake } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { ANSWER, QUESTION, QUESTION_COUNT } from './lettering.ts';
import { PASSED } from './tints.ts';

interface Pose {
  x: number;
  y: number;
  scale: number;
}

type Spot = readonly [x: number, y: number];

const ANSWERS: readonly { button: Spot; text: Spot }[] = [
  { button: [55, 612], text: [272, 649] },
  { button: [55, 694], text: [272, 732] },
  { button: [55, 776], text: [272, 814] },
  { button: [55, 858], text: [272, 897] },
];
/** A point's flight from its answer to the meter: how long it takes, and its scale at both ends. */
const FLIGHT = { ms: 420, from: 2.4, to: 1.4 };
const LEAP = { peak: 1.22, each: 110, beats: 1 };
/** In the end the points leave the meter one by one, and lie down in rows where the questions were. */
const HARVEST = { after: 350, each: 150, inRow: 5, x: 272, y: 476, wide: 86, high: 62, size: 1.8 };
const NOD = { peak: 1.06, each: 120, beats: 1 };
const FACE = { neutral: '0', right: '1', wrong: '2' };
/** Number of the empty meter's frame. Each point lowers the number by one. */
const EMPTY_METER = 30;

/** `LARGE` is for questions. `SMALL` is for the rules, which are longer. */
const LARGE = { size: 32, y: 478 };
const SMALL = { size: 22, y: 480 };
/** A question higher than this has several lines, which move closer together. */
const ONE_LINE = 70;

export class TriviaBoard {
  private readonly meter: Phaser.GameObjects.Image;
  /** The tab that the count stands on. */
  private readonly tab: Phaser.GameObjects.Image;
  private readonly count: Phaser.GameObjects.Text;
  private readonly question: Phaser.GameObjects.Text;
  private readonly answers: { button: Phaser.GameObjects.Image; text: Phaser.GameObjects.Text }[];

  constructor(
    private readonly state: State,
    private readonly panel: Phaser.GameObjects.Container,
    onAnswer: (number: number) => void,
  ) {
    const picture = (x: number, y: number, key: string) => state.add.image(x, y, key).setOrigin(0);
    this.meter = holdInMiddle(picture(36, 224, 'win_energy'));
    this.tab = picture(189, 325, 'bank');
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
    panel.add([this.meter, this.tab, desk, ...buttons, this.count, this.question, ...texts]);
    this.meter.setFrame(String(EMPTY_METER));
    this.clear();
  }

  /** Shows a new point: the meter counts it at once, and leaps when the bolt arrives from the answer. */
  score(points: number, answer: number): void {
    this.meter.setFrame(String(EMPTY_METER - points));
    const { x, y } = this.answers[answer - 1]!.button;
    this.fly({ x, y, scale: FLIGHT.from }, { x: this.meter.x, y: this.meter.y, scale: FLIGHT.to }, (bolt) => {
      bolt.destroy();
      pulse(this.meter, LEAP);
    });
  }

  /** Makes a bolt for each point spring out of the meter. */
  harvest(points: number): void {
    const { after, each, inRow, wide, high, size } = HARVEST;
    const rows = Math.ceil(points / inRow);
    for (let i = 0; i < points; i++) {
      const row = Math.floor(i / inRow);
      const inThisRow = Math.min(inRow, points - row * inRow);
      const x = HARVEST.x + ((i % inRow) - (inThisRow - 1) / 2) * wide;
      const y = HARVEST.y + (row - (rows - 1) / 2) * high;
      this.state.later(after + i * each, () => {
        pulse(this.meter, NOD);
        const { x: fromX, y: fromY } = this.meter;
        this.fly({ x: fromX, y: fromY, scale: 1 }, { x, y, scale: size }, (bolt) => pulse(bolt, LEAP));
      });
    }
  }

  /** Lets a bolt fly in an arc: first up, then across. */
  private fly(from: Pose, to: Pose, onEnd: (bolt: Phaser.GameObjects.Image) => void): void {
    const bolt = this.state.add.image(from.x, from.y, 'energy_prize').setScale(from.scale);
    this.panel.add(bolt);
    this.state.tweens.add({
      targets: bolt,
      x: { value: to.x, ease: 'Sine.easeIn' },
      y: { value: to.y, ease: to.y < from.y ? 'Sine.easeOut' : 'Back.easeIn' },
      scale: to.scale,
      angle: { from: -25, to: 0 },
      duration: FLIGHT.ms,
      onComplete: () => onEnd(bolt),
    });
  }

  /** Writes on the tab above the question. Without words the tab is gone, too. */
  private label(words: string): void {
    this.count.setText(words);
    this.tab.setVisible(words.trim() !== '');
  }

  /** Takes the last question away; four empty buttons wait for the next. */
  clear(count = ' '): void {
    this.label(count);
    this.question.setText('');
    for (const { button, text } of this.answers) {
      button.setFrame(FACE.neutral).clearTint().disableInteractive();
      text.setText('').clearTint();
    }
  }

  ask(question: string): void {
    this.question.setFontSize(LARGE.size).setY(LARGE.y).setLineSpacing(0).setText(question);
    if (this.question.height >= ONE_LINE) this.question.setLineSpacing(-6);
    evenLines(this.question, QUESTION.wordWrap.width);
  }

  /** Shows the rules of the game in the question's place. */
  explain(heading: string, rules: string): void {
    this.label(heading);
    this.question.setFontSize(SMALL.size).setY(SMALL.y).setText(rules);
    evenLines(this.question, QUESTION.wordWrap.width);
  }

  showAnswer(number: number, text: string): void {
    pop(this.answers[number - 1]!.text.setText(text), { from: 0.5, peak: 1.1 });
  }

  showAnswers(visible: boolean): void {
    for (const { button } of this.answers) button.setVisible(visible);
  }

  /** Switches the answer buttons on or off. */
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
    if (face === 'right') this.dimOthers(button);
  }

  private dimOthers(right: Phaser.GameObjects.Image): void {
    for (const { button, text } of this.answers) {
      if (button === right) continue;
      button.setTint(PASSED);
      text.setTint(PASSED);
    }
  }
}
