// Lets collected things fly to their place on the panel.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';

interface Spot {
  x: number;
  y: number;
  scale: number;
}

interface Flight {
  picture: Phaser.GameObjects.Image;
  from: Spot;
  to: Spot;
  time: number;
  onArrival: () => void;
}

const FLIES = 300;
const FADES = 200;
const GROWS = 0.3;

export class Flights {
  readonly root: Phaser.GameObjects.Container;
  private flying: Flight[] = [];
  private readonly spare: Phaser.GameObjects.Image[] = [];

  constructor(private readonly state: State) {
    this.root = state.add.container(0, 0);
  }

  get isEmpty(): boolean {
    return this.flying.length === 0;
  }

  send(
    [key, frame]: readonly [key: string, frame: string],
    from: Spot,
    to: Spot,
    onArrival: () => void,
  ): void {
    const picture = this.spare.pop() ?? this.state.add.image(0, 0, key, frame);
    this.root.add(picture.setTexture(key, frame).setVisible(true).setAlpha(1));
    this.flying.push({ picture, from, to, time: 0, onArrival });
  }

  update(ms: number): void {
    if (this.flying.length === 0) return;
    for (const flight of this.flying) this.move(flight, ms);
    this.flying = this.flying.filter(({ picture }) => picture.visible);
  }

  private move(flight: Flight, ms: number): void {
    const { picture, from, to, time: before } = flight;
    flight.time += ms;
    const { time } = flight;
    if (time < FLIES) {
      const share = (time / FLIES) ** 2;
      picture
        .setPosition(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share)
        .setScale(from.scale + (to.scale - from.scale) * share);
      return;
    }
    if (before < FLIES) flight.onArrival();
    const faded = (time - FLIES) / FADES;
    picture
      .setPosition(to.x, to.y)
      .setScale(to.scale + GROWS * faded)
      .setAlpha(Math.max(0, 1 - faded));
    if (faded < 1) return;
    picture.setVisible(false);
    this.spare.push(picture);
  }
}
