// Words that float over the field: praise for long chains, victory, and that no move is left.
import type Phaser from 'phaser';
import { oneOf } from '../../../kit/rules/chance.ts';
import type { State } from '../../../kit/screen/state.ts';
import { texts } from '../../session.ts';
import { lettering } from '../lettering.ts';

/** The colours of praise from each chain length on. */
const PRAISE = [
  { from: 14, fill: ['#c94314', '#d95d32'], stroke: '#31130c' },
  { from: 9, fill: ['#f1c907', '#ffeb82'], stroke: '#360a00' },
  { from: 6, fill: ['#4f8bd5', '#76acef'], stroke: '#162336' },
] as const;
const FESTIVE = PRAISE[1];
const ELASTIC = { ease: 'Elastic.easeOut', easeParams: [1, 0.4] };
/** How far words rise in a sixtieth of a second, in pixels. */
const RISES = { praise: 1.5, noSteps: 1 };
const FRAME_MS = 1000 / 60;

export function praise(state: State, length: number): void {
  const tier = PRAISE.findIndex(({ from }) => length >= from);
  if (tier < 0) return;
  state.page.sounds.play('bigmatch');
  const words = shout(state, oneOf(Math.random, texts.approvings[2 - tier]!), PRAISE[tier]!, 30).setScale(
    0.4,
  );
  rise(words, RISES.praise, 2000);
  state.tweens.chain({
    targets: words,
    tweens: [
      { scale: 1, duration: 1300, ...ELASTIC },
      { scale: 0.3, alpha: 0, duration: 700, ease: 'Quart.easeOut' },
    ],
    onComplete: () => words.destroy(),
  });
}

export function victory(state: State): void {
  state.page.sounds.play('win');
  const words = shout(state, texts.win, FESTIVE, 0).setRotation(-0.1).setScale(0.85);
  state.tweens.chain({
    targets: words,
    tweens: [
      ...[1, 0.8, 1].map((scale) => ({ scale, duration: 800, ease: 'Quad.easeOut' })),
      { alpha: 0, duration: 300, ease: 'Quad.easeOut' },
    ],
    onComplete: () => words.destroy(),
  });
}

export function noSteps(state: State): void {
  state.page.sounds.play('nosteps');
  const words = shout(state, texts.noSteps, FESTIVE, 30).setScale(0.85);
  rise(words, RISES.noSteps, 1600);
  state.tweens.chain({
    targets: words,
    tweens: [
      { scale: 1, duration: 1100, ...ELASTIC },
      { alpha: 0, duration: 500, ease: 'Quart.easeOut' },
    ],
    onComplete: () => words.destroy(),
  });
}

function shout(
  state: State,
  text: string,
  { fill, stroke }: (typeof PRAISE)[number],
  below: number,
): Phaser.GameObjects.Text {
  const { realWidth, realHeight } = state.page.scale;
  const style = lettering('title', 55, { stroke, strokeThickness: 7 });
  const words = state.write(realWidth / 2, realHeight / 2 + below, text, style).setOrigin(0.5);
  const sheen = words.context.createLinearGradient(0, 0, 0, words.height);
  sheen.addColorStop(0.2, fill[1]);
  sheen.addColorStop(0.8, fill[0]);
  return words.setFill(sheen);
}

function rise(words: Phaser.GameObjects.Text, speed: number, duration: number): void {
  const y = words.y - (speed * duration) / FRAME_MS;
  words.scene.tweens.add({ targets: words, y, duration });
}
