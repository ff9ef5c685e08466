// The farmer's verdict on an answer: he jumps for joy among fireworks, or slaps his forehead.
import type Phaser from 'phaser';
import { film, play } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';

/** Each firework's picture, x, y, and the milliseconds until it goes off. */
const FIREWORKS = [
  ['rgRed', 80, 50, 300],
  ['rgBlue', 0, 360, 700],
  ['rgYellow', 306, 106, 100],
  ['rgOrange', 112, 626, 900],
  ['rgViolet', 340, 560, 500],
] as const;

export function cheer(state: State): Phaser.GameObjects.Container {
  const fireworks = FIREWORKS.map(([key, x, y, after]) => {
    const firework = state.add.sprite(x, y, key).setOrigin(0).setVisible(false);
    state.time.delayedCall(after, () => play(firework.setVisible(true), { name: 'fire', to: 9 }));
    return firework;
  });
  const farmer = film(state, 30, 200, 'rgFarmer', { name: 'farmer', to: 28, once: true }).setOrigin(0);
  const bubble = film(state, 20, 180, 'rgBubble', { name: 'bubble', to: 28, once: true }).setOrigin(0);
  return centred(state, [...fireworks, farmer, bubble], { width: 540, height: 776, left: 0.5 });
}

export function sigh(state: State): Phaser.GameObjects.Container {
  const farmer = film(state, 56, 45, 'wrFarmer', { name: 'farmer', to: 30, rate: 35, once: true });
  const bubble = film(state, 50, 55, 'wrBubble', { name: 'bubble', to: 30, rate: 35, once: true });
  return centred(state, [farmer.setOrigin(0), bubble.setOrigin(0)], { width: 430, height: 420, left: 0.6 });
}

/** Shows the parts large, and a little above the middle of the screen. */
function centred(
  state: State,
  parts: Phaser.GameObjects.GameObject[],
  { width, height, left }: { width: number; height: number; left: number },
): Phaser.GameObjects.Container {
  const popup = state.add.container(0, 0, parts);
  state.place(popup, () => {
    const { scaleRatio, realWidth, realHeight } = state.page.scale;
    popup
      .setScale(scaleRatio)
      .setPosition(realWidth / 2 - left * width * scaleRatio, realHeight / 2 - 0.6 * height * scaleRatio);
  });
  return popup;
}

/** Throws thirty diamonds up from below the middle of the screen. They fall out of sight. */
export function throwDiamonds(state: State): void {
  const fountain = state.add.particles(0, 0, 'diamond', {
    emitting: false,
    lifespan: 3000,
    speedX: { min: -200, max: 200 },
    speedY: { min: -1600, max: -1000 },
    gravityY: 2000,
  });
  const panel = state.add.container(0, 0, [fountain]);
  state.place(panel, () => {
    const { scaleRatio, realWidth, realHeight } = state.page.scale;
    panel.setScale(scaleRatio).setPosition(realWidth / 2, 0.6 * realHeight);
  });
  fountain.explode(30);
}
