// A level's question and its options: four captions, four pictures, or two captions under a picture.
import type Phaser from 'phaser';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { pop, popOut } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { captionSize, type LevelQuestion } from '../rules/question.ts';
import { showAnswers } from './answers.ts';
import { question as lettering } from './lettering.ts';

type Group = Phaser.GameObjects.Container;

/** Where the question's words stand, their letter size and their room, by the question's type. */
const WORDS = {
  1: { y: 240, size: 22, width: 430, height: 130 },
  2: { y: 202, size: 22, width: 430, height: 70 },
  3: { y: 202, size: 19, width: 500, height: 60 },
} as const;
const PICTURE = { x: 486, y: 318 };
/** The middles of four pictures, in reading order. */
const SLOTS = [
  { x: 363, y: 294 },
  { x: 609, y: 294 },
  { x: 363, y: 411 },
  { x: 609, y: 411 },
] as const;
const CARD = { width: 206, height: 112 };
const ARRIVES = { from: 0.9, peak: 1.03, up: 90, back: 60 };

export class QuestionBlock {
  private readonly block: Group;
  /** The things to tap, by the option's number. */
  private readonly options: Map<number, Group>;

  constructor(
    private readonly state: State,
    board: Group,
    asked: LevelQuestion,
    /** The options' numbers in reading order. */
    order: readonly number[],
    private readonly onAnswer: (answer: number) => void,
  ) {
    const { y, size, width, height } = WORDS[asked.type];
    const words = state.write(474, y, asked.question, lettering(size, width)).setOrigin(0.5);
    const pictured = asked.type === '3' ? this.showPicture(asked) : [];
    const options = asked.type === '2' ? this.layOut(asked, order) : this.caption(asked);
    this.options = new Map(order.map((option, place) => [option, options[place]!]));
    this.block = state.add.container(0, 0, [fitWords(words, { width, height }), ...pictured, ...options]);
    board.add(this.block);
    for (const option of options) pop(option, ARRIVES);
  }

  /** Removes a wrong option. */
  drop(answer: number): void {
    const option = this.options.get(answer)!;
    popOut(option, { onEnd: () => option.destroy() });
  }

  /** Where on the board an option stands. */
  placeOf(answer: number): { x: number; y: number } {
    return this.options.get(answer)!;
  }

  destroy(): void {
    this.block.destroy();
  }

  private caption({ type, answer1, answer2, answer3, answer4 }: LevelQuestion): Group[] {
    const { state, onAnswer } = this;
    if (type === '3') return showAnswers(state, { captions: [answer1, answer2], onAnswer });
    return showAnswers(state, {
      captions: [answer1, answer2, answer3, answer4],
      sizeOf: (caption) => captionSize(caption, 'round'),
      onAnswer,
    });
  }

  private showPicture({ picid }: LevelQuestion): Phaser.GameObjects.Image[] {
    const { x, y } = PICTURE;
    return ['gameQusBigFrame', `cardTypeThree${picid}`, 'gameQusBigFrameMask'].map((key) =>
      this.state.add.image(x, y, key),
    );
  }

  private layOut({ picid }: LevelQuestion, order: readonly number[]): Group[] {
    const { add } = this.state;
    return order.map((option, place) => {
      const { x, y } = SLOTS[place]!;
      const card = add
        .container(x, y, [
          add.image(0, 0, 'gameQusFrame'),
          add.image(0, 0, `cardTypeTwo${picid}`, String(option - 1)),
          add.image(0, 0, 'gameQusFrameMask'),
        ])
        .setSize(CARD.width, CARD.height);
      return tap(card, `questBtn${option}`, () => this.onAnswer(option));
    });
  }
}
