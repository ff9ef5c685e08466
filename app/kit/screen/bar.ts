// A bar that fills, or runs out.
//
//   const time = new Bar(this.add.image(387, 143, 'progress').setOrigin(0));
//   time.length -= 221 / limit / 20;
//   time.glide(0, 500);
import type Phaser from 'phaser';

export interface BarChoice {
  /** Where its first pixel is: at its left edge unless told. */
  grows?: 'right' | 'up';
  /** Shows a part of its picture, or all of it drawn out to that length. */
  by?: 'crop' | 'stretch';
}

interface Glide {
  ease?: string;
  onEnd?: () => void;
}

export class Bar {
  /** As long as it is drawn. */
  readonly full: number;
  private shown: number;

  /** A picture that is stretched hangs by its first edge. */
  constructor(
    readonly picture: Phaser.GameObjects.Image,
    private readonly choice: BarChoice = {},
  ) {
    this.full = choice.grows === 'up' ? picture.height : picture.width;
    this.shown = this.full;
  }

  /** In design pixels. */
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

  /** Takes so many milliseconds to get there, from wherever it is. */
  glide(length: number, duration: number, { ease = 'Sine.easeInOut', onEnd }: Glide = {}): void {
    const { tweens } = this.picture.scene;
    tweens.killTweensOf(this);
    tweens.add({ targets: this, length, duration, ease, onComplete: onEnd });
  }
}
