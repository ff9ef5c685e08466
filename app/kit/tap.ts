// Makes a picture or a text answer to a finger.
import Phaser from 'phaser';

export interface TapChoice {
  /** Most things act when the finger lifts; few act at the touch. */
  on?: 'release' | 'press';
}

type Place = Record<'x' | 'y' | 'scaleX' | 'scaleY', number>;
type Tappable = Phaser.GameObjects.Image | Phaser.GameObjects.Text | Phaser.GameObjects.Container;

/** How far a pressed thing gives way under the finger. */
const PRESSED = 0.93;

/** Names the thing, so that tests and the console find it, and calls back once for each tap. */
export function tap<T extends Tappable>(
  thing: T,
  name: string,
  onTap: () => void,
  { on = 'release' }: TapChoice = {},
): T {
  const { GAMEOBJECT_POINTER_DOWN, GAMEOBJECT_POINTER_UP, GAMEOBJECT_POINTER_OUT } = Phaser.Input.Events;
  let rest: Place | null = null;
  const spring = () => {
    if (rest) thing.setPosition(rest.x, rest.y).setScale(rest.scaleX, rest.scaleY);
    rest = null;
  };
  thing.setName(name).setInteractive({ useHandCursor: true });
  thing.on(GAMEOBJECT_POINTER_DOWN, () => {
    if (on === 'press') {
      onTap();
      return;
    }
    rest = { x: thing.x, y: thing.y, scaleX: thing.scaleX, scaleY: thing.scaleY };
    const givesWay = (length: number, origin: number) => length * (1 - PRESSED) * (0.5 - origin);
    thing
      .setPosition(
        rest.x + givesWay(thing.displayWidth, thing.originX),
        rest.y + givesWay(thing.displayHeight, thing.originY),
      )
      .setScale(rest.scaleX * PRESSED, rest.scaleY * PRESSED);
  });
  thing.on(GAMEOBJECT_POINTER_OUT, spring);
  thing.on(GAMEOBJECT_POINTER_UP, () => {
    const pressedHere = rest !== null;
    spring();
    if (on === 'release' && pressedHere) onTap();
  });
  return thing;
}
