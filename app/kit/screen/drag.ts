// Makes a thing follow a finger. Several fingers drag several things at once.
//
//   drag(ram, 'ram1', { drops: () => judge() }, { within: { left: 75, right: 200, top: 300, bottom: 300 } });
//   letGo(ram);   // from `touch.ts`: ends the drag, so that the code can put the thing elsewhere
import { type Finger, Grip, isHeld, listen, spotBeside, type Touchable, type TouchChoice } from './touch.ts';

export interface DragActs {
  begins?: () => void;
  /** Called when the thing has followed the finger to a new place. */
  moves?: () => void;
  /** Called at the end, whatever its reason: the phone, an ad or `letGo` can end a drag without a drop. */
  ends?: () => void;
  /** Called after `ends`, when the player has dropped the thing where it is now. */
  drops?: () => void;
}

export interface DragChoice extends TouchChoice {
  /** Limits of the thing's own place, in the pixels of the panel that it lies in. */
  within?: { left?: number; right?: number; top?: number; bottom?: number };
}

/** Names the thing and lets it follow the finger from the touch on. One finger drags it at a time. */
export function drag<T extends Touchable>(
  thing: T,
  name: string,
  { begins, moves, ends, drops }: DragActs = {},
  { within = {}, ...choice }: DragChoice = {},
): T {
  const { left = -Infinity, right = Infinity, top = -Infinity, bottom = Infinity } = within;
  const grasp = (finger: Finger) => {
    if (isHeld(thing)) return;
    const start = spotBeside(thing, finger);
    const offset = { x: thing.x - start.x, y: thing.y - start.y };
    const grip = new Grip(thing, finger, {
      moves: () => {
        const { x, y } = spotBeside(thing, finger);
        thing.setPosition(
          Math.min(right, Math.max(left, x + offset.x)),
          Math.min(bottom, Math.max(top, y + offset.y)),
        );
        moves?.();
      },
      ends: (isLifted) => {
        ends?.();
        if (isLifted) drops?.();
      },
    });
    grip.take();
    begins?.();
  };
  listen(thing, name, grasp, choice);
  return thing;
}
