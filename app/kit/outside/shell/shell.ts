// What a page may ask of the device it runs on, a phone or a browser. Nothing here ever fails:
// what a device can't do is skipped.

import type { Motion, ShakeChoice } from '../../rules/motion.ts';

export interface Shell {
  /** Kept once the device's services can be called; never broken. */
  readonly ready: Promise<void>;
  /** The player looks elsewhere: another app, another tab, a full-screen ad. */
  onPause(listener: () => void): () => void;
  onResume(listener: () => void): () => void;
  /** The phone's back button, or Escape. While nobody listens, the phone puts the app aside. */
  onBack(listener: () => void): () => void;

  hideStatusBar(): void;
  hideSplashScreen(): void;
  /** Whether the phone has a key that leads back, as Android's have. */
  readonly hasBackKey: boolean;
  /** Whether the screen lies as it is told to, however the player holds it. */
  readonly turnsScreen: boolean;
  lockOrientation(orientation: 'portrait' | 'landscape' | 'any'): void;

  /** A web page over the app, its address in sight. */
  openInAppBrowser(address: string): void;
  /** Leaves the address to the phone: its browser, store, mail or another app. */
  openSystemBrowser(address: string): void;

  /** Whether the store can ask for a rating inside the app. */
  readonly canRate: boolean;
  showRating(): void;
  readonly canShare: boolean;
  share(message: Invitation): void;

  vibrate(milliseconds: number): void;
  /** Whether the device can tell of motion at all; a computer may say yes and never do. */
  readonly feelsMotion: boolean;
  /** Where the player has to agree, he is asked at his next tap; at the latest when somebody listens. */
  askForMotion(): void;
  /** How the phone is held, many times a second. */
  onMotion(listener: (motion: Motion) => void): () => void;
  onShake(listener: () => void, choice?: ShakeChoice): () => void;
  /** Empty where a device has none. */
  deviceId(): Promise<string>;
}

export interface Invitation {
  text: string;
  link?: string;
  /** Address of a PNG picture to send along. */
  picture?: string;
}
