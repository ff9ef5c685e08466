// The fixture of the farm's tests: a farm without a screen. The test moves the clock and decides on chance and
// videos. Calls to the screen are only written down.
import { type Alarm, Clock } from '../../kit/rules/clock.ts';
import { recordIn, textOf } from '../../kit/rules/record-text.ts';
import { shaped } from '../../kit/rules/shape.ts';
import { amountOf, exact } from './amount.ts';
import { Game } from './game.ts';
import type { Ports } from './ports.ts';
import { FARM, type GamePayload, newFarm } from './record.ts';
import { noSocialFeatures, type SocialFeatures } from './social/social-features.ts';
import type { Stage } from './stage.ts';
import type { UnitKind } from './tables/unit-kinds.ts';

interface Options {
  saved?: GamePayload;
  now?: number;
  random?: () => number;
  /** True if a video is ready. */
  ad?: boolean;
  fps?: number;
  /** What a social network offers; by default there is none. */
  social?: Partial<SocialFeatures>;
}

export class TestFarm {
  now: number;
  ad: boolean;
  /** Calls to the outside, such as "ui.uiShops.showShop()", written down while `recordsCalls` is true. */
  calls: string[] = [];
  recordsCalls = true;
  readonly game: Game;
  /** Ends the running video, with its reward or without. */
  endVideo: (earned: boolean) => void = () => {};
  /** True while a video that has paid still covers the farm; `closeVideo()` ends that. */
  isCovered = false;
  private readonly unseen: (() => void)[] = [];
  private readonly clock = new Clock();
  private readonly dealt: number[] = [];
  private readonly repeating = new Map<string, Alarm>();

  constructor({
    saved = newFarm(),
    now = 1.8e12,
    random = () => 0.25,
    ad = false,
    fps = 50,
    social = {},
  }: Options = {}) {
    this.now = now;
    this.ad = ad;
    this.frame = 1000 / fps;
    this.game = new Game({ ...this.ports(random, fps), social: { ...noSocialFeatures, ...social } }, saved);
  }

  private readonly frame: number;

  /** Starts the screen and lets the clouds open. */
  start(): this {
    this.game.actionInitComponents();
    return this.wait(0);
  }

  closeVideo(): this {
    this.isCovered = false;
    for (const act of this.unseen.splice(0)) act();
    return this;
  }

  /** Lets time pass all at once, without frames. */
  wait(milliseconds: number): this {
    this.now += milliseconds;
    this.clock.advance(milliseconds);
    return this;
  }

  /** Lets seconds pass one after the other, without frames. */
  tick(seconds: number): this {
    for (let second = 0; second < seconds; second++) this.wait(1000);
    return this;
  }

  /** Lets time pass frame by frame. */
  play(milliseconds: number): this {
    for (const end = this.now + milliseconds; this.now < end; ) {
      this.wait(this.frame);
      this.game.actionStateUpdate();
    }
    return this;
  }

  /** Sets the next random numbers. After these, chance goes on as usual. */
  deal(...rolls: number[]): this {
    this.dealt.push(...rolls);
    return this;
  }

  /** Adds coins to the wallet. They don't count as earned. */
  give(coins: bigint): this {
    const { state } = this.game.ui.uiIndicators;
    state.coins = amountOf(exact(state.coins) + coins);
    this.game.farm.plots.plotArables.checkAvailable();
    return this;
  }

  /**
   * Taps a ground and plants something there. Its price is a present. The first plot makes a coin a second, and its
   * next level costs three coins: tests count on that, whatever the tables say.
   */
  plant(plotNumber: number, plotType: UnitKind): this {
    const { plotArables, plotUpgrades, plotWidgets } = this.game.farm.plots;
    this.give(exact(plotArables.state.arables[plotNumber]!.price));
    plotArables.actionShowPlanting(plotNumber);
    this.game.popup.popupPlantings.actionPlantingUnit({ plotNumber, plotType });
    if (plotNumber === 0) {
      Object.assign(plotWidgets.state.widgets[0]!, { baseProfit: amountOf(1n), time: 1000 });
      Object.assign(plotUpgrades.state.upgrades[0]!, { currentPrice: amountOf(3n) });
    }
    return this;
  }

  /** Closes the page and opens it again after `away` milliseconds, with nothing but the farm's record. */
  return(away: number, options: Omit<Options, 'saved' | 'now'> = {}): TestFarm {
    const saved = shaped(FARM, recordIn(textOf(this.game.getPayload())));
    return new TestFarm({ ...options, saved, now: this.now + away }).start();
  }

  /** Calls that begin with `what`. */
  callsTo(what: string): string[] {
    return this.calls.filter((call) => call.startsWith(what));
  }

  private record(what: string, values: readonly unknown[]): void {
    if (this.recordsCalls) this.calls.push(`${what}(${values.map((value) => JSON.stringify(value)).join()})`);
  }

  private ports(random: () => number, fps: number): Omit<Ports, 'social'> {
    const recorder = <Port>(name: string): Port => {
      const pieces = new Map<PropertyKey, unknown>();
      return new Proxy(() => {}, {
        get: (_, part) => {
          if (!pieces.has(part)) pieces.set(part, recorder(name ? `${name}.${String(part)}` : String(part)));
          return pieces.get(part);
        },
        apply: (_, __, values) => this.record(name, values),
      }) as Port;
    };
    const stage = recorder<Stage>('');
    return {
      isForStores: false,
      stage: () => stage,
      now: () => this.now,
      random: () => this.dealt.shift() ?? random(),
      timers: {
        after: (milliseconds, act) => void this.clock.after(milliseconds, act),
        every: (name, milliseconds, act) => {
          if (!this.repeating.has(name)) this.repeat(name, milliseconds, act);
        },
        stop: (name) => {
          const alarm = this.repeating.get(name);
          if (alarm) this.clock.cancel(alarm);
          this.repeating.delete(name);
        },
      },
      ads: {
        isRewardedLoaded: () => this.ad,
        launchRewarded: (reward, unrewarded) => {
          this.endVideo = (earned) => (earned ? reward : unrewarded)();
        },
        launchInterstitial: () => this.record('interstitial', []),
        commercialBreak() {},
      },
      sounds: recorder('sound'),
      analytics: recorder('analytics'),
      native: recorder('native'),
      vibrate: recorder('vibrate'),
      language: { getCode: () => 'en', changeLanguageByCode: recorder('language') },
      whenSeen: (act) => void (this.isCovered ? this.unseen.push(act) : act()),
      fps: () => fps,
      orientation: () => 'portrait',
      enableInput: recorder('input'),
      goToTest: recorder('leave'),
    };
  }

  private repeat(name: string, milliseconds: number, act: () => void): void {
    this.repeating.set(
      name,
      this.clock.after(milliseconds, () => {
        this.repeat(name, milliseconds, act);
        act();
      }),
    );
  }
}
