// Endless levels: the text levels' questions again, in any order.
import type { TriviaQuestion } from '../../kit/questions/banks.ts';
import { endlessLevels } from '../rules/modes.ts';
import type { WinWords } from '../views/win-popup.ts';
import { Game2 } from './Game2.ts';

export class Game3 extends Game2 {
  protected override mode() {
    return endlessLevels;
  }

  protected override winWords(question: TriviaQuestion): WinWords {
    return { ...super.winWords(question), title: this.texts.correct };
  }

  /** Endless levels aren't reported. */
  override newIsland(): void {}
}
