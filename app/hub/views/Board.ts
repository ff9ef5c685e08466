// The board that the player answers on. `Cards` has four cards, `TallStory` a picture and two verdicts.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { holdInMiddle, pop, shake } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';

/** How the frame around a picture moves after an answer. */
const FRAME_FILMS = {
  right: { from: 30, to: 69, once: true },
  wrong: { to: 24, once: true },
};

/** A mark comes down on its answer like a stamp. */
const STAMP = { from: 1.6, peak: 0.92 };

/** The marks' pictures, with words in the player's language. */
export interface Marks {
  right: string;
  wrong: string;
}

export abstract class Board {
  protected readonly board: Phaser.GameObjects.Container;
  protected abstract readonly frames: Phaser.GameObjects.Sprite[];
  private readonly shownMarks: Phaser.GameObjects.Image[] = [];

  constructor(
    protected readonly state: State,
    panel: Phaser.GameObjects.Container,
    private readonly marks: Marks,
  ) {
    this.board = state.add.container();
    panel.add(this.board);
  }

  /** Marks an answer, which can't be given again. */
  abstract judge(answer: number, right: boolean): void;

  protected mark(
    frame: Phaser.GameObjects.Sprite,
    x: number,
    y: number,
    right: boolean,
    picture = right ? this.marks.right : this.marks.wrong,
  ): void {
    play(frame, right ? FRAME_FILMS.right : FRAME_FILMS.wrong);
    const mark = this.state.add.image(x, y, picture).setOrigin(0);
    this.shownMarks.push(mark);
    this.board.add(mark);
    pop(holdInMiddle(mark), STAMP);
    if (!right) shake(mark);
  }

  /** Removes the marks and stops the frames. */
  settle(): void {
    for (const mark of this.shownMarks.splice(0)) mark.destroy();
    for (const frame of this.frames) frame.stop().setFrame('otv0000');
  }

  destroy(): void {
    this.board.destroy();
  }
}
