// Lays a running screen out by hand, from the console. It is loaded when somebody first calls it.
//
//   gc.ds('btnShop')    // or any thing of the screen: a finger drags it now, and the arrow keys push it
//   gc.debugRes         // "Debug: x: 120 y: 45", in the pixels of the panel that the button lies in
import Phaser from 'phaser';
import { drag } from './drag.ts';
import type { State } from './state.ts';
import type { Touchable } from './touch.ts';

const NOTHING_YET = 'Debug: ';
const PUSHES: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
};

export class LayoutAid {
  debugRes = NOTHING_YET;
  /** What the arrow keys push: the thing that was named or dragged last. */
  debugSpr: Touchable | null = null;

  constructor(private readonly state: State) {
    this.startDebug();
  }

  startDebug(): void {
    const { keyboard } = this.state.input;
    this.debugRes = NOTHING_YET;
    this.debugSpr = null;
    keyboard?.off('keydown', this.push, this).on('keydown', this.push, this);
  }

  ds(named?: Touchable | string): void {
    const sprite = typeof named === 'string' ? find(this.state.children.list, named) : named;
    if (!sprite) {
      console.warn('Specify the sprite for debug');
      return;
    }
    this.debugSpr = sprite;
    // A group without a size of its own is moved by the keys alone.
    if (!sprite.width) return;
    // While a button is moved by hand, it does nothing else.
    sprite.off(Phaser.Input.Events.GAMEOBJECT_POINTER_DOWN);
    drag(sprite, sprite.name, {
      begins: () => this.onDragStart(sprite),
      moves: () => this.onDragUpdate(sprite),
      ends: () => this.onDragStop(sprite),
    });
  }

  private onDragStart(sprite: Touchable): void {
    this.debugSpr = sprite;
    this.updateDebugText(sprite);
  }

  /** Keeps the thing on whole pixels. */
  private onDragUpdate(sprite: Touchable): void {
    sprite.setPosition(Math.round(sprite.x), Math.round(sprite.y));
    this.updateDebugText(sprite);
  }

  private onDragStop(sprite: Touchable): void {
    this.updateDebugText(sprite);
    console.log(this.debugRes);
  }

  private updateDebugText({ x, y }: Touchable): void {
    this.debugRes = `Debug: x: ${x} y: ${y}`;
  }

  private push({ code }: KeyboardEvent): void {
    const [x, y] = PUSHES[code] ?? [0, 0];
    const { debugSpr } = this;
    if (!debugSpr?.scene || (!x && !y)) return;
    debugSpr.setPosition(debugSpr.x + x, debugSpr.y + y);
    this.onDragStop(debugSpr);
  }
}

/** The uppermost thing of that name. */
function find(things: Phaser.GameObjects.GameObject[], name: string): Touchable | undefined {
  for (const thing of [...things].reverse()) {
    if (thing.name === name) return thing as Touchable;
    const inside = 'list' in thing && find(thing.list as typeof things, name);
    if (inside) return inside;
  }
  return undefined;
}
