// Fingers on things: which thing is touched, and what ends it. `tap`, `hold`, `drag` and `ScrollList` stand on this.
import Phaser from 'phaser';
import { type Area, reaches } from './area.ts';
import { Pane } from './Pane.ts';
import type { State } from './state.ts';

export type Finger = Phaser.Input.Pointer;
export type Touchable = Phaser.GameObjects.Image | Phaser.GameObjects.Text | Phaser.GameObjects.Container;

export interface TouchChoice {
  /** Where it answers, in its own pixels; its whole picture unless told. */
  area?: Area;
  /** How far beyond its edges a small thing still answers, in its own pixels. */
  margin?: number;
  /** A finger that slides onto it touches it too. */
  slides?: boolean;
  /** Where another thing has just been tapped, it answers only after so many milliseconds. */
  waits?: number;
}

/** So far beyond its edges a thing keeps the finger that lies on it, even if it moves or shrinks meanwhile. */
const KEEPS = 24;

/** Names the thing, so that tests and the console find it, and calls back at each touch. */
export function listen(
  thing: Touchable,
  name: string,
  onTouch: (finger: Finger) => void,
  { area, margin = 0, slides = false, waits = 0 }: TouchChoice,
): void {
  const { GAMEOBJECT_POINTER_DOWN, GAMEOBJECT_POINTER_OVER } = Phaser.Input.Events;
  const { page } = thing.scene as State;
  const { lastTap } = page;
  lastTap.warn(thing, waits);
  thing.setName(name).setInteractive({ useHandCursor: true });
  thing.input!.hitAreaCallback = ({ width, height }: Phaser.Geom.Rectangle, x: number, y: number) => {
    const beyond = margin + (!slides && isHeld(thing) ? KEEPS : 0);
    const isNear = area
      ? reaches(area, beyond, x, y)
      : x >= -beyond && y >= -beyond && x <= width + beyond && y <= height + beyond;
    return isNear && isInSight(thing, x, y);
  };
  let lastTouch: Event | null = null;
  const touch = (finger: Finger) => {
    // A finger that comes down on a thing comes over it at the same moment; one that drags something passes by.
    if (page.deaf || Grip.isTaken(finger) || finger.event === lastTouch) return;
    lastTouch = finger.event;
    if (!lastTap.isFor(thing, finger)) return;
    lastTap.remember(thing, finger);
    onTouch(finger);
  };
  thing.on(GAMEOBJECT_POINTER_DOWN, touch);
  if (slides) thing.on(GAMEOBJECT_POINTER_OVER, (finger: Finger) => finger.isDown && touch(finger));
}

/** What lies behind a pane answers where it shows. */
function isInSight(thing: Touchable, x: number, y: number): boolean {
  for (let panel = thing.parentContainer; panel; panel = panel.parentContainer) {
    if (!(panel instanceof Pane)) continue;
    const { displayOriginX, displayOriginY } = thing;
    const spot = thing.getWorldTransformMatrix().transformPoint(x - displayOriginX, y - displayOriginY);
    const behind = panel.getWorldTransformMatrix().applyInverse(spot.x, spot.y);
    if (!panel.frames(behind.x, behind.y)) return false;
  }
  return true;
}

/** How far the finger has moved since it came down, in pixels of the window. */
export const pulled = (finger: Finger): number => finger.getDistance() / globalThis.devicePixelRatio;

/** Where the finger is, in the pixels of the panel that the thing lies in. */
export function spotBeside(thing: Touchable, finger: Finger): { x: number; y: number } {
  const { cameras } = thing.scene;
  const { x, y } = cameras.main.getWorldPoint(finger.x, finger.y);
  const { scrollX, scrollY } = cameras.main;
  const inWorld = { x: x + scrollX * (thing.scrollFactorX - 1), y: y + scrollY * (thing.scrollFactorY - 1) };
  return thing.parentContainer?.getWorldTransformMatrix().applyInverse(inWorld.x, inWorld.y) ?? inWorld;
}

export interface GripActs {
  moves?: (isOnThing: boolean) => void;
  /**
   * Called once. Either the player has lifted the finger, from this thing or from another that lies above it or
   * beside it; or it is lost: to the phone, to an ad, to a list that it pulls, or because the thing is gone.
   * A state that is left calls nothing any more.
   */
  ends: (isLifted: boolean, isOnThing: boolean) => void;
}

const grips = new Set<Grip>();

/** One finger on one thing, from the touch to whatever ends it. */
export class Grip {
  private readonly scene: Phaser.Scene;
  private readonly since: number;
  /** No other thing has this finger any more. */
  private isAlone = false;

  constructor(
    readonly thing: Phaser.GameObjects.GameObject,
    readonly finger: Finger,
    private readonly acts: GripActs,
  ) {
    const { POINTER_MOVE, POINTER_UP, POINTER_UP_OUTSIDE } = Phaser.Input.Events;
    this.scene = thing.scene;
    this.since = finger.downTime;
    this.scene.input
      .on(POINTER_MOVE, this.move, this)
      .on(POINTER_UP, this.lift, this)
      .on(POINTER_UP_OUTSIDE, this.lift, this);
    this.scene.events
      .on(Phaser.Scenes.Events.PRE_UPDATE, this.check, this)
      .on(Phaser.Scenes.Events.SHUTDOWN, this.forget, this);
    grips.add(this);
  }

  /** From now on the finger is this thing's alone. */
  take(): void {
    this.isAlone = true;
    (this.scene as State).page.lastTap.forget();
    for (const grip of grips) if (grip !== this && grip.finger === this.finger) grip.end();
  }

  end(isLifted = false, isOnThing = false): void {
    if (!grips.has(this)) return;
    this.forget();
    this.acts.ends(isLifted, isOnThing);
  }

  /** Whether the finger lies on the thing and on nothing above it. For clocks; the finger's own events tell it by themselves. */
  get isOnThing(): boolean {
    const { input } = this.scene;
    return input.sortGameObjects(input.hitTestPointer(this.finger), this.finger)[0] === this.thing;
  }

  static isTaken(finger: Finger): boolean {
    return [...grips].some((grip) => grip.isAlone && grip.finger === finger);
  }

  private move(finger: Finger, under: Phaser.GameObjects.GameObject[]): void {
    if (finger === this.finger && grips.has(this)) this.acts.moves?.(under[0] === this.thing);
  }

  private lift(finger: Finger, under: Phaser.GameObjects.GameObject[] = []): void {
    if (finger === this.finger) this.end(!finger.wasCanceled, under[0] === this.thing);
  }

  /** Not every end is reported: an ad takes all fingers in silence, and a thing may hide under one. */
  private check(): void {
    const { isDown, downTime } = this.finger;
    if (!isDown || downTime !== this.since || !this.scene.input.enabled || !answers(this.thing)) this.end();
  }

  private forget(): void {
    const { POINTER_MOVE, POINTER_UP, POINTER_UP_OUTSIDE } = Phaser.Input.Events;
    grips.delete(this);
    this.scene.input
      .off(POINTER_MOVE, this.move, this)
      .off(POINTER_UP, this.lift, this)
      .off(POINTER_UP_OUTSIDE, this.lift, this);
    this.scene.events
      .off(Phaser.Scenes.Events.PRE_UPDATE, this.check, this)
      .off(Phaser.Scenes.Events.SHUTDOWN, this.forget, this);
  }
}

export const isHeld = (thing: Phaser.GameObjects.GameObject): boolean =>
  [...grips].some((grip) => grip.thing === thing);

/** Takes the thing out of every finger that holds it; it can be touched again at once. */
export function letGo(thing: Phaser.GameObjects.GameObject): void {
  for (const grip of grips) if (grip.thing === thing) grip.end();
}

/** Whether the thing is still there to be touched. */
function answers(thing: Phaser.GameObjects.GameObject): boolean {
  if (!thing.scene || !thing.input?.enabled) return false;
  for (let panel: typeof thing | null = thing; panel; panel = panel.parentContainer)
    if (!(panel as Touchable).visible) return false;
  return true;
}
