// The prize ladder. It trades places with the question, and the row that was just won swells for a moment.
import Phaser from 'phaser';
import { pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { SHOWN_X } from './QuestionBoard.ts';

const LADDER = { shown: 740, away: 1200 };
const QUESTION = { shown: SHOWN_X, aside: 0 };
/** The middle of the lowest row, and how far the next one is above it. */
const ROW = { x: 845, y: 489, up: 26.3, width: 180 };
const TOP = 15;
const SWELLS = { scale: 1.28, up: 220, stays: 260, back: 200 };
const GLINT = { scale: 0.9, runs: 420 };
const SHINES = { peak: 1.22, each: 420 };

export class PrizeLadder {
  private readonly table: Phaser.GameObjects.Image;

  constructor(
    private readonly state: State,
    private readonly panel: Phaser.GameObjects.Container,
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
    const row = this.showRow(step);
    const { scale, up, stays, back } = SWELLS;
    this.state.tweens.chain({
      targets: row,
      tweens: [
        { scale, duration: up, ease: 'Back.easeOut' },
        { scale: 1, delay: stays, duration: back, ease: 'Sine.easeInOut' },
      ],
      onComplete: () => row.destroy(),
    });
    this.glint(row, up);
  }

  shineOnTop(): void {
    const row = this.showRow(TOP);
    pulse(row, SHINES);
    this.state.time.addEvent({ delay: 700, loop: true, startAt: 600, callback: () => this.glint(row) });
  }

  /** Lays a copy of a row over that row of the table. */
  private showRow(step: number): Phaser.GameObjects.Image {
    const row = this.state.add.image(ROW.x, ROW.y - ROW.up * (step - 1), 'tableRow', String(step));
    this.panel.add(row);
    return row;
  }

  /** Lets a glint run along a row, from its number to its prize. */
  private glint({ x, y }: Phaser.GameObjects.Image, delay = 0): void {
    const { add, tweens } = this.state;
    const glint = add
      .image(x - ROW.width / 2, y - 8, 'flash')
      .setScale(0)
      .setBlendMode(Phaser.BlendModes.ADD);
    this.panel.add(glint);
    const { scale, runs } = GLINT;
    tweens.add({ targets: glint, x: x + ROW.width / 2, angle: 90, delay, duration: runs });
    tweens.add({
      targets: glint,
      scale,
      delay,
      duration: runs / 2,
      ease: 'Sine.easeOut',
      yoyo: true,
      onComplete: () => glint.destroy(),
    });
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
