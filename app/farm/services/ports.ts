// Connects the farm's rules to this page: to its clock, ads, sounds, reports, network and screen.
import { loadFonts } from '../../kit/page/fonts.ts';
import type { Page } from '../../kit/page/page.ts';
import { pageGlobals } from '../../kit/screen/state.ts';
import { isForStores } from '../network.ts';
import type { Ports } from '../rules/ports.ts';
import type { Stage } from '../rules/stage.ts';
import type { LanguageManager } from '../texts/language-manager.ts';
import { FONTS } from '../views/lettering.ts';
import { invitation } from './invitation.ts';
import { networkHooks } from './network-hooks.ts';
import { reportsOf } from './reports.ts';
import { farmSounds } from './sounds.ts';
import { pageTimers } from './timers.ts';

export function portsOf(page: Page, language: LanguageManager): Ports {
  const timers = pageTimers();
  return {
    isForStores,
    stage: () => (pageGlobals.gc as unknown as { stage: Stage }).stage,
    now: Date.now,
    random: Math.random,
    timers,
    ads: videosOf(page),
    sounds: farmSounds(page, timers),
    analytics: { trackEvent: (name, details) => networkHooks.trackEvent(name, details) },
    native: {
      ...reportsOf(page),
      shareMessage: () => page.shell.share(invitation(language.getCode())),
      rating: () => page.shell.showRating(),
    },
    social: networkHooks.social,
    vibrate(milliseconds, kind) {
      page.shell.vibrate(milliseconds);
      page.network.vibrate(kind);
    },
    language: {
      getCode: () => language.getCode(),
      async changeLanguageByCode(code) {
        await language.changeLanguageByCode(code);
        await loadFonts(FONTS, language.speech);
        page.go('Game');
      },
    },
    whenSeen: (act) => void page.afterAd().then(act),
    fps: () => Math.round(page.game.loop.actualFps),
    orientation: () => page.scale.orientation,
    enableInput(on) {
      if (pageGlobals.gc) pageGlobals.gc.input.enabled = on;
    },
    goToTest: () => void page.leave(),
  };
}

const videosOf = (page: Page): Ports['ads'] => ({
  isRewardedLoaded: () => page.ads.isReady('rewarded'),
  launchRewarded: (reward, unrewarded) =>
    void page.showAd('rewarded').then((outcome) => (outcome === 'paid' ? reward() : unrewarded())),
  launchInterstitial() {
    if (!networkHooks.social.breaksAtPanels) showInterstitial(page);
  },
  commercialBreak() {
    if (networkHooks.social.breaksAtPanels) showInterstitial(page);
  },
});

export function showInterstitial(page: Page): void {
  if (page.ads.isReady('interstitial')) void page.showAd('interstitial');
}
