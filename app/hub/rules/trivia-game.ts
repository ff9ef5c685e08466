// A game of the bonus trivia: fifteen questions, a point for each that is answered right at the first tap.
import type { TriviaQuestion } from '../../kit/questions/banks.ts';
import { drawQuestion, LAST_STEP, type TriviaPools } from '../../kit/questions/trivia-draw.ts';
import type { Random } from '../../kit/rules/chance.ts';

export class TriviaGame {
  step = 1;
  points = 0;
  private question!: TriviaQuestion;
  private wrongTaps = 0;

  constructor(
    private readonly pools: TriviaPools,
    private readonly random: Random,
  ) {}

  get over(): boolean {
    return this.step > LAST_STEP;
  }

  /** Draws the question of this step. */
  ask(): TriviaQuestion {
    this.question = drawQuestion(this.step, this.pools, this.random);
    this.wrongTaps = 0;
    return this.question;
  }

  /** Takes an answer from 1 to 4. Only the right one leads to the next step. */
  answer(chosen: number): 'wrong' | 'right' | 'point' {
    if (chosen !== this.question.otv) {
      this.wrongTaps += 1;
      return 'wrong';
    }
    this.step += 1;
    if (this.wrongTaps > 0) return 'right';
    this.points += 1;
    return 'point';
  }
}
