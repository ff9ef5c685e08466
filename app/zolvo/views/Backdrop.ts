// The menu's sky: six layers that drift left and right. The nearer a layer, the further it drifts.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

/** `speed` in design pixels a step. */
const LAYERS = [
  { key: 'menuBg1', x: -100, y: 0, speed: 0.1 },
  { key: 'menuBg2', x: 0, y: 0, speed: 0.2 },
  { key: 'menuBg3', x: 200, y: 300, speed: 0.25 },
  { key: 'menuBg4', x: 400, y: 500, speed: 0.3 },
  { key: 'menuBg5', x: 0, y: 0, speed: 0.4 },
  { key: 'menuBg6', x: 0, y: 0, speed: 0.5 },
] as const;
/** All layers turn back after this many steps, when the nearest one has drifted 460 pixels. */
const STEPS_EACH_WAY = 460 / 0.5;

export class Backdrop {
  private readonly layers: Phaser.GameObjects.Image[];
  private age = 0;

  constructor(state: State) {
    this.layers = LAYERS.map(({ x, y, key }) => state.add.image(x, y, key).setOrigin(0));
    state.scaleToCover(state.add.container(0, 0, this.layers));
  }

  /** `steps` may be a fraction, so that the drift is smooth on every screen. */
  drift(steps: number): void {
    this.age = (this.age + steps) % (2 * STEPS_EACH_WAY);
    const away = Math.min(this.age, 2 * STEPS_EACH_WAY - this.age);
    this.layers.forEach((layer, i) => {
      const { x, speed } = LAYERS[i]!;
      layer.x = x - speed * away;
    });
  }
}
