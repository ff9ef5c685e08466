// The dark veil over the field before play and in a pause: a tap anywhere starts or resumes the round.
import type Phaser from 'phaser';
import { pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { write } from './lettering.ts';

const FADES = 150;

export class StartVeil {
  private readonly group: Phaser.GameObjects.Container;
  private readonly veil: Phaser.GameObjects.Image;
  private readonly label: Phaser.GameObjects.Text;
  private onTap = () => {};
  private top = 300;
  isOpen = false;

  constructor(private readonly state: State) {
    this.veil = state.add.image(0, 0, 'tapToStart').setOrigin(0);
    this.label = write(state, 400, this.top, '', 30);
    const sign = state.add.image(404, 235, 'startSign');
    pulse(sign, { peak: 1.1, each: 600 });
    tap(this.veil, 'tapToStart', () => this.onTap(), { pressed: 1 });
    this.group = state.add.container(0, 0, [this.veil, sign, this.label]).setVisible(false);
  }

  /** The label's line begins at `top`. */
  open(label: string, top: number, onTap: () => void): void {
    this.isOpen = true;
    this.onTap = onTap;
    this.label.setText(label).y += top - this.top;
    this.top = top;
    this.state.tweens.killTweensOf(this.group);
    this.veil.setInteractive();
    this.group.setVisible(true).setAlpha(1);
  }

  close(): void {
    this.isOpen = false;
    this.veil.disableInteractive();
    const onComplete = () => this.group.setVisible(false);
    this.state.tweens.add({ targets: this.group, alpha: 0, duration: FADES, onComplete });
  }
}
