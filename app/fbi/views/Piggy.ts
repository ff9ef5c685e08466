// A piggy bank on a rope, which hangs out of sight above the level until it drops in.
import Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { slide } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { letters } from './lettering.ts';
import { belowNotch } from './safe-area.ts';
import { SOFT } from './transitions.ts';

/** How far the piggy bank swings below its place, in design pixels. */
const BOB = 20;
const [WIDTH, HEIGHT] = [170, 554];
/** Scale of the piggy bank aside, where it has to fit between the question and the player's coins. */
const SMALL = 0.65;
/** Aside, the piggy bank's feet stand at this height: on the frame of the question's board. */
const FRAME = 184;
/**
 * The heights that the piggy bank can hang at, in design pixels. Aside, it has no rope, which would hang across the
 * player's coins.
 */
const [UP, ASIDE, DOWN] = [-10 - HEIGHT, FRAME - SMALL * HEIGHT, -80];
/** From the right edge of the screen to the left edge of the piggy bank. */
const FROM_RIGHT = { aside: 206, else: 1.2 * WIDTH };
/** Width of a line on the sign, while the piggy bank is whole and when it is broken. */
const LINE = { whole: 90, broken: 88 };

export class Piggy extends Phaser.GameObjects.Container {
  /** The present height: `UP`, `ASIDE` or `DOWN`. */
  private hangs = UP;
  private readonly rope: Phaser.GameObjects.Image;
  private readonly sign: (Phaser.GameObjects.Image | Phaser.GameObjects.Text)[];

  constructor(
    private readonly screen: State,
    pressMe: string,
    onTap: () => void,
  ) {
    super(screen);
    const { add } = screen;
    const piggy = tap(
      add.image(0, 414, 'pgPiggy').setOrigin(0),
      'pgPiggy',
      () => {
        piggy.disableInteractive();
        onTap();
      },
      { on: 'press' },
    );
    this.sign = [
      add.image(26, 332, 'pgDesk').setOrigin(0),
      fitLine(screen.write(86, 360, pressMe, letters(24)).setOrigin(0.5).setAngle(-5), LINE.whole),
    ];
    this.rope = add.image(28, 0, 'pgRope').setOrigin(0);
    this.add([this.rope, ...this.sign, piggy]);
    screen.add.existing(this);
    screen.place(this, () => this.hang());
  }

  drop(): void {
    this.hangs = DOWN;
    const { y } = this.home;
    const below = { y: y + BOB * this.scale };
    slide(this, below, { ms: 1000, ...SOFT, onEnd: () => slide(this, { y }, { ms: 300, ...SOFT }) });
  }

  /** Moves aside, so that a piggy bank that the player has seen hides neither question nor picture. */
  waitAside(): void {
    this.hangs = ASIDE;
    const { x, y, scale } = this.home;
    slide(this, { x, y }, { ms: 1000, ...SOFT });
    this.screen.tweens.add({ targets: this, scale, duration: 1000, ...SOFT });
    this.screen.tweens.add({ targets: [this.rope, ...this.sign], alpha: 0, duration: 500 });
  }

  pullUp(onGone: () => void): void {
    const below = { y: this.home.y + BOB * this.scale };
    this.hangs = UP;
    const leave = () => slide(this, { y: this.home.y }, { ms: 1000, ...SOFT, onEnd: onGone });
    slide(this, below, { ms: 300, ...SOFT, onEnd: leave });
  }

  /** Shows the broken piggy bank and when the next one comes, low enough for the coins to be seen above. */
  breakApart(comesBack: string, after: string): void {
    const { add } = this.screen;
    this.hangs = DOWN;
    this.hang();
    this.removeAll(true);
    const write = (x: number, y: number, words: string, size: number, color?: string) =>
      this.screen.write(x, y, words, letters(size, { color })).setOrigin(0.5);
    this.add([
      add.image(28, 0, 'pgRope').setOrigin(0),
      add.image(22, 356, 'pgDeskBoom').setOrigin(0),
      fitLine(write(80, 378, comesBack, 18).setAngle(-5), LINE.broken),
      add.image(0, 414, 'pgPiggyBoom').setOrigin(0),
      write(117, 488, after, 16, '#79B600').setAngle(-7),
    ]);
  }

  private hang(): void {
    const { x, y, scale } = this.home;
    this.setScale(scale).setPosition(x, y);
  }

  /** The piggy bank's place and scale. Aside, it shrinks with the board, which is smaller on a long screen. */
  private get home() {
    const { scale: screen } = this.screen.page;
    const isAside = this.hangs === ASIDE;
    const { y: notch, ...board } = belowNotch(screen);
    const { x: margin, scale } = isAside ? board : { x: 0, scale: screen.scaleRatio };
    const fromRight = margin + (isAside ? FROM_RIGHT.aside : FROM_RIGHT.else) * scale;
    const top = this.hangs === UP ? 0 : notch;
    return {
      x: screen.realWidth - fromRight,
      y: top + this.hangs * scale,
      scale: isAside ? SMALL * scale : scale,
    };
  }
}
