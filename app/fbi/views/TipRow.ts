// The row of tips at the foot of a level: a little flag that offers help, and three buttons that sell it.
import type Phaser from 'phaser';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { slide, stop } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { HINT, SKIP, SOLUTION, type Tip } from '../rules/tips.ts';
import { CLOSE, letters } from './lettering.ts';
import { SOFT } from './transitions.ts';

export interface TipRowPlan {
  banner: string;
  /** In coins; null in the lesson, where the tips are free. */
  prices: Record<Tip, number> | null;
  /** 1 at the place of each tip that was already bought in this level. */
  used: readonly number[];
  /** How far the row is lifted, as a share of its height; 0 where a puzzle needs the room. */
  lift: number;
  buy: (tip: Tip) => void;
}

interface Offer {
  button: Phaser.GameObjects.Image;
  badge: Phaser.GameObjects.Image;
  price: Phaser.GameObjects.Text | null;
}

const BANNER = { width: 128, height: 84 };
const ROW = { width: 285, height: 106 };
const PLACES: Record<Tip, { button: [number, number]; badge: [number, number]; price: [number, number] }> = {
  [HINT]: { button: [0, 8], badge: [54, 62], price: [71, 82] },
  [SOLUTION]: { button: [93, 0], badge: [148, 62], price: [165, 82] },
  [SKIP]: { button: [193, 10], badge: [243, 61], price: [260, 82] },
};
const VIDEO_BADGE = [236, 64] as const;

export class TipRow {
  private readonly banner: Phaser.GameObjects.Container;
  readonly row: Phaser.GameObjects.Container;
  private readonly offers: Record<Tip, Offer>;
  private isShown = false;

  constructor(
    private readonly screen: State,
    private readonly plan: TipRowPlan,
  ) {
    const { add } = screen;
    const words = screen.write(66, 42, plan.banner, letters(16)).setOrigin(0.5);
    fitWords(words.setLineSpacing(CLOSE / 2), { width: 92, height: 44 });
    this.banner = add.container(0, 0, [add.image(0, 0, 'tsnBanner').setOrigin(0), words.setAngle(-6)]);
    this.offers = { [HINT]: this.offer(HINT), [SOLUTION]: this.offer(SOLUTION), [SKIP]: this.offer(SKIP) };
    const parts = Object.values(this.offers).flatMap(({ button, badge, price }) => [button, badge, price]);
    this.row = add.container(
      0,
      0,
      parts.filter((part) => part !== null),
    );
    for (const thing of [this.banner, this.row]) screen.place(thing, () => this.fit());
  }

  /** False once the player has left the level. */
  get isHere(): boolean {
    return Boolean(this.row.scene);
  }

  show(ms: number, delay = 0): void {
    this.isShown = true;
    this.go(ms, delay);
  }

  hide(): void {
    this.isShown = false;
    this.go(500, 0);
  }

  /** Shows that a tip is sold. Its button takes no more taps. */
  markUsed(tip: Tip): void {
    const { button, badge, price } = this.offers[tip];
    button.setFrame('1').disableInteractive();
    if (badge.texture.has('1')) badge.setFrame('1');
    price?.destroy();
    this.offers[tip].price = null;
  }

  /** Whether the skip's button shows a video, not a price in coins. */
  get sellsSkipByVideo(): boolean {
    return this.offers[SKIP].badge.texture.key === 'tsnAds';
  }

  /** Shows that the skip is sold for a video, or again for coins. */
  sellSkip(byVideo: boolean): void {
    const { badge, price } = this.offers[SKIP];
    if (byVideo) badge.setTexture('tsnAds').setPosition(...VIDEO_BADGE);
    else badge.setTexture('tsnCoins', '0').setPosition(...PLACES[SKIP].badge);
    price?.setVisible(!byVideo);
  }

  /** Makes a tip's button answer to taps, or not. */
  enable(tip: Tip, isEnabled: boolean): void {
    const { button } = this.offers[tip];
    if (isEnabled) button.setInteractive();
    else button.disableInteractive();
  }

  private offer(tip: Tip): Offer {
    const { add } = this.screen;
    const { used, buy } = this.plan;
    const { button: corner, badge: badgeAt } = PLACES[tip];
    const button = add.image(...corner, `tsnTip${tip}`, used[tip] ? '1' : '0').setOrigin(0);
    tap(button, `tsnTip${tip}`, () => buy(tip));
    if (used[tip]) button.disableInteractive();
    const badge = add.image(...badgeAt, 'tsnCoins', used[tip] ? '1' : '0').setOrigin(0);
    return { button, badge, price: used[tip] ? null : this.price(tip) };
  }

  private price(tip: Tip): Phaser.GameObjects.Text | null {
    const { prices } = this.plan;
    return prices && this.screen.write(...PLACES[tip].price, String(prices[tip]), letters(18)).setOrigin(0.5);
  }

  private get places() {
    const { scale: screen } = this.screen.page;
    const { scale } = screen.scaleToFit();
    const stands = (height: number) => screen.realHeight - height * (1 + this.plan.lift) * scale;
    return {
      scale,
      banner: { x: (this.isShown ? -0.1 : -1) * BANNER.width * scale - 2, y: stands(BANNER.height) },
      row: {
        x: screen.realWidth / 2 - (ROW.width / 2) * scale,
        y: this.isShown ? stands(ROW.height) : screen.realHeight + 2,
      },
    };
  }

  private go(ms: number, delay: number): void {
    const { banner, row } = this.places;
    slide(this.banner, banner, { ms, delay, ...SOFT });
    slide(this.row, row, { ms, delay, ...SOFT });
  }

  private fit(): void {
    const { banner, row, scale } = this.places;
    // Running motions would end at places that belong to the window's old size.
    for (const thing of [this.banner, this.row]) stop(thing);
    this.banner.setScale(scale).setPosition(banner.x, banner.y);
    this.row.setScale(scale).setPosition(row.x, row.y);
  }
}
