// Real or fake: one picture, two verdicts.
import type { Verdict } from '../../kit/questions/banks.ts';
import type { PetKey } from '../../kit/rules/pets.ts';
import { app } from '../app.ts';
import { tallStory } from '../assets.ts';
import { realOrFake } from '../rules/modes.ts';
import type { Turn } from '../rules/quiz.ts';
import * as save from '../save.ts';
import { TallStory } from '../views/TallStory.ts';
import type { WinWords } from '../views/win-popup.ts';
import { QuizModeState } from './QuizModeState.ts';

export class GameTrue extends QuizModeState<Verdict> {
  protected override readonly levelKey = 'currentRound_true';
  protected override readonly chestReturn = 'truefalse';
  protected override readonly winAfter = 0;
  /** Half dark: the judged picture can still be seen behind the popup. */
  protected override readonly dusk = 0.5;
  protected readonly bank = 'db_true';
  protected readonly plate = { picture: 'vop_true', crystals: [[258, 174] as const], y: 153, width: 430 };

  private verdict = 0;

  protected mode() {
    return realOrFake;
  }

  protected pictureOf(level: number) {
    return tallStory(level);
  }

  protected wordsOf(): string {
    return this.texts.realOrFake;
  }

  protected layOut({ ans }: Verdict, picture: string): TallStory {
    const look = { picture, marks: this.marks, truth: ans };
    return new TallStory(this, this.panel, look, this.texts, (verdict) => {
      this.verdict = verdict;
      this.currentQuess(verdict);
    });
  }

  /** A wrong verdict can pass by luck. The popup then doesn't call it right. */
  protected winWords({ ans }: Verdict): WinWords {
    const { right, gotcha, itIsReal, itIsFake } = this.texts;
    const body = ans === 1 ? itIsReal : itIsFake;
    if (this.verdict !== ans) return { title: gotcha, body, short: true, opinion: 'winks' };
    return { title: right, body, short: true, opinion: ans === 1 ? 'amazed' : 'laughs' };
  }

  protected farmRoad(owns: (pet: PetKey) => boolean) {
    return owns('cat') ? () => this.goToFarmPage() : null;
  }

  override newIsland(): void {
    app.appMetricaReportEvent('RoundTrue', { Round: this.quiz.currentRound });
  }

  /** After the last picture, the quiz begins again with the first. */
  protected override handOver(state: Turn): void {
    if (state === 'GameTrue') save.keep(this.levelKey, 1);
    super.handOver(state);
  }
}
