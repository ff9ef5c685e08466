// The sky of a flight: five layers that fall at different speeds.
import type Phaser from 'phaser';
import { type Random, whole } from '../../kit/rules/chance.ts';
import type { State } from '../../kit/screen/state.ts';

/** Where a layer's second copy begins, above the first. Each copy fills the gap that the other leaves. */
const COPY = -680;

interface Layer {
  key: string;
  y: number;
  /** Design pixels in each step. */
  speed: number;
  /** Once the layer has fallen below this height, it begins again at the top. */
  below: number;
}

const SHEETS: readonly Layer[] = [
  { key: 'gameBg2', y: 0, speed: 0.3, below: 667 },
  { key: 'gameBg2', y: COPY, speed: 0.3, below: 667 },
];
const DUST: readonly Layer[] = [
  { key: 'gameBg5', y: 0, speed: 2, below: 670 },
  { key: 'gameBg5', y: COPY, speed: 2, below: 670 },
];
/** Worlds that pass by now and then, somewhere else each time. */
const WORLDS = [
  { key: 'gameBg3', speed: 0.6, from: -200, to: -100 },
  { key: 'gameBg4', speed: 0.8, from: -600, to: -400 },
] as const;

interface Moving {
  image: Phaser.GameObjects.Image;
  y: number;
  speed: number;
  return(): void;
}

export class Sky {
  private readonly layers: Moving[];

  constructor(
    private readonly state: State,
    private readonly random: Random,
  ) {
    const { add } = state;
    const depths = add.image(0, 0, 'gameBg1').setOrigin(0).setScrollFactor(0);
    this.layers = [...SHEETS.map(this.sheet), ...WORLDS.map(this.world), ...DUST.map(this.sheet)];
    state.scaleToCover(add.container(0, 0, [depths, ...this.layers.map(({ image }) => image)]));
  }

  step(): void {
    for (const layer of this.layers) {
      layer.y += layer.speed;
      layer.return();
    }
  }

  show(ahead: number): void {
    for (const { image, y, speed } of this.layers) image.y = y + speed * ahead;
  }

  private sheet = ({ key, y, speed, below }: Layer): Moving => ({
    image: this.state.add.image(0, y, key).setOrigin(0),
    y,
    speed,
    return() {
      if (this.y > below) this.y = COPY;
    },
  });

  private world = ({ key, speed, from, to }: (typeof WORLDS)[number]): Moving => {
    const somewhere = () => whole(this.random, -100, 300);
    const { random } = this;
    return {
      image: this.state.add.image(somewhere(), 0, key).setOrigin(0),
      y: whole(random, from, to),
      speed,
      return() {
        if (this.y <= whole(random, 700, 900)) return;
        this.y = whole(random, from, to);
        this.image.x = somewhere();
      },
    };
  };
}
