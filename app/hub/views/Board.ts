// What the player answers on: four cards, or a picture and two verdicts.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { holdInMiddle, pop, shake } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';

/** What the frame round a picture does after an answer. */
const FRAME_FILMS = {
  right: { from: 30, to: 69, once: true },
  wrong: { to: 24, once: true },
};

/** A verdict comes down on its answer. */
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

  /** The marks go and the frames come to rest. */
  settle(): void {
    for (const mark of this.shownMarks.splice(0)) mark.destroy();
    for (const frame of this.frames) frame.stop().setFrame('otv0000');
  }

  destroy(): void {
    this.board.destroy();
  }
}
