// Lets things of one kind fly to where they are counted. They arrive even while they are hidden.
import type Phaser from 'phaser';
import { spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';
import type { Anchor, Flight } from './flights.ts';

const GROWTH = 100;

export class Pickers {
  private readonly sky: Phaser.GameObjects.Container;

  constructor(
    private readonly screen: Screen,
    private readonly onArrive: () => void,
  ) {
    this.sky = screen.add.container();
  }

  show(): void {
    this.sky.setVisible(true);
  }

  hide(): void {
    this.sky.setVisible(false);
  }

  launch(flight: Flight, [key, frame]: readonly [key: string, frame: string], onDepart = () => {}): void {
    const [count, after] = flight.shower ?? [0, 0];
    const start = () => {
      this.fly(flight, this.screen.add.image(0, 0, key, frame));
      onDepart();
    };
    if (count === 0) start();
    else this.screen.time.addEvent({ delay: after, repeat: count - 1, callback: start });
  }

  private fly(flight: Flight, thing: Phaser.GameObjects.Image): void {
    const { strewn = [0, 0], sizes, waits = 150, flies = 700, settles = flies } = flight;
    const from = this.find(flight.from);
    const to = this.find(flight.to);
    const [x, y] = [from.x + Math.random() * strewn[0], from.y + Math.random() * strewn[1]];
    const duration = waits + flies;
    const pose = (time: number) => {
      const way = Math.max(0, time - waits) / flies;
      thing.setPosition(x + (to.x - x) * way, y + (to.y - y) * way).setScale(sizeAt(time, sizes, settles));
    };
    this.sky.add(thing);
    pose(0);
    this.screen.tweens.add({
      targets: thing,
      alpha: 1,
      duration,
      onUpdate: ({ progress }) => pose(progress * duration),
      onComplete: () => {
        thing.destroy();
        this.onArrive();
      },
    });
  }

  private find([group, x, y]: Anchor): { x: number; y: number } {
    const { scale } = this.screen.page;
    const spot =
      group === 'middle' ? { x: scale.realWidth / 2, y: scale.realHeight / 2 } : spotOf(group, scale);
    return { x: spot.x + x, y: spot.y + y };
  }
}

function sizeAt(time: number, sizes: Flight['sizes'], settles: number): number {
  const step = Math.min(2, Math.floor(time / GROWTH));
  const way = (time - step * GROWTH) / (step === 2 ? settles : GROWTH);
  const [from, to] = [sizes[step]!, sizes[step + 1]!];
  return from + (to - from) * Math.min(1, way);
}
