// Makes a thing follow a finger. Several fingers drag several things at once.
import Phaser from 'phaser';
import type { Thing } from './level.ts';

export interface DragActs {
  begins?: () => void;
  /** The thing has followed the finger to a new place. */
  moves?: () => void;
  /** The player has let go of it where it is now. */
  drops?: () => void;
}

/** How far the thing's own place can go, in the pixels of the panel that it lies in. */
export interface DragBounds {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

export function drag<T extends Thing>(
  thing: T,
  name: string,
  { begins, moves, drops }: DragActs,
  {
    within: { left = -Infinity, right = Infinity, top = -Infinity, bottom = Infinity } = {},
  }: {
    within?: DragBounds;
  } = {},
): T {
  const { GAMEOBJECT_DRAG, GAMEOBJECT_DRAG_END, GAMEOBJECT_DRAG_START } = Phaser.Input.Events;
  let hold = { x: 0, y: 0 };
  const spotBeside = ({ x, y }: Phaser.Input.Pointer) =>
    thing.parentContainer.getWorldTransformMatrix().applyInverse(x, y);
  thing.setName(name).setInteractive({ draggable: true, useHandCursor: true });
  thing.on(GAMEOBJECT_DRAG_START, (finger: Phaser.Input.Pointer) => {
    const spot = spotBeside(finger);
    hold = { x: thing.x - spot.x, y: thing.y - spot.y };
    begins?.();
  });
  thing.on(GAMEOBJECT_DRAG, (finger: Phaser.Input.Pointer) => {
    const spot = spotBeside(finger);
    thing.setPosition(
      Phaser.Math.Clamp(spot.x + hold.x, left, right),
      Phaser.Math.Clamp(spot.y + hold.y, top, bottom),
    );
    moves?.();
  });
  thing.on(GAMEOBJECT_DRAG_END, () => drops?.());
  return thing;
}
