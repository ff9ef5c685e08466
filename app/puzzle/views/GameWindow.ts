// A window over the island or over a level. It slides into its place, and nothing beneath it takes taps.
//
//   new GameWindow(this, 'levelFailed', {
//     title: 'Уровень 21',
//     share: 0.65,
//     sheets: ['levelLost'],
//     build: (add) => add(this.add.image(0, -50, 'ui02', 'hardShotIcon')),
//     onClose: () => showAd(),
//   });
//
// Everything in a window is drawn about (0, 0), the window's middle.
import Phaser from 'phaser';
import { slide } from '../../kit/screen/motions.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { Place, Scale } from '../../kit/screen/scale.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { mobileMode } from '../session.ts';
import { tapAnywhere } from './anywhere.ts';
import { lettering } from './lettering.ts';

type Things = Phaser.GameObjects.GameObject[];

export interface WindowPlan {
  /** The words on top of the board. Without a title there is no board, only the content. */
  title?: string;
  /** Which board the window has; `windowSteps` by default. */
  board?: keyof typeof BOARDS;
  sheets?: readonly string[];
  /**
   * Draws the content: `put` adds things to the window, `behind` holds those that look out from behind the
   * board, and `screen` those that keep to the edge of the screen.
   */
  build: (
    put: (...things: Things) => void,
    behind: Phaser.GameObjects.Container,
    screen: Phaser.GameObjects.Container,
  ) => void;
  /** `onClose` is called once when the window begins to close, `onGone` when it has disappeared. */
  onClose?: () => void;
  onGone?: () => void;
  /** The part of the design size that a phone shows: the smaller it is, the larger the window. */
  share?: number;
  /** Where the window stands and how large it is, in place of `share` and `lower`. */
  stand?: (scale: Scale) => Place;
  /** How far below the middle of the screen the window's middle stands. */
  lower?: number;
  /** Whether the board has a cross that closes the window; true by default. */
  hasCross?: boolean;
  /**
   * When a tap beside the board closes the window; `once open` by default. Unless it is `never`, a tap also
   * closes the window while its pictures are on their way.
   */
  closesBeside?: 'at once' | 'once open' | 'never';
  /** How dark the screen gets around the window, from 0 to 1. */
  dimmer?: number;
  motion?: Partial<typeof MOTION>;
  /** Milliseconds until the window counts as open. Without it, that is when the window has stopped. */
  opensAfter?: number;
}

/**
 * `from` and `to`: how far the window slides in and out, in pixels. `comes` and `goes`: how long, in
 * milliseconds. `alpha`: how much of it shows at first.
 */
const MOTION = { from: -50, alpha: 0, comes: 450, to: 30, goes: 250 };
const BOARDS = {
  windowSteps: { height: 404, sheet: 'window' },
  windowFriends: { height: 510, sheet: 'tallWindow' },
};
const WIDTH = 600;
const FITTINGS = ['fittings', 'hollows'];
const TITLE = { below: 24, room: 210 };

export class GameWindow {
  /** True once the window counts as open: from then on its main button acts. */
  fullOpen = false;
  private readonly panel: Panel;
  private readonly height: number;

  constructor(
    private readonly state: State,
    /** Begins the names of the window's own buttons. */
    private readonly name: string,
    private readonly plan: WindowPlan,
  ) {
    const { sheets = [], title, board = 'windowSteps', dimmer = 0.8, onClose, onGone } = plan;
    const { height, sheet } = BOARDS[board];
    const motion = { ...MOTION, ...plan.motion };
    this.height = height;
    this.panel = new Panel(state, {
      sheets: [...(title === undefined ? [] : [...FITTINGS, sheet]), ...sheets],
      veil: { colour: 0, alpha: dimmer, comes: motion.comes, goes: motion.goes },
      middle: { x: 0, y: 0 },
      leaveUnseen: plan.closesBeside === 'never' ? null : undefined,
      fit: plan.stand ?? ((scale) => this.middle(scale)),
      build: (panel) => this.build(panel),
      arrive: (drawing) => this.arrive(drawing, motion),
      leave: (drawing, onEnd) => {
        state.tweens.killTweensOf(drawing);
        slide(drawing, { y: drawing.y + motion.to }, { ms: motion.goes });
        state.tweens.add({ targets: drawing, alpha: 0, duration: motion.goes, onComplete: onEnd });
      },
      onClose,
    });
    this.panel.root.once(Phaser.GameObjects.Events.DESTROY, (_: unknown, withState: boolean) => {
      if (!withState) onGone?.();
    });
  }

  get isOpen(): boolean {
    return this.panel.isOpen;
  }

  close(): void {
    this.fullOpen = false;
    this.panel.close();
  }

  private middle({ realWidth, realHeight, scaleRatio }: Scale): Place {
    const { share = 1, lower = 0 } = this.plan;
    const told = mobileMode ? Math.min(1, scaleRatio / share) : 1;
    const scale = Math.min(told, realWidth / WIDTH, realHeight / (this.height + 10));
    return { x: realWidth / 2, y: realHeight / 2 + lower * scale, scale };
  }

  private build(panel: Panel): void {
    const { plan } = this;
    const { title, hasCross = true, closesBeside } = plan;
    if (closesBeside !== 'never') panel.add(this.surroundings());
    const behind = this.state.add.container(0, 0);
    panel.add(behind);
    if (title !== undefined) panel.add(...this.board(title));
    plan.build((...things) => panel.add(...things), behind, panel.root);
    if (title !== undefined && hasCross) panel.add(this.cross());
  }

  private arrive(drawing: Phaser.GameObjects.Container, { from, alpha, comes }: typeof MOTION): void {
    const { tweens, time } = this.state;
    const { y } = drawing;
    drawing.setY(y + from).setAlpha(alpha);
    slide(drawing, { y }, { ms: comes, ease: 'Quad.easeOut' });
    const open = () => {
      this.fullOpen = this.isOpen;
    };
    const { opensAfter } = this.plan;
    // The window opens when the motion ends, not by a timer: on a slow device the two drift apart, and a
    // window that has stopped must answer taps.
    const onComplete = opensAfter === undefined ? open : undefined;
    tweens.add({ targets: drawing, alpha: 1, duration: comes, ease: 'Quad.easeOut', onComplete });
    if (opensAfter !== undefined) time.delayedCall(opensAfter, open);
  }

  private surroundings(): Phaser.GameObjects.Container {
    const isSoon = this.plan.closesBeside === 'at once';
    return tapAnywhere(this.state, `${this.name}Beside`, () => (isSoon || this.fullOpen) && this.close());
  }

  private board(title: string): Things {
    const { state, plan, height } = this;
    const { add } = state;
    const top = TITLE.below - height / 2;
    const words = state
      .write(0, top - 4, title, lettering('title', 27, { stroke: '#0b4a54', strokeThickness: 6 }))
      .setOrigin(0.5);
    words.setScale(Math.min(1, TITLE.room / words.width));
    return [
      add.image(0, 0, 'ui02', plan.board ?? 'windowSteps').setInteractive(),
      add.image(0, top, 'ui02', 'titlePanel'),
      words,
    ];
  }

  private cross(): Phaser.GameObjects.Image {
    const cross = this.state.add.image(WIDTH / 2 - 58, 32 - this.height / 2, 'ui02', 'btnClose');
    const press = () => {
      this.state.page.sounds.play('click');
      this.close();
    };
    return tap(cross, `${this.name}Close`, press, { margin: 4 });
  }
}
