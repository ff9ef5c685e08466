// The call to a friend: the phone rings, the friend appears and names an answer.
import type Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import { pop, popOut } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { FRIEND, NAME } from './lettering.ts';

export class FriendCall {
  private readonly group: Phaser.GameObjects.Container;
  private callText: Phaser.GameObjects.Text | null = null;

  constructor(
    private readonly state: State,
    panel: Phaser.GameObjects.Container,
    private readonly name: string,
  ) {
    this.group = state.add.container(831, 182);
    panel.add(this.group);
  }

  open(): void {
    const { state } = this;
    this.group.removeAll(true);
    this.callText = state.write(0, 58, '', FRIEND).setOrigin(0.5);
    this.group.add([
      film(state, 0, 0, 'call', { to: 149, once: true }).setScale(0.8),
      state.write(0, -78, this.name, NAME).setOrigin(0.5),
      this.callText,
    ]);
    pop(this.group, { from: 0.5, peak: 1.05 });
  }

  write(text: string): void {
    this.callText?.setText(text);
  }

  close(): void {
    popOut(this.group, { onEnd: () => this.group.removeAll(true) });
    this.callText = null;
  }
}
