// Input handling: tells which thing a finger touches, and until when. `tap`, `hold`, `drag` and
// `ScrollList` build on it.
import Phaser from 'phaser';
import { type Area, reaches } from './area.ts';
import { Pane } from './Pane.ts';
import type { State } from './state.ts';

export type Finger = Phaser.Input.Pointer;
export type Touchable = Phaser.GameObjects.Image | Phaser.GameObjects.Text | Phaser.GameObjects.Container;

export interface TouchChoice {
  /** The part of the thing that can be touched, in its own pixels; its whole picture by default. */
  area?: Area;
  /** How far beyond its edges a small thing can still be touched, in its own pixels. */
  margin?: number;
  /** Whether a finger that slides onto the thing touches it too. */
  slides?: boolean;
  /** Milliseconds in which the thing ignores touches after another thing was tapped in the same spot. */
  waits?: number;
}

/** How far beyond its edges a thing keeps the finger that lies on it: the thing may move or shrink. */
const KEEPS = 24;

/** Names the thing, so that tests and the console find it, and calls `onTouch` at each touch. */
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
    // Coming down on a thing is also reported as sliding onto it, but is one touch. A finger
    // that drags something touches nothing else.
    if (page.ignoresTaps || Grip.isTaken(finger) || finger.event === lastTouch) return;
    lastTouch = finger.event;
    if (!lastTap.isFor(thing, finger)) return;
    lastTap.remember(thing, finger);
    onTouch(finger);
  };
  thing.on(GAMEOBJECT_POINTER_DOWN, touch);
  if (slides) thing.on(GAMEOBJECT_POINTER_OVER, (finger: Finger) => finger.isDown && touch(finger));
}

/** Whether a spot of the thing can be seen: a pane hides everything outside of its edges. */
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

export type Spot = Pick<Finger, 'x' | 'y'>;

/** Where a finger, or another spot of the screen, is in the pixels of the panel that the thing lies in. */
export function spotBeside(thing: Touchable, onScreen: Spot): Spot {
  const { cameras } = thing.scene;
  const { x, y } = cameras.main.getWorldPoint(onScreen.x, onScreen.y);
  const { scrollX, scrollY } = cameras.main;
  const inWorld = { x: x + scrollX * (thing.scrollFactorX - 1), y: y + scrollY * (thing.scrollFactorY - 1) };
  return thing.parentContainer?.getWorldTransformMatrix().applyInverse(inWorld.x, inWorld.y) ?? inWorld;
}

export interface GripActs {
  moves?: (isOnThing: boolean) => void;
  /**
   * Called once, at the end. `isLifted`: the player has lifted the finger, from this thing (`isOnThing`) or
   * from another one above or beside it. Otherwise the finger is lost: to the phone, to an ad, to a list that
   * it pulls, or because the thing is gone. Not called when the state is left.
   */
  ends: (isLifted: boolean, isOnThing: boolean) => void;
}

const grips = new Set<Grip>();

/** One finger on one thing, from the touch to its end. */
export class Grip {
  private readonly scene: Phaser.Scene;
  private readonly since: number;
  /** Whether no other thing can have this finger. */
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

  /** Gives the finger to this thing alone. */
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

  /** Whether the finger lies on the thing, with nothing above it. For timers; `moves` and `ends` get it. */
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

  /** Ends touches without an event: an ad takes all fingers silently, and a thing may hide under a finger. */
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

/** Takes the thing from every finger that holds it. It can be touched again at once. */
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
