// The farm's outside: screen, time, chance, sounds, ads and reports. A test hands in its own.
import type { Random } from '../../kit/rules/chance.ts';
import type { SocialFeatures } from './social/social-features.ts';
import type { Stage } from './stage.ts';

/** Timers of the page: they outlast a screen that is built anew. */
export interface PageTimers {
  after(milliseconds: number, act: () => void): void;
  /** Calls `act` over and over until `stop(name)`. While a timer of that name runs, no second one starts. */
  every(name: string, milliseconds: number, act: () => void): void;
  stop(name: string): void;
}

export interface Ads {
  isRewardedLoaded(): boolean;
  /** Plays a video, then calls `reward`, or `unrewarded` if the video was closed, failed or not there. */
  launchRewarded(reward: () => void, unrewarded: () => void): void;
  launchInterstitial(): void;
  commercialBreak(): void;
}

export type Details = Readonly<Record<string, unknown>>;

/** The phone's services for reports, its share sheet, and its store's request for a rating. */
export interface Native {
  reportMetricaEvent(name: string, details?: Details): void;
  logFacebookEvent(name: string, details?: Details): void;
  logFirebaseEvent(name: string, details?: Details): void;
  shareMessage(): void;
  rating(): void;
}

export interface Ports {
  /** True in the phones' stores: the farm girl asks for a rating, and no ad interrupts the tutorial. */
  isForStores: boolean;
  /** The views of the running screen. */
  stage(): Stage;
  /** In milliseconds since 1970. */
  now(): number;
  random: Random;
  timers: PageTimers;
  ads: Ads;
  sounds: { playSound(name: string): void; fadeOutSound(name: string): void; stopAll(): void };
  analytics: { trackEvent(name: string, details?: Details): void };
  native: Native;
  social: SocialFeatures;
  vibrate(milliseconds: number, kind: 'light' | 'medium' | 'heavy'): void;
  language: {
    getCode(): string;
    /** Takes the new language's texts and builds the screen anew. */
    changeLanguageByCode(code: string): void;
  };
  /** Calls `act` as soon as the player sees the page: an ad that has paid may still cover it. */
  whenSeen(act: () => void): void;
  /** Measured frames a second; 0 before the first measurement. */
  fps(): number;
  orientation(): 'portrait' | 'landscape';
  /** While input is off, no tap reaches the farm. */
  enableInput(on: boolean): void;
  /** Leaves for the hub. */
  goToTest(): void;
}
