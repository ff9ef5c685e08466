// A running page: one engine, one state at a time, and for each state what it shows and plays.
import Phaser from 'phaser';
import type { AdEvent, AdKind, AdOutcome, Ads } from '../outside/ads/ads.ts';
import type { RetryCount } from '../outside/ads/applovin-max.ts';
import type { AdServiceName } from '../outside/ads/start.ts';
import type { Analytics } from '../outside/analytics/analytics.ts';
import { nextChance, replacePage } from '../outside/line.ts';
import type { Shell } from '../outside/shell/shell.ts';
import type { Network } from '../outside/social/network.ts';
import { takeFingersAway } from '../screen/fingers.ts';
import { LastTap } from '../screen/last-tap.ts';
import { type Design, Scale } from '../screen/scale.ts';
import { pageGlobals, type State } from '../screen/state.ts';
import { Boot } from './Boot.ts';
import { type Speech, speak } from './letters.ts';
import { Music } from './music.ts';
import type { PictureIndex } from './picture-index.ts';
import { Pictures, type Sheet } from './pictures.ts';
import { type SoundIndex, Sounds } from './sounds.ts';
import { coversPage, onTurn } from './turn-sign.ts';

/** What a state shows and plays; it is loaded before the state opens and freed when it is left. */
export interface Needs {
  sheets?: readonly Sheet[];
  sounds?: readonly string[];
  /** What else must be there first, such as its questions. Asked at each coming: what has come once costs nothing. */
  data?: () => Promise<unknown>;
}

/** What the page finds outside: each may be absent, and nobody notices. */
export interface Services {
  shell: Shell;
  ads: Ads;
  analytics: Analytics;
  network: Network;
}

export interface PagePlan {
  /** The size that it is drawn at, and what it makes of a window of another shape. */
  design: Design;
  /** As a style sheet writes them, for example "21px Neucha". */
  fonts: readonly string[];
  /** Where it may be neither Russian nor English. */
  speech?: Speech;
  /** Where the page's pictures and sounds lie, seen from the page. */
  folder: string;
  /** `Boot` comes by itself: a page that has something to wait for brings its own. */
  states: Record<string, new () => State>;
  /** The state that the page opens with; `Boot` unless told. */
  first?: string;
  /** Screens that no player comes to as the page is set up: their code is loaded when somebody goes there after all. */
  sleepers?: Record<string, () => Promise<new () => State>>;
  needs: Record<string, Needs>;
  /** AppLovin MAX unless told. */
  adService?: AdServiceName;
  /** Failures of both kinds count together unless told. */
  adRetries?: RetryCount;
  /** Hears all that befalls the page's ads. */
  hearAd?: (event: AdEvent) => void;
  /** The way into the social network that the makers' settings name. Without one nothing of it is loaded. */
  network?: () => Promise<Network>;
}

export interface PageIndex {
  pictures: PictureIndex;
  sounds: SoundIndex;
}

/** The hub's page, seen from a game's. */
export const HUB = '../index.html';

/** An ad that was asked for is on the screen by then, or doesn't come. */
const AD_COMES_WITHIN = 3000;
/** Some phones tell their new size only a while after they were turned. */
const TURNS_WITHIN = [500, 1000];
/** The second of two quick taps comes within this time. */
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
  /** The running screen lets taps rest, for example while it changes. */
  isResting = false;
  private running: string | null = null;
  private wanted: string | null = null;
  /** What the wanted state is given. */
  private luggage: object = {};
  private fetching: string | null = null;
  /** The state whose pictures and data have just been found complete. */
  private prepared: string | null = null;
  private leaving = false;
  private deafUntil = 0;
  /** The ad that was asked for last, until it is over; and when an ad last came over the page. */
  private ad: Promise<void> | null = null;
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
    this.ads.listen(({ news }) => {
      if (news === 'displayed') this.comeUnderAd();
      // A finger that came down while the ad did was never seen to lift. One that came later plays on.
      if (news === 'hidden') takeFingersAway(game, this.coveredAt + DOUBLE_TAP);
    });
    this.shell.onPause(() => this.sounds.rest('away'));
    this.shell.onResume(() => this.sounds.goOn('away'));
    // The network doesn't tell when it is over: the player's next touch does.
    this.network.onPause(() => {
      this.sounds.rest('away');
      window.addEventListener('pointerdown', () => this.sounds.goOn('away'), { once: true });
    });
    game.events.on(Phaser.Core.Events.POST_RENDER, this.change, this);
    window.addEventListener('resize', () => this.checkPixelRatio());
    onTurn(() => {
      this.restUnderSign();
      for (const wait of TURNS_WITHIN) setTimeout(() => this.checkPixelRatio(), wait);
    });
    this.checkPixelRatio();
  }

  /** Gives the canvas one pixel for each pixel of the device, and every screen its new measure. */
  checkPixelRatio(): void {
    const ratio = globalThis.devicePixelRatio || 1;
    const height = globalThis.innerHeight - this.network.bannerHeight;
    this.scale.updateScaleRatio({ width: globalThis.innerWidth, height }, ratio);
    const { box } = this.scale;
    // Set before the resize, which then fits the canvas into the page in one go.
    this.game.scale.zoom = 1 / ratio;
    this.game.scale.resize(Math.round(box.width * ratio), Math.round(box.height * ratio));
    if (this.running) pageGlobals.gc?.gameResized();
  }

  /** Canvas pixels for each pixel that the page counts; `scale.zoom` also knows those of a page pulled out of shape. */
  get zoom(): number {
    return this.scale.zoom.x;
  }

  /**
   * Leaves the running state for another: at the next frame, or as soon as its pictures are there.
   * The later of two calls wins.
   */
  go(state: string, data: object = {}): void {
    this.wanted = state;
    this.luggage = data;
    if (pageGlobals.gc) pageGlobals.gc.input.enabled = false;
  }

  /**
   * Fetches what a state needs while the running one still plays: going there then takes no time.
   * `onProgress` hears how many of a hundred are here. False when the line failed: ask again later.
   */
  async prepare(state: string, onProgress: (percent: number) => void = () => {}): Promise<boolean> {
    const { sheets, data } = this.needsOf(state);
    const came = await Promise.all([
      this.pictures.load(state, sheets, () => onProgress(this.pictures.percent(sheets))),
      Promise.all([data(), this.wake(state)]).then(
        () => true,
        () => false,
      ),
    ]);
    return came.every(Boolean);
  }

  /** Another state, another page or an ad is on its way, or has just come: a tap now would not be meant. */
  get deaf(): boolean {
    if (this.wanted !== null || this.leaving || this.isResting) return true;
    return performance.now() < this.deafUntil;
  }

  /** What a tap has just uncovered is not what the second of two quick taps means. */
  ignoreSecondTap(): void {
    this.deafUntil = Math.max(this.deafUntil, performance.now() + DOUBLE_TAP);
    this.lastTap.renew();
  }

  /** Changes the language; what is on the screen already keeps its words. */
  speak(speech: Speech): Promise<void> {
    return speak(this.plan.fonts, speech);
  }

  /** Covers the page with an ad, if one is ready: no sound goes on under it, and no finger stays held. Tells its end once. */
  showAd(kind: AdKind): Promise<AdOutcome> {
    this.sounds.rest('ad');
    this.comeUnderAd();
    this.deafUntil = this.coveredAt + AD_COMES_WITHIN;
    const { outcome, over } = this.ads.show(kind);
    this.ad = over;
    void over.then(() => {
      // Another one may have come over it.
      if (this.ad !== over) return;
      this.ad = null;
      this.deafUntil = performance.now() + DOUBLE_TAP;
      this.sounds.goOn('ad');
    });
    return outcome;
  }

  /** Waits until no ad covers the page any more. Some never report that they were closed: a touch tells it, too. */
  async liesOpen(): Promise<void> {
    if (!this.ad) return;
    const { canvas } = this.game;
    const touch = new Promise<'touched'>((tell) => {
      canvas.addEventListener('pointerdown', () => tell('touched'), { once: true });
    });
    const isTouched = (await Promise.race([this.ad, touch])) === 'touched';
    // Another one may have come over it.
    if (!isTouched) await this.liesOpen();
  }

  /** Leaves this page for another one's folder, or for the hub; there is no way back but that page's own. */
  async leave(folder = ''): Promise<void> {
    if (this.leaving) return;
    this.leaving = true;
    if (await replacePage(folder ? `${folder}/index.html` : HUB)) return;
    this.leaving = false;
    pageGlobals.gc?.choosesAgain();
  }

  /** While the sign to turn the phone covers the game, its time stands still, and no sound goes on. */
  private restUnderSign(): void {
    const rests = this.plan.design.shape === 'lying' && !this.shell.turnsScreen && coversPage();
    if (rests) this.sounds.rest('turn');
    else this.sounds.goOn('turn');
    if (!this.running) return;
    const { scene } = this.game;
    if (rests) scene.pause(this.running);
    else if (scene.isPaused(this.running)) scene.resume(this.running);
  }

  private comeUnderAd(): void {
    this.coveredAt = performance.now();
    takeFingersAway(this.game);
    // Taps that a busy phone still has in hand were made before the ad covered the page.
    this.deafUntil = this.coveredAt + DOUBLE_TAP;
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

  /** Fetches what the wanted state needs, unless the player thinks better of it. */
  private async fetch(state: string): Promise<void> {
    this.fetching = state;
    const { sheets } = this.needsOf(state);
    const tell = (percent: number) => {
      // Another state may have been wanted since, and have come.
      if (this.fetching === state) pageGlobals.gc?.waitsFor(percent);
    };
    if (this.pictures.missing(sheets) > 0) {
      this.pictures.hurry(sheets);
      tell(this.pictures.percent(sheets));
    }
    const came = await this.prepare(state, tell);
    if (this.fetching !== state) return;
    if (came) this.prepared = state;
    else if (pageGlobals.gc?.choosesAgain()) this.stay(pageGlobals.gc);
    else await nextChance();
    if (this.fetching === state) this.fetching = null;
  }

  private addState(key: string, StateClass: new () => State): void {
    const state = this.game.scene.add(key, StateClass) as State;
    state.page = this;
  }

  private async wake(sleeper: string): Promise<void> {
    const load = this.plan.sleepers?.[sleeper];
    if (load && !this.game.scene.getScene(sleeper)) this.addState(sleeper, await load());
  }

  private stay(state: State): void {
    this.wanted = null;
    state.stays();
  }

  private needsOf(state: string): Required<Needs> {
    return { sheets: [], sounds: [], data: async () => {}, ...this.plan.needs[state] };
  }

  private enter(state: string): void {
    const { sounds } = this.needsOf(state);
    if (this.running) this.game.scene.stop(this.running);
    this.pictures.keepOnly(state);
    this.sounds.keepOnly(sounds);
    for (const sound of sounds) void this.sounds.load(sound);
    this.running = state;
    this.prepared = null;
    this.game.scene.start(state, this.luggage);
    this.restUnderSign();
    this.ignoreSecondTap();
  }
}
