// The host of a round in his chair, with the studio's monitor beside him.
import Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';
import type { HostAct } from '../rules/stage.ts';

const ACTS: Record<HostAct, { from: number; to: number }> = {
  hostHi: { from: 0, to: 78 },
  hostQuestion: { from: 79, to: 118 },
  hostQuestionAny: { from: 119, to: 153 },
  hostRight: { from: 154, to: 198 },
  hostNotRight: { from: 199, to: 248 },
  hostBlinking: { from: 259, to: 262 },
  hostWatch: { from: 263, to: 268 },
};

const { ANIMATION_COMPLETE } = Phaser.Animations.Events;

export class RoundHost {
  private readonly sprite: Phaser.GameObjects.Sprite;

  constructor(state: State, panel: Phaser.GameObjects.Container, picture: string) {
    const chair = state.add.image(408, 202, 'gameAssets', 'chair.png');
    this.sprite = state.add.sprite(408, 187, picture, 'host0078');
    const display = state.add.image(831, 257, 'gameAssets', 'display.png');
    panel.add([chair, this.sprite, display]);
  }

  /** Ends the host's last act and plays this one. He then keeps its last pose, but never with closed eyes. */
  play(act: HostAct): void {
    const { sprite } = this;
    sprite.off(ANIMATION_COMPLETE);
    play(sprite, { name: 'host', ...ACTS[act], once: true });
    if (act === 'hostBlinking') sprite.once(ANIMATION_COMPLETE, () => sprite.setFrame('host0259'));
  }
}
