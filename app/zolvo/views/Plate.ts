// The small plate that lies over a flight; it never grows beyond its drawn size.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { letters } from './lettering.ts';

const TITLE_ROOM = 250;

export class Plate {
  readonly group: Phaser.GameObjects.Container;
  private readonly back: Phaser.GameObjects.Image;

  constructor(
    protected readonly state: State,
    title: string,
  ) {
    this.back = state.add.image(0, 0, 'pauseFrame').setOrigin(0);
    const line = state.write(180, 72, title, letters(22)).setOrigin(0.5);
    this.group = state.add.container(0, 0, [this.back, fitLine(line, TITLE_ROOM)]);
    state.place(this.group, () => this.fit());
  }

  private fit(): void {
    const { scale: screen } = this.state.page;
    const scale = Math.min(1, screen.scaleToFit().scale);
    const { width, height } = this.back;
    this.group
      .setScale(scale)
      .setPosition((screen.realWidth - width * scale) / 2, (screen.realHeight - height * scale) / 2);
  }

  close(): void {
    this.group.destroy();
  }
}
