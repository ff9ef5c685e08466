// The farmer who explains, hints and refuses: a body that stands still, and a hand and a head that act.
import Phaser from 'phaser';
import { play } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';

type Corner = readonly [x: number, y: number];

interface Gesture {
  /** What the names of its frames begin with. */
  name: string;
  head: { key: string; at: Corner; from?: number; to: number };
  /** How the hand moves. By default, it goes on with what it does. */
  hand?: { key: string; at: Corner; to: number };
}

const GESTURES = {
  speaks: {
    name: 'speak',
    head: { key: 'tsHeadSpeak', at: [68, -60], to: 59 },
    hand: { key: 'tsHandSpeak', at: [-50, 198], to: 59 },
  },
  hints: {
    name: 'tip',
    head: { key: 'tsHeadTip', at: [82, -50], from: 9, to: 49 },
    hand: { key: 'tsHandTip', at: [-50, 97], to: 40 },
  },
  refuses: {
    name: 'no',
    head: { key: 'tsHeadNo', at: [70, -52], to: 64 },
    hand: { key: 'tsHandNo', at: [-42, 226], to: 64 },
  },
  blinks: { name: 'tip', head: { key: 'tsHeadTip', at: [82, -50], to: 8 } },
} satisfies Record<string, Gesture>;

export type FarmerGesture = keyof typeof GESTURES;

export class Farmer extends Phaser.GameObjects.Container {
  private readonly hand: Phaser.GameObjects.Sprite;
  private readonly head: Phaser.GameObjects.Sprite;

  constructor(screen: State) {
    super(screen);
    const part = (key: string, x: number, y: number) => screen.add.sprite(x, y, key).setOrigin(0);
    this.hand = part('tsHand', 65, 270);
    this.head = part('tsHead', 85, -48);
    this.add([this.hand, part('tsBody', 130, 210), this.head]);
    screen.add.existing(this);
  }

  /** Plays a gesture once. It rests in its last frame; a new gesture cuts it short. */
  act(gesture: FarmerGesture): void {
    const { name, head, hand }: Gesture = GESTURES[gesture];
    for (const [part, film] of [
      [this.head, head],
      [this.hand, hand],
    ] as const) {
      if (film) play(part.setTexture(film.key).setPosition(...film.at), { name, once: true, ...film });
    }
  }
}
