// One of the five maps: a tall picture with eight pins, and signs to the maps above and below.
import Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { portrait } from '../../kit/screen/people.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Friend } from '../rules/friends.ts';
import { BLACK, letters } from './lettering.ts';

export const MAP = { width: 540, height: 1560 };

type Spot = readonly [x: number, y: number];

/** The middle of each pin: the path climbs from the first to the eighth. */
const PINS: readonly Spot[] = [
  [322, 1194],
  [174, 1118],
  [106, 972],
  [142, 818],
  [248, 712],
  [378, 636],
  [428, 508],
  [406, 364],
];
const PIN = { width: 96, height: 72 };
const SIGN = { width: 190, height: 130 };
const SAUCER = { map: 2, x: 370, y: 828 };

/** Upper left corner of a marker: the player's stands on the right of a pin, those of friends on the left. */
export function besidePin(pin: number, who: 'player' | 'friends'): { x: number; y: number } {
  const [x, y] = PINS[pin - 1]!;
  return { x: who === 'player' ? Math.min(478, x + 56) : Math.max(1, x - 118), y: y - 24 };
}

/** From the first friend's marker at a pin to the second one's. */
const BEHIND = { x: -14, y: 14 };

/** The frames of a pin. */
const LOOKS = { solved: '0', current: '1', locked: '2' };

export interface MapPlan {
  /** The map's number, from 1 to 5. */
  number: number;
  /** The level of the map's first pin. */
  first: number;
  /** The highest open level. */
  open: number;
  /** The words on the signs to the maps above and below; null where there is none. */
  up: string | null;
  down: string | null;
  /** Words that the last map shows in place of a sign up. */
  praise: string;
  startLevel: (level: number) => void;
  changeMap: (by: 1 | -1) => void;
}

/** Where the face is in a marker's picture. */
const FACE = { x: 9.5, y: 12.5, size: 43 };

/** Builds a marker. With the `address` of a real person's picture, that picture covers the marker's face. */
export function marker(
  screen: State,
  frame: string,
  address?: string,
): [drop: Phaser.GameObjects.Image, ...face: Phaser.GameObjects.Image[]] {
  const drop = screen.add.image(0, 0, 'frMapAva', frame).setOrigin(0);
  return address ? [drop, portrait(screen, FACE.x, FACE.y, address, FACE.size, { isRound: true })] : [drop];
}

export class LevelMap extends Phaser.GameObjects.Container {
  private readonly pins: Phaser.GameObjects.Image[] = [];

  constructor(
    private readonly screen: State,
    private readonly plan: MapPlan,
  ) {
    super(screen);
    const { number, up, down, praise } = plan;
    this.add(screen.add.image(0, 0, `map${number}Bg`).setOrigin(0));
    if (number === SAUCER.map) this.add(film(screen, SAUCER.x, SAUCER.y, 'map2Ufo', { name: 'ufo', to: 14 }));
    PINS.forEach((spot, i) => void this.add(this.pin(spot, plan.first + i)));
    if (up) this.add(this.sign('mapUp', up, { y: 180, arrow: -21, words: 28 }, 1));
    else this.add(this.write(270, 186, praise, { width: 500, height: 76 }));
    if (down) this.add(this.sign('mapDown', down, { y: 1440, arrow: 31, words: -34 }, -1));
    screen.add.existing(this);
  }

  show(pin: number, look: keyof typeof LOOKS): void {
    this.pins[pin - 1]?.setFrame(LOOKS[look]);
  }

  /** Puts the friends at a level beside its pin. Two of them are shown, however many there are. */
  addFriends(pin: number, friends: readonly Friend[], level: number, onTap: () => void): void {
    const { x, y } = besidePin(pin, 'friends');
    const [first, second] = friends.map(({ type, imgSmall }) =>
      type === 'fake' ? marker(this.screen, imgSmall) : marker(this.screen, '0', imgSmall),
    );
    if (!first) return;
    // The second marker sticks out on the left, and needs room there at the edge of the map.
    const left = second ? Math.max(x, -BEHIND.x) : x;
    const group = this.screen.add.container(left, y, first);
    tap(first[0], `frMapAva${level}`, onTap);
    if (second) group.add(this.screen.add.container(BEHIND.x, BEHIND.y, second));
    this.add(group);
  }

  /** Builds a pin, which can be tapped unless it is locked. */
  private pin([x, y]: Spot, level: number): Phaser.GameObjects.Container {
    const { screen, plan } = this;
    const { add } = screen;
    const look = level < plan.open ? 'solved' : level === plan.open ? 'current' : 'locked';
    const picture = add.image(0, 0, 'mapPin', LOOKS[look]);
    this.pins.push(picture);
    const number = screen.write(0, 0, String(level), letters(40)).setOrigin(0.5);
    const pin = add.container(x, y, [picture, number]).setSize(PIN.width, PIN.height);
    return look === 'locked' ? pin : tap(pin, `mapPin${level}`, () => plan.startLevel(level));
  }

  /** Builds a sign to another map: its arrow and its words are one button. */
  private sign(
    name: 'mapUp' | 'mapDown',
    words: string,
    { y, arrow, words: wordsY }: { y: number; arrow: number; words: number },
    by: 1 | -1,
  ): Phaser.GameObjects.Container {
    const { add } = this.screen;
    const sign = add.container(270, y, [
      add.image(0, arrow, name),
      this.write(0, wordsY, words, { width: 160, height: 44 }),
    ]);
    return tap(sign.setSize(SIGN.width, SIGN.height), name, () => this.plan.changeMap(by));
  }

  private write(x: number, y: number, words: string, room: { width: number; height: number }) {
    const text = this.screen.write(x, y, words, letters(30, { color: BLACK })).setOrigin(0.5);
    return fitWords(text, room);
  }
}
