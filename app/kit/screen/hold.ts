// Makes a thing answer as long as a finger stays on it.
//
//   hold(board, 'board3', { begins: buy, repeats: buy }, { after: 400, every: 100 });
//   hold(arrow, 'arrowLeft', { begins: () => run(-1), ends: () => run(0) }, { slides: true });
import { type Finger, Grip, isHeld, listen, type Touchable, type TouchChoice } from './touch.ts';

export interface HoldActs {
  /** Called at the touch. */
  begins: () => void;
  /** Called again and again while the finger lies on the thing; `times` counts from 1. */
  repeats?: (times: number) => void;
  /** Called at the end, whatever its reason. The thing itself may be gone by then. */
  ends?: () => void;
}

export interface HoldChoice extends TouchChoice {
  /** Milliseconds from the touch to the first repeat; 400 by default. */
  after?: number;
  /** Milliseconds from one repeat to the next; 100 by default. */
  every?: number;
}

/** Names the thing, and calls `begins` at each touch. One finger holds it at a time. */
export function hold<T extends Touchable>(
  thing: T,
  name: string,
  { begins, repeats, ends }: HoldActs,
  { after = 400, every = 100, ...choice }: HoldChoice = {},
): T {
  const { time } = thing.scene;
  const grasp = (finger: Finger) => {
    if (isHeld(thing)) return;
    const grip = new Grip(thing, finger, {
      moves: (isOnThing) => choice.slides && !isOnThing && grip.end(),
      ends: () => {
        clock?.remove();
        ends?.();
      },
    });
    let times = 0;
    const callback = () => grip.isOnThing && repeats?.(++times);
    const clock = repeats && time.addEvent({ delay: every, startAt: every - after, loop: true, callback });
    begins();
  };
  listen(thing, name, grasp, choice);
  return thing;
}
