// A button that arrives and asks to be tapped: it breathes three times, every three seconds.
import type Phaser from 'phaser';
import { pop, pulse } from '../../kit/screen/motions.ts';

const ARRIVAL = { from: 0.5, peak: 1.1, up: 150, back: 100 };
const [EVERY, BEATS, FIRST_AFTER] = [3000, 3, 1000];

export function beckon(
  button: Phaser.GameObjects.Image | Phaser.GameObjects.Container,
  { peak = 1.1, each = 300 } = {},
): void {
  const delay = FIRST_AFTER - ARRIVAL.up - ARRIVAL.back;
  const rest = EVERY - 2 * BEATS * each;
  pop(button, { ...ARRIVAL, onEnd: () => pulse(button, { peak, each, beats: BEATS, delay, rest }) });
}
