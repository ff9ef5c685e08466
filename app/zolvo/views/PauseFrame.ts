// The flight is held: on, or home.
import type Phaser from 'phaser';
import type { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';
import type { Lang } from '../texts.ts';
import { fitLine, letters } from './lettering.ts';

const ROWS = [
  { key: 'pauseStart', y: 120, text: 'pauseResume', leads: 'on' },
  { key: 'pauseMenu', y: 204, text: 'pauseMenu', leads: 'home' },
  { key: 'pauseExit', y: 288, text: 'pauseExit', leads: 'home' },
] as const;
const ROOM = { title: 250, row: 190 };

export class PauseFrame {
  readonly group: Phaser.GameObjects.Container;
  private readonly back: Phaser.GameObjects.Image;

  constructor(
    private readonly state: State,
    texts: Lang,
    lead: Record<'on' | 'home', () => void>,
  ) {
    const { add } = state;
    this.back = add.image(0, 0, 'pauseFrame').setOrigin(0);
    const title = fitLine(state.write(180, 72, texts.pauseFrame, letters(22)).setOrigin(0.5), ROOM.title);
    const rows = ROWS.flatMap(({ key, y, text, leads }) => [
      tap(add.image(60, y, key).setOrigin(0), key, lead[leads]),
      tap(
        fitLine(state.write(146, y + 40, texts[text], letters(20)).setOrigin(0, 0.5), ROOM.row),
        `${key}Txt`,
        lead[leads],
      ),
    ]);
    this.group = add.container(0, 0, [this.back, title, ...rows]);
    this.place();
  }

  /** It never grows beyond its drawn size. */
  place(): void {
    const { realWidth, realHeight } = this.state.page.scale;
    const scale = Math.min(1, this.state.page.scale.scaleToFit().scale);
    this.group
      .setScale(scale)
      .setPosition((realWidth - this.back.width * scale) / 2, (realHeight - this.back.height * scale) / 2);
  }

  close(): void {
    this.group.destroy();
  }
}
