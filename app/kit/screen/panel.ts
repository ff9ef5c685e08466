// A panel over a screen: a dark veil that takes every tap, and on it a drawing fitted to the screen.
//
//   new Panel(this, {
//     sheets: ['market'],
//     build: (panel) => {
//       const leave = this.add.image(430, 60, 'marketClose');
//       panel.add(this.add.image(270, 480, 'marketBorder'), tap(leave, 'marketClose', () => panel.close()));
//     },
//     onClose: () => this.corners.setVisible(true),
//   });
import Phaser from 'phaser';
import { darkenBeside } from './beside.ts';
import { pop, popOut, stop, takeNoTaps } from './motions.ts';
import type { Place, Scale } from './scale.ts';
import type { State } from './state.ts';
import { tap } from './tap.ts';
import { UNNOTICED, waitingDots } from './waiting.ts';

export interface PanelPlan {
  /** Sheets that only this panel shows: loaded when it opens, freed when it is gone. */
  sheets?: readonly string[];
  /** Draws the panel in design pixels, once its sheets are here. */
  build: (panel: Panel) => void;
  /** Called once, when the panel begins to close. */
  onClose?: () => void;
  /**
   * What a tap on the veil does while the sheets are on their way, since the panel's own
   * buttons aren't there yet; by default it closes the panel. Null if the player can leave
   * without the sheets, or isn't meant to leave.
   */
  leaveUnseen?: (() => void) | null;
  /** Changes to the veil's look. `comes` and `goes` are the times that it takes to fade, in milliseconds. */
  veil?: Partial<typeof VEIL>;
  /** Whether the screen beside the drawing can still be tapped. */
  letsTapsThrough?: boolean;
  /** The point from which the drawing grows; the design's middle by default. */
  middle?: { x: number; y: number };
  /** Returns scale and upper left corner of the drawing. By default the whole design fits the screen. */
  fit?: (scale: Scale) => Place;
  /** How the drawing comes; by default it pops up. */
  arrive?: (drawing: Phaser.GameObjects.Container) => void;
  /** How the drawing goes; by default it shrinks away. Has to call `onEnd`. */
  leave?: (drawing: Phaser.GameObjects.Container, onEnd: () => void) => void;
}

const VEIL = { colour: 0x0d0628, alpha: 0.6, comes: 150, goes: 150 };
const ARRIVAL = { from: 0.7, peak: 1.04 };
const LEAVING = { peak: 1.04, up: 50, down: 100 };
/** Size of a shade that covers any screen, wherever its middle is. */
const EVERYWHERE = 8000;
const SHADE = 0.4;

export class Panel {
  /** Veil and drawing. A screen can move them below things that should stay on top. */
  readonly root: Phaser.GameObjects.Container;
  private readonly veil: Phaser.GameObjects.Rectangle;
  /** The part that moves when the panel comes and goes. It stands at `middle`, and the drawing lies in it. */
  private readonly stage: Phaser.GameObjects.Container;
  private readonly drawing: Phaser.GameObjects.Container;
  private readonly middle: { x: number; y: number };
  private closed = false;

  constructor(
    readonly state: State,
    private readonly plan: PanelPlan,
  ) {
    const { add, page } = state;
    const { width, height } = page.scale;
    const { sheets = [], middle } = plan;
    const { colour, alpha, comes } = this.look;
    this.middle = middle ?? { x: width / 2, y: height / 2 };
    this.veil = add.rectangle(0, 0, 1, 1, colour, 0).setOrigin(0);
    if (!plan.letsTapsThrough) this.veil.setInteractive();
    darkenBeside(this.veil);
    this.drawing = add.container(-this.middle.x, -this.middle.y);
    this.stage = add.container(0, 0, this.drawing);
    this.root = add.container(0, 0, [this.veil, this.stage]);
    state.place(this.root, () => this.fit());
    this.fade(alpha, comes);
    this.root.once(Phaser.GameObjects.Events.DESTROY, (_: unknown, withState: boolean) => {
      // When the whole state is left, the page frees its pictures, except those that the next one shows too.
      if (!withState) page.pictures.free(this);
    });
    if (!plan.letsTapsThrough) page.ignoreSecondTap();
    void this.fetch(sheets);
  }

  get isOpen(): boolean {
    return !this.closed;
  }

  add(...parts: Phaser.GameObjects.GameObject[]): void {
    this.drawing.add(parts);
  }

  /** Closes the panel; calling it again does nothing. */
  close(): void {
    if (this.closed) return;
    this.closed = true;
    const { state, root, stage, plan } = this;
    takeNoTaps(root);
    if (!plan.letsTapsThrough) state.page.ignoreSecondTap();
    this.fade(0, this.look.goes);
    const leave = plan.leave ?? ((drawing, onEnd) => popOut(drawing, { ...LEAVING, onEnd }));
    leave(stage, () => root.destroy());
    plan.onClose?.();
  }

  /** Loads the sheets, if they aren't here yet, and draws the panel. */
  private async fetch(sheets: readonly string[]): Promise<void> {
    const { state, stage, root } = this;
    const { pictures } = state.page;
    const areHere = pictures.missing(sheets) === 0;
    const coming = pictures.loadWithRetry(this, sheets, () => Boolean(root.scene) && !this.closed);
    if (!areHere) {
      const meanwhile = this.wait();
      if (!(await coming)) return;
      meanwhile.destroy();
      // A second tap on the spot that opened the panel isn't meant for what has just appeared there.
      state.page.lastTap.renew();
    }
    this.plan.build(this);
    if (this.closed) return;
    if (this.plan.arrive) this.plan.arrive(stage);
    else pop(stage, ARRIVAL);
  }

  /** Shows that the sheets are on their way, and lets the player leave by a tap on the veil. */
  private wait(): Phaser.GameObjects.Container {
    const { state, root, plan } = this;
    const { leaveUnseen = () => this.close(), letsTapsThrough } = plan;
    const meanwhile = state.add.container(0, 0);
    if (leaveUnseen && !letsTapsThrough) {
      // Under a veil that can't be seen, the screen would look as if it answered: darken it after a while.
      const shade = state.add.rectangle(0, 0, EVERYWHERE, EVERYWHERE, VEIL.colour, SHADE).setAlpha(0);
      if (this.look.alpha === 0) state.tweens.add({ targets: shade, alpha: 1, delay: UNNOTICED });
      darkenBeside(shade);
      const dark = state.add.container(0, 0, shade).setSize(EVERYWHERE, EVERYWHERE);
      meanwhile.add(tap(dark, 'unseen', leaveUnseen, { pressed: 1 }));
    }
    meanwhile.add(waitingDots(state));
    root.add(meanwhile);
    return meanwhile;
  }

  private fit(): void {
    const { root, veil, stage, middle, plan } = this;
    // A panel that is on its way out just disappears.
    if (this.closed) {
      root.destroy();
      return;
    }
    const { scale: screen } = this.state.page;
    const { x, y, scale } = plan.fit?.(screen) ?? screen.scaleToFit();
    veil.setScale(screen.realWidth, screen.realHeight);
    stop(stage);
    stage.setScale(scale).setPosition(x + middle.x * scale, y + middle.y * scale);
  }

  private get look(): typeof VEIL {
    return { ...VEIL, ...this.plan.veil };
  }

  private fade(fillAlpha: number, duration: number): void {
    this.state.tweens.killTweensOf(this.veil);
    this.state.tweens.add({ targets: this.veil, fillAlpha, duration });
  }
}
