// A frame that fills the design size: its picture, its title, and mostly a way back.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { letters, WHITE } from './lettering.ts';

const ROOM = { title: 250, back: 200 };

export class Frame {
  readonly group: Phaser.GameObjects.Container;

  constructor(
    protected readonly state: State,
    picture: string,
    title: string,
    titleSize = 22,
  ) {
    this.group = state.add.container();
    state.scaleToFit(this.group);
    // Nothing beneath it answers.
    this.picture(0, 0, picture).setInteractive();
    fitLine(this.text(180, 72, title, titleSize).setOrigin(0.5), ROOM.title);
  }

  close(): void {
    this.group.destroy();
  }

  /** By its upper left corner. */
  protected picture(x: number, y: number, key: string, frame?: string): Phaser.GameObjects.Image {
    const image = this.state.add.image(x, y, key, frame).setOrigin(0);
    this.group.add(image);
    return image;
  }

  /** From x to the right, in the middle of its line. */
  protected text(x: number, y: number, text: string, size: number, colour = WHITE): Phaser.GameObjects.Text {
    const line = this.state.write(x, y, text, { ...letters(size, colour), align: 'left' }).setOrigin(0, 0.5);
    this.group.add(line);
    return line;
  }

  protected backButton(key: string, caption: string, goBack: () => void): void {
    tap(this.picture(14, 598, key), key, goBack);
    tap(fitLine(this.text(86, 634, caption, 22), ROOM.back), `${key}Txt`, goBack);
  }
}
