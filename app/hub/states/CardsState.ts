// Questions with four cards to choose from.
import type { TriviaQuestion } from '../../kit/questions/banks.ts';
import { Cards } from '../views/Cards.ts';
import type { WinWords } from '../views/win-popup.ts';
import { QuizModeState } from './QuizModeState.ts';

export abstract class CardsState extends QuizModeState<TriviaQuestion> {
  protected readonly plate = {
    picture: 'vop',
    crystals: [180, 224, 267, 310].map((x) => [x, 175] as const),
    y: 145,
    width: 400,
  };

  /** Outline colour of large answers on the pictures. Without it, none are written there. */
  protected stroke(): string | undefined {
    return undefined;
  }

  protected wordsOf({ vo }: TriviaQuestion): string {
    return vo;
  }

  protected layOut({ ot_1, ot_2, ot_3, ot_4, otv }: TriviaQuestion, picture: string): Cards {
    const look = { picture, captions: [ot_1, ot_2, ot_3, ot_4], right: otv, stroke: this.stroke() };
    return new Cards(this, this.panel, { ...look, marks: this.marks }, (card) => this.currentQuess(card));
  }

  protected winWords({ id, otvetTrue = '' }: TriviaQuestion): WinWords {
    return { title: this.texts.level(id), body: otvetTrue };
  }
}
