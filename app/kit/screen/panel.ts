// What opens over a screen: a veil that takes every tap, and on it a drawing fitted to the screen.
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
import { pop, popOut, stop, takeNoTaps } from './motions.ts';
import type { Place, Scale } from './scale.ts';
import type { State } from './state.ts';
import { tap } from './tap.ts';
import { UNNOTICED, waitingDots } from './waiting.ts';

export interface PanelPlan {
  /** What only this panel shows: loaded when it opens, freed when it is gone. */
  sheets?: readonly string[];
  /** Draws it in design pixels, once its pictures are there. */
  build: (panel: Panel) => void;
  /** Hears once that it closes. */
  onClose?: () => void;
  /**
   * What a tap on the dark does while the pictures are on their way, and with them the cross or button that would do it:
   * it closes the panel unless told. Null where the way out doesn't hang on them, or the panel is the only way on.
   */
  leaveUnseen?: (() => void) | null;
  /** `comes` and `goes`: how long it fades, in milliseconds. */
  veil?: Partial<typeof VEIL>;
  /** Whatever it doesn't cover can still be tapped. */
  letsTapsThrough?: boolean;
  /** The point about which it grows; the design's middle unless told. */
  middle?: { x: number; y: number };
  /** Where the upper left corner of the drawing stands; the whole design in the middle of the screen unless told. */
  fit?: (scale: Scale) => Place;
  /** How the drawing comes and goes; it pops unless told. */
  arrive?: (drawing: Phaser.GameObjects.Container) => void;
  leave?: (drawing: Phaser.GameObjects.Container, onEnd: () => void) => void;
}

const VEIL = { colour: 0x0d0628, alpha: 0.6, comes: 150, goes: 150 };
const ARRIVAL = { from: 0.7, peak: 1.04 };
const LEAVING = { peak: 1.04, up: 50, down: 100 };
/** As large as any screen, wherever its middle is. */
const EVERYWHERE = 8000;
const SHADE = 0.4;

export class Panel {
  /** Veil and drawing, for a screen that wants them lower than on top of everything. */
  readonly root: Phaser.GameObjects.Container;
  private readonly veil: Phaser.GameObjects.Rectangle;
  /** What moves: it stands at the panel's middle, and the drawing hangs in it. */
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
    this.drawing = add.container(-this.middle.x, -this.middle.y);
    this.stage = add.container(0, 0, this.drawing);
    this.root = add.container(0, 0, [this.veil, this.stage]);
    state.place(this.root, () => this.fit());
    this.fade(alpha, comes);
    this.root.once(Phaser.GameObjects.Events.DESTROY, (_: unknown, withState: boolean) => {
      // A state that is left frees all pictures itself, and knows which the next one shows too.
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

  /** However often it is asked to, it closes once. */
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

  /** What is there already shows at once. */
  private async fetch(sheets: readonly string[]): Promise<void> {
    const { state, stage, root } = this;
    const { pictures } = state.page;
    const areHere = pictures.missing(sheets) === 0;
    const coming = pictures.insist(this, sheets, () => Boolean(root.scene) && !this.closed);
    if (!areHere) {
      const meanwhile = this.wait();
      if (!(await coming)) return;
      meanwhile.destroy();
      // Only there, where the tap that opened it fell, a further one isn't meant for what has come.
      state.page.lastTap.renew();
    }
    this.plan.build(this);
    if (this.closed) return;
    if (this.plan.arrive) this.plan.arrive(stage);
    else pop(stage, ARRIVAL);
  }

  /** Shows that the pictures are on their way, and lets the player go. */
  private wait(): Phaser.GameObjects.Container {
    const { state, root, plan } = this;
    const { leaveUnseen = () => this.close(), letsTapsThrough } = plan;
    const meanwhile = state.add.container(0, 0);
    if (leaveUnseen && !letsTapsThrough) {
      // Where the veil isn't seen, the things below it would look as if they answered.
      const shade = state.add.rectangle(0, 0, EVERYWHERE, EVERYWHERE, VEIL.colour, SHADE).setAlpha(0);
      if (this.look.alpha === 0) state.tweens.add({ targets: shade, alpha: 1, delay: UNNOTICED });
      const dark = state.add.container(0, 0, shade).setSize(EVERYWHERE, EVERYWHERE);
      meanwhile.add(tap(dark, 'unseen', leaveUnseen, { pressed: 1 }));
    }
    meanwhile.add(waitingDots(state));
    root.add(meanwhile);
    return meanwhile;
  }

  private fit(): void {
    const { root, veil, stage, middle, plan } = this;
    // Nobody minds how the last of it goes.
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
