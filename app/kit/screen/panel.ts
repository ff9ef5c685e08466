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
import { pop, popOut, pulse, stop, takeNoTaps } from './motions.ts';
import type { Place, Scale } from './scale.ts';
import type { State } from './state.ts';

export interface PanelPlan {
  /** What only this panel shows: loaded when it opens, freed when it is gone. */
  sheets?: readonly string[];
  /** Draws it in design pixels, once its pictures are there. */
  build: (panel: Panel) => void;
  /** Hears once that it closes, by a tap or because its pictures didn't come. */
  onClose?: () => void;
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
/** Pictures that come sooner need no sign that they are on their way. */
const UNNOTICED = 300;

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
    const { state, stage } = this;
    const { pictures } = state.page;
    const coming = pictures.load(this, sheets);
    if (pictures.missing(sheets) > 0) {
      const dots = waitingDots(this);
      const came = await coming;
      dots.destroy();
      if (!this.root.scene || this.closed) return;
      if (!came) {
        this.close();
        return;
      }
      // Only there, where the tap that opened it fell, a further one isn't meant for what has come.
      state.page.lastTap.renew();
    }
    this.plan.build(this);
    if (this.closed) return;
    if (this.plan.arrive) this.plan.arrive(stage);
    else pop(stage, ARRIVAL);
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

/** The panel's pictures are on their way. They show in the middle of the screen, wherever the drawing will hang. */
function waitingDots({ root, state }: Panel): Phaser.GameObjects.Container {
  const { realHeight, realWidth, scaleRatio } = state.page.scale;
  const dots = [-32, 0, 32].map((x) => state.add.circle(x, 0, 9, 0xffffff));
  dots.forEach((dot, i) => {
    pop(dot, { delay: UNNOTICED, onEnd: () => pulse(dot, { peak: 0.5, delay: i * 150 }) });
  });
  const row = state.add.container(realWidth / 2, realHeight / 2, dots).setScale(scaleRatio);
  root.add(row);
  return row;
}
