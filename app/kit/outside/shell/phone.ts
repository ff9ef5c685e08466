// The shell in the phone app. Each plugin's code is fetched from the app itself when it is first
// called, so that a browser never downloads any.
import { attempt } from '../attempt.ts';
import type { FirebaseAnalytics } from '../firebase.ts';
import { Listeners } from '../listeners.ts';
import { isApple } from './apple.ts';
import { openMotion } from './motion.ts';
import type { Shell } from './shell.ts';

/** What the phone app puts into each page before its first script. */
export interface PhoneBridge {
  isNativePlatform(): boolean;
  isPluginAvailable(name: string): boolean;
  /** Plugins that the app comes without: its owners add them. */
  Plugins?: { FirebaseAnalytics?: FirebaseAnalytics };
}

declare global {
  interface Window {
    Capacitor?: PhoneBridge;
  }
}

export function openPhoneShell(phone: PhoneBridge): Shell {
  const paused = new Listeners();
  const resumed = new Listeners();
  const back = new Listeners();

  attempt(async () => {
    const { App } = await import('@capacitor/app');
    App.addListener('pause', () => paused.tell());
    App.addListener('resume', () => resumed.tell());
    App.addListener('backButton', () => {
      if (back.none) attempt(() => App.minimizeApp());
      else back.tell();
    });
  });

  return {
    ready: new Promise((resolve) =>
      document.addEventListener('deviceready', () => resolve(), { once: true }),
    ),
    onPause: (listener) => paused.add(listener),
    onResume: (listener) => resumed.add(listener),
    onBack: (listener) => back.add(listener),

    hideStatusBar() {
      attempt(async () => {
        const { StatusBar } = await import('@capacitor/status-bar');
        await StatusBar.hide();
      });
    },
    hideSplashScreen() {
      attempt(async () => {
        const { SplashScreen } = await import('@capacitor/splash-screen');
        await SplashScreen.hide();
      });
    },
    hasBackKey: !isApple(),
    // Some tablets leave it to the player how the screen lies.
    turnsScreen: Math.min(screen.width, screen.height) < 600,
    lockOrientation(orientation) {
      attempt(async () => {
        const { ScreenOrientation } = await import('@capacitor/screen-orientation');
        await ScreenOrientation.lock({ orientation });
      });
    },

    openInAppBrowser(address) {
      attempt(async () => {
        const { Browser } = await import('@capacitor/browser');
        await Browser.open({ url: address });
      });
    },
    openSystemBrowser(address) {
      window.open(address, '_system');
    },

    get canRate() {
      return phone.isPluginAvailable('InAppReview');
    },
    showRating() {
      attempt(async () => {
        const { InAppReview } = await import('@capacitor-community/in-app-review');
        await InAppReview.requestReview();
      });
    },
    get canShare() {
      return phone.isPluginAvailable('Share');
    },
    share({ text, link, picture }) {
      attempt(async () => {
        const { Share } = await import('@capacitor/share');
        await Share.share({
          text,
          url: link || undefined,
          files: picture ? await fetchToFiles(picture) : [],
        });
      });
    },

    ...openMotion(),
    vibrate(milliseconds) {
      attempt(async () => {
        const { Haptics } = await import('@capacitor/haptics');
        await Haptics.vibrate({ duration: milliseconds });
      });
    },
    async deviceId() {
      try {
        const { Device } = await import('@capacitor/device');
        return (await Device.getId()).identifier;
      } catch {
        return '';
      }
    },
  };
}

/** Saves a picture as a file, since other apps take no addresses. If that fails, the message goes alone. */
async function fetchToFiles(picture: string): Promise<string[]> {
  try {
    const answer = await fetch(picture);
    if (!answer.ok) return [];
    const bytes = new Uint8Array(await answer.arrayBuffer());
    const { Directory, Filesystem } = await import('@capacitor/filesystem');
    const { uri } = await Filesystem.writeFile({
      path: 'share.png',
      data: btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join('')),
      directory: Directory.Cache,
    });
    return [uri];
  } catch {
    return [];
  }
}
