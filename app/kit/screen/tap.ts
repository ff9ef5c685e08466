// Makes a picture or a text answer to a finger.
import Phaser from 'phaser';
import type { State } from './state.ts';

export interface TapChoice {
  /** Most things act when the finger lifts; few act at the touch. */
  on?: 'release' | 'press';
  /** How far beyond its edges a small thing still answers, in its own pixels. */
  margin?: number;
  /** How small it gets under the finger; 0.93 unless told. */
  pressed?: number;
}

type Place = Record<'x' | 'y' | 'scaleX' | 'scaleY', number>;
type Tappable = Phaser.GameObjects.Image | Phaser.GameObjects.Text | Phaser.GameObjects.Container;

/** Names the thing, so that tests and the console find it, and calls back once for each tap. */
export function tap<T extends Tappable>(
  thing: T,
  name: string,
  onTap: () => void,
  { on = 'release', margin = 0, pressed = 0.93 }: TapChoice = {},
): T {
  const { GAMEOBJECT_POINTER_DOWN, GAMEOBJECT_POINTER_UP, GAMEOBJECT_POINTER_OUT } = Phaser.Input.Events;
  const { page } = thing.scene as State;
  let rest: Place | null = null;
  /** When the finger came down that still has to lift; meanwhile it may slip off the thing and back. */
  let pressedAt: number | null = null;
  const giveWay = () => {
    if (rest) return;
    rest = { x: thing.x, y: thing.y, scaleX: thing.scaleX, scaleY: thing.scaleY };
    const shift = (length: number, origin: number) => length * (1 - pressed) * (0.5 - origin);
    thing
      .setPosition(
        rest.x + shift(thing.displayWidth, thing.originX),
        rest.y + shift(thing.displayHeight, thing.originY),
      )
      .setScale(rest.scaleX * pressed, rest.scaleY * pressed);
  };
  const spring = () => {
    if (rest) thing.setPosition(rest.x, rest.y).setScale(rest.scaleX, rest.scaleY);
    rest = null;
  };
  thing.setName(name).setInteractive({ useHandCursor: true });
  thing.input!.hitAreaCallback = ({ width, height }: Phaser.Geom.Rectangle, x: number, y: number) =>
    x >= -margin && y >= -margin && x <= width + margin && y <= height + margin;
  thing.on(GAMEOBJECT_POINTER_DOWN, (finger: Phaser.Input.Pointer) => {
    if (page.deaf) return;
    if (on === 'press') {
      onTap();
      return;
    }
    pressedAt = finger.downTime;
    giveWay();
  });
  thing.on(GAMEOBJECT_POINTER_OUT, spring);
  thing.on(GAMEOBJECT_POINTER_UP, (finger: Phaser.Input.Pointer) => {
    const lifted = finger.downTime === pressedAt && !finger.wasCanceled;
    spring();
    if (!lifted || page.deaf) return;
    pressedAt = null;
    onTap();
  });
  return thing;
}
