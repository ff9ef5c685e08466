// What the audience thinks: four bars that grow.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';

const BARS = { first: -84, step: 56, base: 32 };

export class AudienceVote {
  private readonly group: Phaser.GameObjects.Container;
  private bars: Phaser.GameObjects.Image[] = [];

  constructor(
    private readonly state: State,
    panel: Phaser.GameObjects.Container,
    private readonly onClose: () => void,
  ) {
    this.group = state.add.container(831, 182);
    panel.add(this.group);
  }

  open(): void {
    this.bars = [0, 1, 2, 3].map((answer) =>
      this.picture(BARS.first + answer * BARS.step, BARS.base, 'audienceBar').setOrigin(0.5, 1),
    );
    for (const bar of this.bars) bar.displayHeight = 0;
    this.group.add([this.picture(0, 0, 'audienceDesk'), ...this.bars]);
  }

  /** Lets the bars grow to these heights. */
  vote(heights: readonly number[]): void {
    for (const [i, bar] of this.bars.entries()) {
      this.state.tweens.add({
        targets: bar,
        displayHeight: heights[i],
        duration: 2000,
        ease: 'Sine.easeInOut',
      });
    }
  }

  offerClose(): void {
    this.group.add(
      tap(this.picture(106, -70, 'audienceClose'), 'audienceClose', this.onClose, { margin: 12 }),
    );
  }

  close(): void {
    this.group.removeAll(true);
  }

  private picture(x: number, y: number, frame: string): Phaser.GameObjects.Image {
    return this.state.add.image(x, y, 'gameAssets', `${frame}.png`);
  }
}
