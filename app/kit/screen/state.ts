// A screen state: what every screen of every page has in common.
import Phaser from 'phaser';
import type { Page } from '../page/page.ts';
import type { LayoutAid } from './layout-aid.ts';
import { speakProperly } from './lines.ts';
import type { Touchable } from './touch.ts';
import { waitingDots } from './waiting.ts';

/** The two globals of a page, for tests and the console: `gc` is the running state, `game` the engine's game. */
export const pageGlobals = globalThis as unknown as { gc?: State; game?: Phaser.Game };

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

  /** Puts a thing in its place on the screen: now, and after each change of the window. */
  place(thing: Phaser.GameObjects.GameObject, put: () => void): void {
    this.places.set(thing, put);
    thing.once(Phaser.GameObjects.Events.DESTROY, () => this.places.delete(thing));
    put();
  }

  /** Places a panel that is drawn at the design size whole in the middle of the screen. */
  scaleToFit(panel: Phaser.GameObjects.Container): void {
    this.place(panel, () => {
      const { x, y, scale } = this.page.scale.scaleToFit();
      panel.setScale(scale).setPosition(x, y);
    });
  }

  /** Places what is drawn at the design size over the whole screen, its middle in the screen's. */
  scaleToCover(background: Phaser.GameObjects.Image | Phaser.GameObjects.Container): void {
    this.place(background, () => {
      const { x, y, scale } = this.page.scale.scaleToCover();
      background.setScale(scale).setPosition(x, y);
    });
  }

  /** The next state's pictures are on their way; so many of a hundred are here. Screens may have a sign of their own. */
  waitsFor(_percent: number): void {
    this.waitingSign ??= waitingDots(this);
  }

  /** The player stays here after all. */
  stays(): void {
    this.waitingSign?.destroy();
    this.waitingSign = null;
    this.input.enabled = true;
  }

  /**
   * The way onwards is cut: its pictures didn't come. Whether the player may choose again; if not, the page itself
   * keeps trying.
   */
  choosesAgain(): boolean {
    return false;
  }

  /** Whether this is the running state, even if its time stands still. */
  get isHere(): boolean {
    return this.scene.isActive() || this.scene.isPaused();
  }

  /** Whether the player is here to stay: neither gone nor on the way out. */
  get isPlayed(): boolean {
    return this.isHere && this.input.enabled;
  }

  /** Acts after so many milliseconds, unless the player leaves before. */
  later(milliseconds: number, act: () => void): Phaser.Time.TimerEvent {
    return this.time.delayedCall(milliseconds, () => this.isPlayed && act());
  }

  /** Listens to the outside for as long as the state runs; takes what ends the listening. */
  whilePlayed(end: () => void): void {
    this.events.once(Phaser.Scenes.Events.SHUTDOWN, end);
  }

  /** A text that stays sharp in a panel scaled to the screen. */
  write(
    x: number,
    y: number,
    text: string,
    style: Phaser.Types.GameObjects.Text.TextStyle,
  ): Phaser.GameObjects.Text {
    const line = this.add.text(x, y, text, style).setResolution(this.textDensity);
    this.written.add(line);
    line.once(Phaser.GameObjects.Events.DESTROY, () => this.written.delete(line));
    return speakProperly(line);
  }

  /** For whoever lays screens out, from the console: `gc.ds('btnShop')`, then fingers and arrow keys move it. */
  async ds(thing?: Touchable | string): Promise<void> {
    (await this.aid()).ds(thing);
  }

  async startDebug(): Promise<void> {
    (await this.aid()).startDebug();
  }

  /** Where the thing is that was moved by hand last. */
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
