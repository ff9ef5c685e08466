// What a page may ask of the device it runs on, a phone or a browser. Nothing here ever fails:
// what a device can't do is skipped.
import type { Motion, ShakeChoice } from '../../rules/motion.ts';

export interface Shell {
  /** Resolves once the device's services can be called; never rejects. */
  readonly ready: Promise<void>;
  /**
   * Listens for the player looking elsewhere: at another app, another tab, or a full-screen ad. Like all
   * `on…` here, returns a function that ends the listening.
   */
  onPause(listener: () => void): () => void;
  onResume(listener: () => void): () => void;
  /** Listens to the phone's back button, or Escape. While nobody listens, the button minimizes the app. */
  onBack(listener: () => void): () => void;

  hideStatusBar(): void;
  hideSplashScreen(): void;
  /** Whether the phone has a back button of its own, as Android phones have. */
  readonly hasBackKey: boolean;
  /** Whether `lockOrientation` turns the screen, however the player holds the phone. */
  readonly turnsScreen: boolean;
  lockOrientation(orientation: 'portrait' | 'landscape' | 'any'): void;

  /** Opens a web page over the app, with its address in sight. */
  openInAppBrowser(address: string): void;
  /** Leaves the address to the phone: its browser, store, mail or another app. */
  openSystemBrowser(address: string): void;

  /** Whether the store can ask for a rating inside the app. */
  readonly canRate: boolean;
  showRating(): void;
  readonly canShare: boolean;
  share(message: Invitation): void;

  vibrate(milliseconds: number): void;
  /** Whether the device can report motion at all. A computer may say yes, and never report any. */
  readonly feelsMotion: boolean;
  /** Asks the player's permission to feel motion at the next tap, if needed. `onMotion` does so by itself. */
  askForMotion(): void;
  /** Whether motion may yet come: an iPhone reports none until the player has agreed, and never if they refuse. */
  expectsMotion(): boolean;
  /** Listens to how the phone is held, many times a second. */
  onMotion(listener: (motion: Motion) => void): () => void;
  onShake(listener: () => void, choice?: ShakeChoice): () => void;
  /** Returns an empty text where the device has no id. */
  deviceId(): Promise<string>;
}

export interface Invitation {
  text: string;
  link?: string;
  /** Address of a PNG picture to send along. */
  picture?: string;
}
