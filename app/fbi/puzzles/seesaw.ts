// A seesaw and five animals, all of different weights. It balances only when nobody sits on it.
import type Phaser from 'phaser';
import type { Puzzle } from './puzzle.ts';

type Spot = readonly [x: number, y: number, frame: number];
type Seat = 'left' | 'right';
/** Where an animal stands on the ground, and sits: `lu` is the left seat up, `rd` the right seat down. */
type Spots = Record<'stand' | 'lu' | 'ru' | 'ld' | 'rd', Spot>;

/** The animals by their weight, from 1 to 5. */
const ANIMALS: readonly (readonly [key: string, spots: Spots])[] = [
  [
    'lvl34Wm',
    { stand: [68, 485, 4], lu: [100, 264, 0], ru: [360, 264, 1], ld: [90, 336, 2], rd: [370, 338, 3] },
  ],
  [
    'lvl34Cat',
    { stand: [130, 474, 4], lu: [90, 258, 0], ru: [340, 258, 2], ld: [82, 320, 1], rd: [360, 320, 3] },
  ],
  [
    'lvl34Dog',
    { stand: [194, 467, 4], lu: [80, 238, 0], ru: [330, 238, 2], ld: [66, 310, 1], rd: [346, 310, 3] },
  ],
  [
    'lvl34Pig',
    { stand: [270, 463, 4], lu: [80, 238, 0], ru: [326, 238, 2], ld: [64, 304, 1], rd: [342, 304, 3] },
  ],
  [
    'lvl34Cow',
    { stand: [360, 460, 4], lu: [80, 248, 0], ru: [330, 248, 2], ld: [64, 310, 1], rd: [360, 310, 3] },
  ],
];

interface Animal {
  weight: number;
  spots: Spots;
  picture: Phaser.GameObjects.Sprite;
}

const POLE = { leftDown: '0', level: '1', rightDown: '2' };
/** Milliseconds that an animal walks, then until the pole tips, and then until the next tap counts. */
const STEP = 1000;

export const seesaw: Puzzle = (level) => {
  const pole = level.put('lvl34Pole', 253, 355, POLE.level).setOrigin(0.5);
  level.put('lvl34Base', 206, 330);
  const animals = ANIMALS.map(([key, spots], i): Animal => {
    const [x, y, frame] = spots.stand;
    const animal = { weight: i + 1, spots, picture: level.put(key, x, y, frame) };
    level.tap(animal.picture, () => touch(animal));
    return animal;
  });
  const [, cat, , pig] = animals as [Animal, Animal, Animal, Animal, Animal];
  const seats: Record<Seat, Animal | null> = { left: cat, right: null };
  let isSkipped = false;
  listen(false);
  tip();
  level.later(5000, () => walk(pig, 'ru', () => sit(pig, 'right')));
  return {
    completeLevel() {
      isSkipped = true;
      listen(false);
      for (const animal of Object.values(seats)) {
        if (animal) walk(animal, 'stand', () => pole.setFrame(POLE.level));
      }
      level.later(2 * STEP, () => level.rightAnswer());
    },
  };

  function touch(animal: Animal): void {
    const seat = seatOf(animal);
    if (seat) {
      listen(false);
      seats[seat] = null;
      walk(animal, 'stand', () => level.later(STEP, judge));
      return;
    }
    const free = seats.left ? (seats.right ? null : 'right') : 'left';
    if (!free) {
      level.wrongAnswer();
      return;
    }
    listen(false);
    // An animal sits on the other end, so this end is up.
    walk(animal, free === 'left' ? 'lu' : 'ru', () => sit(animal, free));
  }

  function sit(animal: Animal, seat: Seat): void {
    seats[seat] = animal;
    level.later(STEP, judge);
  }

  function judge(): void {
    if (isSkipped) return;
    tip();
    level.later(STEP, () => {
      if (isSkipped) return;
      if (weightOn('left') === weightOn('right')) level.rightAnswer();
      else listen(true);
    });
  }

  /** Tips the pole to the heavier side, and moves the animals on it along. */
  function tip(): void {
    const { left, right } = seats;
    const [pullLeft, pullRight] = [weightOn('left'), weightOn('right')];
    pole.setFrame(pullLeft > pullRight ? POLE.leftDown : pullLeft < pullRight ? POLE.rightDown : POLE.level);
    if (left) put(left, pullLeft > pullRight ? 'ld' : 'lu');
    if (right) put(right, pullLeft > pullRight ? 'ru' : 'rd');
  }

  function walk({ picture, spots }: Animal, to: keyof Spots, onArrival: () => void): void {
    if (isSkipped && to !== 'stand') return;
    const [x, y, frame] = spots[to];
    const arrive = () => {
      picture.setFrame(String(frame));
      if (!isSkipped || to === 'stand') onArrival();
    };
    level.move(picture, STEP, { x, y, onEnd: arrive });
  }

  function put({ picture, spots }: Animal, spot: keyof Spots): void {
    const [x, y, frame] = spots[spot];
    picture.setPosition(x, y).setFrame(String(frame));
  }

  function listen(on: boolean): void {
    for (const { picture } of animals) {
      if (on) picture.setInteractive();
      else picture.disableInteractive();
    }
  }

  function weightOn(seat: Seat): number {
    return seats[seat]?.weight ?? 0;
  }

  function seatOf(animal: Animal): Seat | null {
    if (seats.left === animal) return 'left';
    return seats.right === animal ? 'right' : null;
  }
};
