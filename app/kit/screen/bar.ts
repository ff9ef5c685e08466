// A bar that fills, or runs out.
//
//   const time = new Bar(this.add.image(387, 143, 'progress').setOrigin(0));
//   time.length -= 221 / limit / 20;
//   time.glide(0, 500);
import type Phaser from 'phaser';

export interface BarChoice {
  /** The direction in which the bar grows; "right" by default. */
  grows?: 'right' | 'up';
  /** "crop", the default, shows a part of the picture; "stretch" draws all of it at the bar's length. */
  by?: 'crop' | 'stretch';
}

export class Bar {
  /** Length of the whole bar, in design pixels. */
  readonly full: number;
  private shown: number;

  /** For "stretch", the picture's origin has to be at the edge where the bar begins. */
  constructor(
    readonly picture: Phaser.GameObjects.Image,
    private readonly choice: BarChoice = {},
  ) {
    this.full = choice.grows === 'up' ? picture.height : picture.width;
    this.shown = this.full;
  }

  /** The length that shows now, in design pixels. */
  get length(): number {
    return this.shown;
  }

  set length(length: number) {
    const { picture } = this;
    const { width, height } = picture;
    const { grows = 'right', by = 'crop' } = this.choice;
    this.shown = length;
    if (by === 'stretch') picture[grows === 'up' ? 'displayHeight' : 'displayWidth'] = length;
    else if (grows === 'up') picture.setCrop(0, height - length, width, length);
    else picture.setCrop(0, 0, length, height);
  }

  /** Grows or shrinks from the present length to another one; `duration` is in milliseconds. */
  glide(length: number, duration: number): void {
    const { tweens } = this.picture.scene;
    tweens.killTweensOf(this);
    tweens.add({ targets: this, length, duration, ease: 'Sine.easeInOut' });
  }
}
