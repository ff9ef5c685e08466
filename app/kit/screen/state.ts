// The base class of all screens: keeps things in place and texts sharp, and shows the sign of waiting.
import Phaser from 'phaser';
import type { Page } from '../page/page.ts';
import type { LayoutAid } from './layout-aid.ts';
import type { Touchable } from './touch.ts';
import { typeset } from './typeset.ts';
import { waitingDots } from './waiting.ts';

/** The globals of a page, for tests and the console: `gc` is the running state, `game` the engine's game. */
export const pageGlobals = globalThis as unknown as { gc?: State; game?: Phaser.Game };

type TextStyle = Phaser.Types.GameObjects.Text.TextStyle;

export abstract class State extends Phaser.Scene {
  /** Set by the page before the state first runs. */
  page!: Page;
  private readonly written = new Set<Phaser.GameObjects.Text>();
  private readonly places = new Map<Phaser.GameObjects.GameObject, () => void>();
  private layoutAid: LayoutAid | null = null;
  private waitingSign: Phaser.GameObjects.Container | null = null;

  init(): void {
    pageGlobals.gc = this;
    this.layoutAid = null;
    this.waitingSign = null;
    this.written.clear();
    this.places.clear();
    this.focus();
  }

  /** Places everything again; called after each change of the window. */
  gameResized(): void {
    this.focus();
    for (const text of this.written) text.setResolution(this.textDensity);
    for (const put of this.places.values()) put();
  }

  /** Calls `put`, which puts a thing in its place on the screen: now, and after each change of the window. */
  place(thing: Phaser.GameObjects.GameObject, put: () => void): void {
    this.places.set(thing, put);
    thing.once(Phaser.GameObjects.Events.DESTROY, () => this.places.delete(thing));
    put();
  }

  /** Places a panel that is drawn at the design size: whole, in the middle of the screen. */
  scaleToFit(panel: Phaser.GameObjects.Container): void {
    this.place(panel, () => {
      const { x, y, scale } = this.page.scale.scaleToFit();
      panel.setScale(scale).setPosition(x, y);
    });
  }

  /** Places a background that is drawn at the design size: centred, and covering the screen. */
  scaleToCover(background: Phaser.GameObjects.Image | Phaser.GameObjects.Container): void {
    this.place(background, () => {
      const { x, y, scale } = this.page.scale.scaleToCover();
      background.setScale(scale).setPosition(x, y);
    });
  }

  /** Called while the next state loads, with the percentage so far. Shows dots; screens may override it. */
  showLoading(_percent: number): void {
    this.waitingSign ??= waitingDots(this);
  }

  /** Called when the player stays here after all: removes the sign of waiting, and lets fingers act again. */
  hideLoading(): void {
    this.waitingSign?.destroy();
    this.waitingSign = null;
    this.input.enabled = true;
  }

  /**
   * Called when the connection failed on the way to another state or page. Returns whether the player may
   * choose again; if not, the page keeps trying to load the state.
   */
  onLoadFailed(): boolean {
    return false;
  }

  /** Whether this is the running state, even while it is paused. */
  get isHere(): boolean {
    return this.scene.isActive() || this.scene.isPaused();
  }

  /** Whether this state runs and isn't being left. */
  get isPlayed(): boolean {
    return this.isHere && this.input.enabled;
  }

  /** Acts after so many milliseconds, unless the player leaves before. */
  later(milliseconds: number, act: () => void): Phaser.Time.TimerEvent {
    return this.time.delayedCall(milliseconds, () => this.isPlayed && act());
  }

  /** Calls `end` when the state is left, for example to stop listening: `onLeave(ads.listen(hear))`. */
  onLeave(end: () => void): void {
    this.events.once(Phaser.Scenes.Events.SHUTDOWN, end);
  }

  /** Adds a text that stays sharp in a panel scaled to the screen. */
  write(x: number, y: number, text: string, style: TextStyle): Phaser.GameObjects.Text {
    const line = this.add.text(x, y, text, withSpareFont(style)).setResolution(this.textDensity);
    this.written.add(line);
    line.once(Phaser.GameObjects.Events.DESTROY, () => this.written.delete(line));
    return typeset(line);
  }

  /** Lays a screen out from the console: after `gc.ds('btnShop')`, fingers and arrow keys move the button. */
  async ds(thing?: Touchable | string): Promise<void> {
    (await this.aid()).ds(thing);
  }

  async startDebug(): Promise<void> {
    (await this.aid()).startDebug();
  }

  /** The place of the thing that was last moved by hand, as a text. */
  get debugRes(): string {
    return this.layoutAid?.debugRes ?? 'Debug: ';
  }

  get debugSpr(): Touchable | null {
    return this.layoutAid?.debugSpr ?? null;
  }

  private async aid(): Promise<LayoutAid> {
    const { LayoutAid } = await import('./layout-aid.ts');
    this.layoutAid ??= new LayoutAid(this);
    return this.layoutAid;
  }

  private focus(): void {
    const { x, y } = this.page.scale.zoom;
    this.cameras.main.setOrigin(0).setZoom(x, y);
  }

  private get textDensity(): number {
    const { scaleRatio, zoom } = this.page.scale;
    return Math.max(1, scaleRatio) * Math.max(zoom.x, zoom.y);
  }
}

/** Names a plain font behind a style's own, for browsers that load no fonts from pages. */
function withSpareFont(style: TextStyle): TextStyle {
  const key = style.font ? 'font' : 'fontFamily';
  return { ...style, [key]: `${style[key]}, sans-serif` };
}
