// The host's speech bubble, which breathes while she speaks.
import type Phaser from 'phaser';
import { evenLines } from '../../kit/screen/even-lines.ts';
import { pop, pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { SPEECH } from './lettering.ts';

/** The point of the bubble that stays in place while it breathes. */
const PIVOT = { x: 137, y: 68 };
const SCALE = 0.8;
const BREATH = { peak: 0.9 / SCALE, each: 400 };

export class SpeechBubble {
  private readonly bubble: Phaser.GameObjects.Container;
  private readonly line: Phaser.GameObjects.Text;

  constructor(state: State, panel: Phaser.GameObjects.Container) {
    const picture = state.add.image(-PIVOT.x, -PIVOT.y, 'dialog').setOrigin(0);
    const line = state.write(129 - PIVOT.x, 72 - PIVOT.y, '', SPEECH).setOrigin(0.5);
    this.line = evenLines(line, SPEECH.wordWrap.width);
    this.bubble = state.add.container(280, 182, [picture, this.line]);
    panel.add(this.bubble.setScale(SCALE).setVisible(false));
  }

  say(line: string): void {
    this.line.setText(line);
    if (this.bubble.visible) return;
    pop(this.bubble, { from: 0.3, peak: 1.1, onEnd: () => pulse(this.bubble, BREATH) });
  }

  hide(): void {
    this.bubble.setVisible(false);
  }
}
