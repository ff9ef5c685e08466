// The lamps around the number that the bonus trivia pays: one for each question.
import type Phaser from 'phaser';
import { pop, pulse } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { LAMPS, lampAt } from '../rules/lamps.ts';

const LIGHTING = { from: 0.2, peak: 1.5, up: 90, back: 120 };
const [FIRST, EACH] = [550, 80];
const FLASH = { peak: 1.35, each: 130, beats: 3 };

export class Lamps {
  private readonly lit: Phaser.GameObjects.Image[];

  /** Lights a lamp for each point, one by one. A full ring flashes. */
  constructor(state: State, panel: Phaser.GameObjects.Container, x: number, y: number, points: number) {
    this.lit = Array.from({ length: points }, (_, i) => {
      const spot = lampAt(i);
      const lamp = state.add.image(x + spot.x, y + spot.y, 'lamp');
      const isLast = i === LAMPS - 1;
      pop(lamp, { ...LIGHTING, delay: FIRST + i * EACH, onEnd: () => isLast && this.flash() });
      return lamp;
    });
    panel.add(this.lit);
  }

  flash(): void {
    for (const lamp of this.lit) pulse(lamp, FLASH);
  }
}
