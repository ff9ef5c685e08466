// A panel as large as the design, with a picture, a title and mostly a way back.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { Panel, type PanelPlan } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { letters, WHITE } from './lettering.ts';

const ROOM = { title: 250, back: 200 };
/** The middle of the title, on its plate. */
const TITLE = { x: 187.5, y: 72 };

/** Opens a frame. The sky stays bright behind it. */
export const openFrame = (state: State, plan: Pick<PanelPlan, 'build' | 'sheets' | 'onClose'>): Panel =>
  new Panel(state, { ...plan, veil: { alpha: 0 } });

export class Frame {
  constructor(
    protected readonly panel: Panel,
    picture: string,
    title: string,
    titleSize = 22,
  ) {
    this.picture(0, 0, picture);
    fitLine(this.text(TITLE.x, TITLE.y, title, titleSize).setOrigin(0.5), ROOM.title);
  }

  /** Adds a picture, placed by its upper left corner. */
  protected picture(x: number, y: number, key: string): Phaser.GameObjects.Image {
    const image = this.panel.state.add.image(x, y, key).setOrigin(0);
    this.panel.add(image);
    return image;
  }

  /** Adds a text that begins at `x`, and whose middle has the height `y`. */
  protected text(x: number, y: number, text: string, size: number, colour = WHITE): Phaser.GameObjects.Text {
    const style = { ...letters(size, colour), align: 'left' };
    const line = this.panel.state.write(x, y, text, style).setOrigin(0, 0.5);
    this.panel.add(line);
    return line;
  }

  protected backButton(key: string, caption: string, goBack: () => void): void {
    tap(this.picture(14, 598, key), key, goBack);
    tap(fitLine(this.text(86, 634, caption, 22), ROOM.back), `${key}Txt`, goBack, { margin: 10 });
  }
}
