// Things that follow a finger, and whether they have met when it lets go.
import Phaser from 'phaser';
import type { Level, Thing } from '../level.ts';

export interface DragPlan {
  /** The thing stays within these bounds. */
  x?: readonly [least: number, most: number];
  y?: readonly [least: number, most: number];
  onStart?: () => void;
  onMove?: () => void;
  /** The finger lets go. */
  onDrop?: () => void;
}

/** The finger holds the thing where it took it; two fingers may each hold one. */
export function drag<T extends Thing>(level: Level, thing: T, plan: DragPlan = {}, name = thing.name): T {
  const { GAMEOBJECT_DRAG, GAMEOBJECT_DRAG_END, GAMEOBJECT_DRAG_START } = Phaser.Input.Events;
  const { x = FREE, y = FREE, onStart, onMove, onDrop } = plan;
  let hold = { x: 0, y: 0 };
  const at = ({ x, y }: Phaser.Input.Pointer) => level.getWorldTransformMatrix().applyInverse(x, y);
  thing.setName(name).setInteractive({ draggable: true, useHandCursor: true });
  thing.on(GAMEOBJECT_DRAG_START, (finger: Phaser.Input.Pointer) => {
    const spot = at(finger);
    hold = { x: thing.x - spot.x, y: thing.y - spot.y };
    onStart?.();
  });
  thing.on(GAMEOBJECT_DRAG, (finger: Phaser.Input.Pointer) => {
    const spot = at(finger);
    thing.setPosition(Phaser.Math.Clamp(spot.x + hold.x, ...x), Phaser.Math.Clamp(spot.y + hold.y, ...y));
    onMove?.();
  });
  thing.on(GAMEOBJECT_DRAG_END, () => onDrop?.());
  return thing;
}

const FREE = [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY] as const;

/** Their frames overlap or touch. */
export const meets = (one: Thing, other: Thing): boolean =>
  Phaser.Geom.Intersects.RectangleToRectangle(one.getBounds(), other.getBounds());
