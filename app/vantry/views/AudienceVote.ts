// The audience's vote on a question: four bars that grow.
import type Phaser from 'phaser';
import { Bar } from '../../kit/screen/bar.ts';
import { pop, popOut } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';

const COLUMN = { grows: 'up', by: 'stretch' } as const;
const ARRIVAL = { from: 0.5, peak: 1.05 };
const BARS = { first: -84, step: 56, base: 32 };

export class AudienceVote {
  private readonly group: Phaser.GameObjects.Container;
  private bars: Bar[] = [];

  constructor(
    private readonly state: State,
    panel: Phaser.GameObjects.Container,
    private readonly onClose: () => void,
  ) {
    this.group = state.add.container(831, 182);
    panel.add(this.group);
  }

  open(): void {
    this.group.removeAll(true);
    this.bars = [0, 1, 2, 3].map((answer) => {
      const x = BARS.first + answer * BARS.step;
      return new Bar(this.picture(x, BARS.base, 'audienceBar').setOrigin(0.5, 1), COLUMN);
    });
    for (const bar of this.bars) bar.length = 0;
    this.group.add([this.picture(0, 0, 'audienceDesk'), ...this.bars.map(({ picture }) => picture)]);
    pop(this.group, ARRIVAL);
  }

  /** Lets the bars grow to these heights. */
  vote(heights: readonly number[]): void {
    for (const [i, bar] of this.bars.entries()) bar.glide(heights[i]!, 2000);
  }

  offerClose(): void {
    const cross = this.picture(106, -70, 'audienceClose');
    this.group.add(tap(cross, 'audienceClose', this.onClose, { margin: 12 }));
    pop(cross);
  }

  close(): void {
    popOut(this.group, { onEnd: () => this.group.removeAll(true) });
  }

  private picture(x: number, y: number, frame: string): Phaser.GameObjects.Image {
    return this.state.add.image(x, y, 'gameAssets', `${frame}.png`);
  }
}
