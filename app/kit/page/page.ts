// The running page: it changes from state to state, loads what each one shows and plays, and shows ads.
import Phaser from 'phaser';
import type { AdEvent, AdKind, AdOutcome, Ads } from '../outside/ads/ads.ts';
import type { RetryCount } from '../outside/ads/applovin-max.ts';
import type { AdServiceName } from '../outside/ads/start.ts';
import type { Analytics } from '../outside/analytics/analytics.ts';
import { replacePage, waitToRetry } from '../outside/fetch.ts';
import { reloadIfOutdated } from '../outside/release.ts';
import type { Shell } from '../outside/shell/shell.ts';
import type { Network } from '../outside/social/network.ts';
import { takeFingersAway } from '../screen/fingers.ts';
import { LastTap } from '../screen/last-tap.ts';
import { type Design, Scale } from '../screen/scale.ts';
import { pageGlobals, type State } from '../screen/state.ts';
import { Boot } from './Boot.ts';
import type { Speech } from './fonts.ts';
import { Music } from './music.ts';
import type { PictureIndex } from './picture-index.ts';
import { Pictures, type Sheet } from './pictures.ts';
import { type SoundIndex, Sounds } from './sounds.ts';
import { deviceStore } from './store.ts';
import { coversPage, onTurn } from './turn-sign.ts';

/**
 * What a state needs: sheets and data are loaded before it opens, sounds while it runs. When
 * it is left, sheets and sounds are freed.
 */
export interface Needs {
  /** True if something that the player has won waits there, such as chests: the page never opens anew before it. */
  pays?: boolean;
  sheets?: readonly Sheet[];
  sounds?: readonly string[];
  /** Loads anything else, such as questions. Called before each start, so it should keep what has come. */
  data?: () => Promise<unknown>;
}

/** Services outside the page. A missing one is replaced by a form of it that does nothing. */
export interface Services {
  shell: Shell;
  ads: Ads;
  analytics: Analytics;
  network: Network;
}

export interface PagePlan {
  /** The size that the page is drawn at, and how it fits into a window of another shape. */
  design: Design;
  /** Fonts to load before the page opens, as a style sheet writes them: "21px Neucha". */
  fonts: readonly string[];
  /** The page's language; only pages in more languages than Russian and English need it. */
  speech?: Speech;
  /** Where the page's pictures and sounds lie, seen from the page. */
  folder: string;
  /**
   * States by key. The page opens with `Boot`, which leads to `Preloader`; a page that has to wait for
   * something before that brings a `Boot` of its own.
   */
  states: { Preloader: new () => State } & Record<string, new () => State>;
  /** States that players usually never see: their code is loaded only when somebody goes there. */
  lazyStates?: Record<string, () => Promise<new () => State>>;
  /** By the state's key, or by any other name that `prepare` is called with. */
  needs: Record<string, Needs>;
  /** AppLovin MAX by default. */
  adService?: AdServiceName;
  /** How failed loads of ads lengthen the wait for the next try; "shared" by default. */
  adRetries?: RetryCount;
  /** Called with every event of the page's ads. */
  hearAd?: (event: AdEvent) => void;
  /** Enters the social network that the settings name for this page; left out when they name none. */
  network?: () => Promise<Network>;
}

export interface PageIndex {
  pictures: PictureIndex;
  sounds: SoundIndex;
}

/** The hub's address, seen from a game's page. */
export const HUB = '../index.html';

/** Longest wait for an ad to appear, in milliseconds; taps are ignored meanwhile. */
const AD_TIMEOUT = 3000;
/** Milliseconds after a turn of the phone when its size is read again: some phones report it late. */
const TURN_DELAYS = [500, 1000];
/** Longest time between two quick taps, in milliseconds. */
const DOUBLE_TAP = 250;

export class Page {
  readonly shell: Shell;
  readonly ads: Ads;
  readonly analytics: Analytics;
  readonly network: Network;
  readonly scale: Scale;
  readonly pictures: Pictures;
  readonly sounds: Sounds;
  readonly music: Music;
  readonly lastTap = new LastTap();
  /** True while the running state wants taps ignored, for example because it is changing. */
  isBlocked = false;
  private running: string | null = null;
  private wanted: string | null = null;
  /** Handed to the wanted state's `create`. */
  private wantedData: object = {};
  private fetching: string | null = null;
  /** The state whose pictures and data have just been found complete: it opens at the next frame. */
  private prepared: string | null = null;
  private leaving = false;
  private ignoresTapsUntil = 0;
  /** Resolves when the latest ad is over; null while there is none. */
  private ad: Promise<void> | null = null;
  /** How the latest ad ends; null once that is known. A long video can still pay after `ad` is null. */
  private outcome: Promise<AdOutcome> | null = null;
  /** When an ad last came over the page, as `performance.now()`. */
  private coveredAt = 0;

  constructor(
    readonly game: Phaser.Game,
    private readonly plan: PagePlan,
    index: PageIndex,
    services: Services,
  ) {
    ({ shell: this.shell, ads: this.ads, analytics: this.analytics, network: this.network } = services);
    const { design, folder, states } = plan;
    this.scale = new Scale(design);
    this.pictures = new Pictures(game.textures, folder, index.pictures);
    this.sounds = new Sounds(game, folder, index.sounds);
    this.music = new Music(this.sounds);
    for (const [key, StateClass] of Object.entries({ Boot, ...states })) this.addState(key, StateClass);
    this.ads.listen(({ type }) => {
      if (type === 'displayed') this.comeUnderAd();
      // A finger that came down as the ad appeared was never seen to lift; one that came down later is real.
      if (type === 'hidden') takeFingersAway(game, this.coveredAt + DOUBLE_TAP);
    });
    this.shell.onPause(() => this.sounds.pause('away'));
    this.shell.onResume(() => this.sounds.resume('away'));
    // The network doesn't report the end of its pause: the player's next touch shows it.
    this.network.onPause(() => {
      this.sounds.pause('away');
      window.addEventListener('pointerdown', () => this.sounds.resume('away'), { once: true });
    });
    game.events.on(Phaser.Core.Events.POST_RENDER, this.change, this);
    window.addEventListener('resize', () => this.checkPixelRatio());
    onTurn(() => {
      this.pauseUnderSign();
      for (const delay of TURN_DELAYS) setTimeout(() => this.checkPixelRatio(), delay);
    });
    this.checkPixelRatio();
  }

  /** Fits the canvas to the window, with one pixel for each of the device's, and tells the running state. */
  checkPixelRatio(): void {
    const ratio = globalThis.devicePixelRatio || 1;
    const height = globalThis.innerHeight - this.network.bannerHeight;
    this.scale.updateScaleRatio({ width: globalThis.innerWidth, height }, ratio);
    const { box } = this.scale;
    // Set first, because `resize` uses it to fit the canvas into the page.
    this.game.scale.zoom = 1 / ratio;
    // At a ratio of 1, `resize` sets no size in the page: the canvas would keep that of the last ratio.
    Object.assign(this.game.canvas.style, { width: '', height: '' });
    this.game.scale.resize(Math.round(box.width * ratio), Math.round(box.height * ratio));
    if (this.running) pageGlobals.gc?.gameResized();
  }

  /**
   * Canvas pixels for each pixel that the page counts in its width. `scale.zoom` also has those of the
   * height, which differ on a page that is pulled out of shape.
   */
  get zoom(): number {
    return this.scale.zoom.x;
  }

  /**
   * Changes to another state: at the next frame, or later if its pictures and data have to come
   * first. Of several calls the last one counts.
   */
  go(state: string, data: object = {}): void {
    this.expectState(state);
    this.wanted = state;
    this.wantedData = data;
    if (pageGlobals.gc) pageGlobals.gc.input.enabled = false;
  }

  /**
   * Preloads what a state needs while another one runs, so that `go` then takes no time. `onProgress` gets the
   * percentage that has come. Returns false when the connection failed: call it again later.
   */
  async prepare(state: string, onProgress: (percent: number) => void = () => {}): Promise<boolean> {
    if (!this.plan.needs[state]) this.expectState(state);
    const { sheets, data } = this.needsOf(state);
    const came = await Promise.all([
      this.pictures.load(state, sheets, () => onProgress(this.pictures.percent(sheets))),
      Promise.all([data(), this.loadLazyState(state)]).then(
        () => true,
        (reason) => {
          console.warn(`${state} has to wait:`, reason);
          return false;
        },
      ),
    ]);
    return came.every(Boolean);
  }

  /** Whether to ignore taps: a state, page or ad is coming or has just come, and no tap is meant for it. */
  get ignoresTaps(): boolean {
    if (this.wanted !== null || this.leaving || this.isBlocked) return true;
    return performance.now() < this.ignoresTapsUntil;
  }

  /** Call this when a tap has uncovered something: the second of two quick taps isn't meant for that. */
  ignoreSecondTap(): void {
    this.ignoresTapsUntil = Math.max(this.ignoresTapsUntil, performance.now() + DOUBLE_TAP);
    this.lastTap.renew();
  }

  /** Shows an ad, if one is ready, and resolves once with how it ended. Sounds pause meanwhile. */
  showAd(kind: AdKind): Promise<AdOutcome> {
    this.sounds.pause('ad');
    this.comeUnderAd();
    this.ignoresTapsUntil = this.coveredAt + AD_TIMEOUT;
    const { outcome, over } = this.ads.show(kind);
    this.ad = over;
    this.outcome = outcome;
    void outcome.then(() => {
      if (this.outcome === outcome) this.outcome = null;
    });
    void over.then(() => {
      // Another ad may have replaced this one.
      if (this.ad !== over) return;
      this.ad = null;
      this.ignoresTapsUntil = performance.now() + DOUBLE_TAP;
      this.sounds.resume('ad');
    });
    return outcome;
  }

  /** Waits until no ad covers the page. Some never report their end: a touch on the page shows it too. */
  async afterAd(): Promise<void> {
    if (!this.ad) return;
    const { canvas } = this.game;
    const touch = new Promise<'touched'>((tell) => {
      canvas.addEventListener('pointerdown', () => tell('touched'), { once: true });
    });
    const isTouched = (await Promise.race([this.ad, touch])) === 'touched';
    // Another ad may have followed.
    if (!isTouched) await this.afterAd();
  }

  /**
   * Opens the page anew if the site has a newer release; otherwise ends at once. Between two screens this
   * happens by itself. States call it between two rounds, when all that the player has won is stored.
   */
  async reloadIfOutdated(): Promise<void> {
    // An ad may still pay, and what the device refuses to store would be lost.
    if (!this.ad && !this.outcome && !deviceStore.hasRefused) await reloadIfOutdated();
  }

  /**
   * Leaves for the game in `folder`, or for the hub. The browser's back button doesn't return here. Returns false, and
   * stays, when the connection is down.
   */
  async leave(folder = ''): Promise<boolean> {
    if (this.leaving) return true;
    this.leaving = true;
    if (await replacePage(folder ? `${folder}/index.html` : HUB)) return true;
    this.leaving = false;
    pageGlobals.gc?.onLoadFailed();
    this.lastTap.refuse();
    return false;
  }

  /** Pauses the game and its sounds while the sign that asks to turn the phone covers them. */
  private pauseUnderSign(): void {
    const isCovered = this.plan.design.shape === 'lying' && !this.shell.turnsScreen && coversPage();
    if (isCovered) this.sounds.pause('turn');
    else this.sounds.resume('turn');
    if (!this.running) return;
    const { scene } = this.game;
    if (isCovered) scene.pause(this.running);
    else if (scene.isPaused(this.running)) scene.resume(this.running);
  }

  /** Ends all touches and ignores taps for a moment, because an ad covers the page. */
  private comeUnderAd(): void {
    this.coveredAt = performance.now();
    takeFingersAway(this.game);
    // A busy phone may deliver taps late that were made before the ad covered the page.
    this.ignoresTapsUntil = this.coveredAt + DOUBLE_TAP;
  }

  private change(): void {
    const next = this.wanted;
    if (next === null || this.fetching === next) return;
    if (this.running === null || this.prepared === next) {
      this.wanted = null;
      this.enter(next);
    } else {
      void this.fetch(next);
    }
  }

  /** Loads what the wanted state needs, unless another state is wanted meanwhile. */
  private async fetch(state: string): Promise<void> {
    this.fetching = state;
    const { sheets, pays } = this.needsOf(state);
    const tell = (percent: number) => {
      // The percentage only counts while this state is still the wanted one.
      if (this.fetching === state) pageGlobals.gc?.showLoading(percent);
    };
    if (this.pictures.missing(sheets) > 0) {
      this.pictures.prioritize(sheets);
      tell(this.pictures.percent(sheets));
    }
    const came = await this.prepare(state, tell);
    if (this.fetching === state && !pays) await this.reloadIfOutdated();
    if (this.fetching !== state) return;
    if (came) this.prepared = state;
    else if (pageGlobals.gc?.onLoadFailed()) this.stay(pageGlobals.gc);
    else await waitToRetry();
    if (this.fetching === state) this.fetching = null;
  }

  /** Throws if the page has no such state: it would leave the running one, and open nothing. */
  private expectState(key: string): void {
    const states = Object.keys({ Boot, ...this.plan.states, ...this.plan.lazyStates });
    if (!states.includes(key)) throw new Error(`Unknown state "${key}": main.ts has ${states.join(', ')}`);
  }

  private addState(key: string, StateClass: new () => State): void {
    const state = this.game.scene.add(key, StateClass) as State;
    state.page = this;
  }

  private async loadLazyState(key: string): Promise<void> {
    const load = this.plan.lazyStates?.[key];
    if (load && !this.game.scene.getScene(key)) this.addState(key, await load());
  }

  private stay(state: State): void {
    this.wanted = null;
    state.hideLoading();
    this.lastTap.refuse();
  }

  private needsOf(state: string): Required<Needs> {
    return { pays: false, sheets: [], sounds: [], data: async () => {}, ...this.plan.needs[state] };
  }

  private enter(state: string): void {
    const { sounds } = this.needsOf(state);
    if (this.running) this.game.scene.stop(this.running);
    this.pictures.keepOnly(state);
    this.sounds.keepOnly(sounds);
    for (const sound of sounds) void this.sounds.load(sound);
    this.running = state;
    this.prepared = null;
    this.game.scene.start(state, this.wantedData);
    this.pauseUnderSign();
    this.ignoreSecondTap();
  }
}
