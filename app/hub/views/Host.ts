// The bonus trivia's host and her gestures.
import type Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';

const ACTS = {
  greet: { from: 0, to: 79, rate: 34 },
  bow: { from: 120, to: 154, rate: 24 },
  cheer: { from: 155, to: 199, rate: 34 },
  beSorry: { from: 205, to: 225, rate: 24 },
};

export class Host {
  private readonly sprite: Phaser.GameObjects.Sprite;

  constructor(
    private readonly state: State,
    panel: Phaser.GameObjects.Container,
  ) {
    this.sprite = state.add.sprite(299, 147, 'char').setOrigin(0);
    panel.add(this.sprite);
  }

  /** Starts a gesture and breaks off the last one. `onEnd` comes even if the host's pictures didn't load. */
  play(act: keyof typeof ACTS, onEnd: () => void = () => {}): void {
    const { from, to, rate } = ACTS[act];
    play(this.sprite, { from, to, rate, once: true });
    this.state.later(((to - from + 1) * 1000) / rate, onEnd);
  }
}
