// The shell in a browser. Calls for what a browser can't do have no effect.
import { attempt } from '../attempt.ts';
import { Listeners } from '../listeners.ts';
import { openMotion } from './motion.ts';
import type { Shell } from './shell.ts';

export function openBrowserShell(): Shell {
  const paused = new Listeners();
  const resumed = new Listeners();
  const back = new Listeners();

  document.addEventListener('visibilitychange', () => (document.hidden ? paused : resumed).tell());
  window.addEventListener('keydown', (key) => {
    if (key.code === 'Escape' && !key.repeat) back.tell();
  });

  const openTab = (address: string) => {
    window.open(address, '_blank', 'noopener');
  };

  return {
    ready: new Promise((resolve) => {
      if (document.readyState === 'complete') resolve();
      else window.addEventListener('load', () => resolve(), { once: true });
    }),
    onPause: (listener) => paused.add(listener),
    onResume: (listener) => resumed.add(listener),
    onBack: (listener) => back.add(listener),

    hideStatusBar() {},
    hideSplashScreen() {},
    hasBackKey: false,
    turnsScreen: false,
    lockOrientation(orientation) {
      // Only full-screen pages may lock, and not in every browser. TypeScript's own types don't know `lock`.
      const screenOrientation = screen.orientation as { lock?(to: string): Promise<void> } | undefined;
      screenOrientation?.lock?.(orientation).catch(() => {});
    },

    openInAppBrowser: openTab,
    openSystemBrowser: openTab,

    canRate: false,
    showRating() {},
    canShare: 'share' in navigator,
    share({ text, link }) {
      attempt(() => navigator.share({ text, url: link || undefined }));
    },

    ...openMotion(),
    vibrate(milliseconds) {
      // Browsers complain in the console when the player hasn't touched the page yet.
      if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(milliseconds);
    },
    deviceId: async () => '',
  };
}
