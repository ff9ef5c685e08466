// The farm's outside, as it is on this page.
import type { Page } from '../../kit/page/page.ts';
import { outside } from '../../kit/screen/state.ts';
import type { Ports } from '../rules/ports.ts';
import type { Stage } from '../rules/stage.ts';
import type { LanguageManager } from '../texts/language-manager.ts';
import { pageTimers } from './timers.ts';

export const portsOf = (page: Page, language: LanguageManager): Ports => ({
  stage: () => (outside.gc as unknown as { stage: Stage }).stage,
  now: Date.now,
  random: Math.random,
  timers: pageTimers(),
  ads: {
    isRewardedLoaded: () => page.ads.isReady('rewarded'),
    launchRewarded() {},
    launchInterstitial: () => page.showAd('interstitial'),
    commercialBreak() {},
  },
  sounds: { playSound() {}, fadeOutSound() {}, stopAll: () => page.sounds.stopAll() },
  analytics: { trackEvent() {} },
  native: { reportMetricaEvent() {}, logFacebookEvent() {}, logFirebaseEvent() {}, shareMessage() {} },
  social: {
    launchFullscreen() {},
    suggestDesktopIcon() {},
    addToFavorites() {},
    happyTime() {},
    showLeaderBoardBox() {},
  },
  vibrate: (milliseconds) => page.shell.vibrate(milliseconds),
  language: {
    getCode: () => language.getCode(),
    async changeLanguageByCode(code) {
      await language.changeLanguageByCode(code);
      await page.speak(language.speech);
      page.go('Game');
    },
  },
  fps: () => Math.round(page.game.loop.actualFps),
  orientation: () => page.scale.orientation,
  enableInput(on) {
    if (outside.gc) outside.gc.input.enabled = on;
  },
  goToTest: () => page.leave(),
});
