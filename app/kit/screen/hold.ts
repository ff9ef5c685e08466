// Makes a thing answer as long as a finger stays on it.
//
//   hold(board, 'board3', { begins: buy, repeats: buy });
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

/** Milliseconds from the touch to the first repeat. */
const FIRST = 400;
/** Milliseconds from one repeat to the next. */
const EACH = 100;

/** Names the thing, and calls `begins` at each touch. One finger holds it at a time. */
export function hold<T extends Touchable>(
  thing: T,
  name: string,
  { begins, repeats, ends }: HoldActs,
  choice: TouchChoice = {},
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
    const clock = repeats && time.addEvent({ delay: EACH, startAt: EACH - FIRST, loop: true, callback });
    begins();
  };
  listen(thing, name, grasp, choice);
  return thing;
}
