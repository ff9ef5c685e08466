// The ladder of prizes. It trades places with the question.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { SHOWN_X } from './QuestionBoard.ts';

const LADDER = { shown: 740, away: 1200 };
const QUESTION = { shown: SHOWN_X, aside: 0 };

export class PrizeLadder {
  private readonly table: Phaser.GameObjects.Image;

  constructor(
    private readonly state: State,
    panel: Phaser.GameObjects.Container,
    private readonly questionGroup: Phaser.GameObjects.Container,
  ) {
    this.table = state.add.image(LADDER.shown, 92, 'table', '0').setOrigin(0);
    panel.addAt(this.table, panel.getIndex(questionGroup));
  }

  slideIn(): void {
    this.slide(LADDER.shown, QUESTION.aside);
  }

  slideOut(): void {
    this.slide(LADDER.away, QUESTION.shown);
  }

  reach(step: number): void {
    this.table.setFrame(String(2 * step));
  }

  private slide(ladder: number, question: number): void {
    for (const [targets, x] of [
      [this.table, ladder],
      [this.questionGroup, question],
    ] as const) {
      this.state.tweens.add({ targets, x, duration: 1000, ease: 'Sine.easeInOut' });
    }
  }
}
