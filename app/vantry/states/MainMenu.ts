// The menu between rounds.
import type Phaser from 'phaser';
import { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';

export class MainMenu extends State {
  private panel!: Phaser.GameObjects.Container;

  create(): void {
    const play = this.write(480, 270, 'Play', { font: 'bold 60px Roboto' }).setOrigin(0.5);
    this.panel = this.add.container(
      0,
      0,
      tap(play, 'menuPlay', () => this.page.go('Game')),
    );
    this.gameResized();
  }

  override gameResized(): void {
    super.gameResized();
    this.scaleToFit(this.panel);
  }
}
