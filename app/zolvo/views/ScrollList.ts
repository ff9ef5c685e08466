// Rows behind a window, which a finger moves up and down.
import Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';

export interface Window {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** So far beyond its ends the list can be pulled; let go, it springs back. */
const OVERFLOW = 100;
const SPRING = 250;

export class ScrollList {
  readonly group: Phaser.GameObjects.CustomContext;
  private readonly rows: Phaser.GameObjects.Container;
  private held: { pointer: number; list: number } | null = null;

  /** The rows stand one below the other, from the window's top on. */
  constructor(
    private readonly state: State,
    private readonly window: Window,
    rows: Phaser.GameObjects.GameObject[],
    private readonly length: number,
  ) {
    this.rows = state.add.container(window.x, window.y, rows);
    this.group = state.add.customcontext(0, 0, [this.rows], (context) => {
      const { x, y, width, height } = this.onCanvas();
      context.setScissorBox(x, y, width, height);
    });
    const { POINTER_DOWN, POINTER_MOVE, POINTER_UP } = Phaser.Input.Events;
    const { input } = state;
    input
      .on(POINTER_DOWN, this.hold, this)
      .on(POINTER_MOVE, this.pull, this)
      .on(POINTER_UP, this.letGo, this);
    this.group.once(Phaser.GameObjects.Events.DESTROY, () =>
      input
        .off(POINTER_DOWN, this.hold, this)
        .off(POINTER_MOVE, this.pull, this)
        .off(POINTER_UP, this.letGo, this),
    );
  }

  private onCanvas(): Phaser.Geom.Rectangle {
    const { x, y, width, height } = this.window;
    const { zoom } = this.state.page;
    const matrix = this.group.getWorldTransformMatrix();
    const corner = matrix.transformPoint(x, y);
    const scale = matrix.scaleX * zoom;
    return new Phaser.Geom.Rectangle(corner.x * zoom, corner.y * zoom, width * scale, height * scale);
  }

  private hold({ x, y }: Phaser.Input.Pointer): void {
    if (!this.onCanvas().contains(x, y)) return;
    this.state.tweens.killTweensOf(this.rows);
    this.held = { pointer: y, list: this.rows.y };
  }

  private pull({ y }: Phaser.Input.Pointer): void {
    if (!this.held) return;
    const moved = (y - this.held.pointer) * (this.window.height / this.onCanvas().height);
    this.rows.y = Phaser.Math.Clamp(this.held.list + moved, this.lowest - OVERFLOW, this.window.y + OVERFLOW);
  }

  private letGo(): void {
    if (!this.held) return;
    this.held = null;
    const y = Phaser.Math.Clamp(this.rows.y, this.lowest, this.window.y);
    if (y !== this.rows.y)
      this.state.tweens.add({ targets: this.rows, y, duration: SPRING, ease: 'Sine.easeOut' });
  }

  /** Where the rows stand when the last of them is in sight. */
  private get lowest(): number {
    const { y, height } = this.window;
    return y - Math.max(0, this.length - height);
  }
}
