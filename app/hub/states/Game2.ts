// Text levels: four words to choose from, written large over a background.
import type { TriviaQuestion } from '../../kit/questions/banks.ts';
import { oneOf } from '../../kit/rules/chance.ts';
import { textBackground } from '../assets.ts';
import { textLevels } from '../rules/modes.ts';
import type { Mode, Turn } from '../rules/quiz.ts';
import { anyBackground, GlobalSettings } from '../session.ts';
import { PRAISE } from '../texts.ts';
import { ANSWER_STROKES } from '../views/lettering.ts';
import { openNotice } from '../views/notice.ts';
import type { WinWords } from '../views/win-popup.ts';
import { CardsState } from './CardsState.ts';

export class Game2 extends CardsState {
  protected readonly bank = 'db2';

  protected mode(): Mode<TriviaQuestion> {
    return textLevels;
  }

  protected pictureOf() {
    const background = textBackground(GlobalSettings.nextBackground);
    GlobalSettings.nextBackground = anyBackground();
    return background;
  }

  protected override stroke(): string {
    return oneOf(Math.random, ANSWER_STROKES);
  }

  protected override winWords(question: TriviaQuestion): WinWords {
    const answers = [question.ot_1, question.ot_2, question.ot_3, question.ot_4];
    return {
      title: this.texts.level(question.id),
      body: oneOf(Math.random, PRAISE)(answers[question.otv - 1]!),
    };
  }

  protected farmRoad() {
    return () => this.goToFarmPage();
  }

  protected override handOver(state: Turn): void {
    if (state === 'Game3') this.rateGames();
    else super.handOver(state);
  }

  /** Tells that all levels are done. From then on `Game3` asks the questions in any order. */
  private rateGames(): void {
    const playOn = () => this.page.go('Game3');
    this.cover(openNotice(this, this.texts.allLevels, { go: playOn, close: playOn }));
  }
}
