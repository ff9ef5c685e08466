// The statue, a stone cat above the field. When there is something to offer, it wakes and holds up a board
// with a few words and a button.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import { pop, shake, takeNoTaps } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { write } from './lettering.ts';
import { spot } from './spot.ts';

export interface Offer {
  label: string;
  size: number;
  /** Picture or text on the button, to the right of the price if there is one. */
  sign: Phaser.GameObjects.Image | Phaser.GameObjects.Text;
  price?: number;
  /** Acts on a tap. Returns false when nothing came of it; otherwise the button takes no further taps. */
  take: () => boolean;
}

const FILMS = { up: { from: 14, to: 18 }, down: { from: 40, to: 45 } };

export class StoneCat {
  readonly group: Phaser.GameObjects.Container;
  isUp = false;
  isMoving = false;
  private readonly statue: Phaser.GameObjects.Sprite;
  private board: Phaser.GameObjects.Container | null = null;

  constructor(
    private readonly state: State,
    private readonly light: number,
  ) {
    this.statue = state.add.sprite(367, 135, 'statueAtlas', 'statueAnim0045').setOrigin(0).setTint(light);
    this.group = state.add.container(0, 0, this.statue);
  }

  /** Wakes the statue, which asks for its `offer` and shows it once it stands. */
  raise(offer: () => Offer): void {
    this.isUp = true;
    // An awake statue is bright even at night.
    this.statue.clearTint();
    this.move('up', () => this.write(offer()));
  }

  lower(): void {
    if (!this.isUp) return;
    this.isUp = false;
    this.board?.destroy();
    this.board = null;
    this.move('down', () => this.statue.setTint(this.light));
  }

  private move(way: keyof typeof FILMS, onEnd: () => void = () => {}): void {
    this.isMoving = true;
    play(this.statue, { name: 'statueAnim', rate: 23, once: true, ...FILMS[way] });
    this.statue.off('animationcomplete').once('animationcomplete', () => {
      this.isMoving = false;
      onEnd();
    });
  }

  private write({ label, size, sign, price, take }: Offer): void {
    const { state } = this;
    const button = spot(state, [383, 221, 178, 46], 'statueBtn', () => {
      if (take()) takeNoTaps(button);
      else shake(sign);
    });
    this.board = state.add.container(0, 0, [button, write(state, 472, 167, label, size), sign]);
    if (price !== undefined) this.board.add(write(state, 465, 227, price, 20));
    this.group.add(this.board);
    pop(sign, { from: 0.5 });
  }
}
