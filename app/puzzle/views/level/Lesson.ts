// Teaches a chain: a hand draws it over and over, and all tiles outside the chain are dark.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import { between, isSame, type TilePos } from '../../rules/field/places.ts';
import { type Field, PITCH } from './Field.ts';
import type { Tile } from './Tile.ts';

const RESTS = 500;
const GLIDES = 400;

/** Whether a lesson has the hand; the others only darken the field. */
const showsHand = (level: number, cells: number): boolean =>
  level === 1 || level === 2 || level === 8 || (level === 3 && cells === 2);

export class Lesson {
  private readonly hand: Phaser.GameObjects.Image | undefined;
  private readonly motion: Phaser.Tweens.Tween | undefined;

  constructor(
    state: State,
    private readonly field: Field,
    level: number,
    private readonly cells: readonly TilePos[],
  ) {
    if (showsHand(level, cells.length)) {
      this.hand = state.add.image(0, 0, 'ui01', 'tutorialCursor').setOrigin(0.3, 0.1);
      field.board.add(this.hand);
      const duration = 2 * RESTS + GLIDES * (cells.length - 1);
      this.motion = state.tweens.add({
        targets: { time: 0 },
        time: duration,
        duration,
        repeat: -1,
        onUpdate: (_tween, { time }: { time: number }) => this.glide(time),
      });
      this.glide(0);
    }
    this.show();
  }

  /** Hides the hand while the player draws. */
  hide(): void {
    this.hand?.setVisible(false);
  }

  show(): void {
    this.hand?.setVisible(true);
    this.field.dim(({ cell }: Tile) => !this.cells.some((pos) => isSame(pos, cell)));
  }

  end(): void {
    this.motion?.stop();
    this.hand?.destroy();
  }

  /** Moves the hand along the chain. It rests on the first cell and on the last. */
  private glide(time: number): void {
    const { cells } = this;
    const way = Math.min(cells.length - 1, Math.max(0, (time - RESTS) / GLIDES));
    const { col, row } = between(cells[Math.floor(way)]!, cells[Math.ceil(way)]!, way % 1);
    this.hand?.setPosition(col * PITCH, row * PITCH);
  }
}
