// What the host says, in a bubble that breathes.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { SPEECH } from './lettering.ts';

/** The point of the bubble that stays in place while it breathes. */
const PIVOT = { x: 137, y: 68 };
const SCALE = { from: 0.8, to: 0.9 };

export class SpeechBubble {
  private readonly bubble: Phaser.GameObjects.Container;
  private readonly line: Phaser.GameObjects.Text;

  constructor(state: State, panel: Phaser.GameObjects.Container) {
    const picture = state.add.image(-PIVOT.x, -PIVOT.y, 'dialog').setOrigin(0);
    this.line = state.write(129 - PIVOT.x, 72 - PIVOT.y, '', SPEECH).setOrigin(0.5);
    this.bubble = state.add.container(280, 182, [picture, this.line]);
    panel.add(this.bubble);
    state.tweens.add({
      targets: this.bubble,
      scale: SCALE,
      duration: 400,
      ease: 'Sine.easeInOut',
      yoyo: true,
      repeat: -1,
    });
  }

  say(line: string): void {
    this.line.setText(line);
    this.bubble.setVisible(true);
  }

  hide(): void {
    this.bubble.setVisible(false);
  }
}
