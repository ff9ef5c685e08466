// What the screens share while the page is open, and the settings that are kept beyond that.
import * as save from './save.ts';

/** Unix time in whole seconds, as the store keeps it. */
export const now = (): number => Math.round(Date.now() / 1000);

export type Host = 'host1' | 'host2' | 'host3';

export const GlobalSettings = {
  /** The social platform that the page is made for. The shipped page uses none, whatever stands here. */
  platform: 'okWeb' as 'okWeb' | 'okInstant',
  /** True while a rewarded ad is believed to be loaded. */
  rewarded: false,
  /** What the next rewarded ad pays for. */
  placeReward: 'round' as 'round' | 'chanse' | 'tips' | 'time',
  soundEnabled: true,
  /** True if the host doesn't offer to explain the rules: the store says so from the first visit on. */
  traningComplete: false,
  host: 'host1' as Host,
  /** True if the store can be written. Otherwise settings and daily rewards are neither read nor kept. */
  lsEnabled: true,

  checkLS(): void {
    GlobalSettings.lsEnabled = save.probe();
    if (GlobalSettings.lsEnabled) GlobalSettings.getSettingsFromLS();
  },

  getSettingsFromLS(): void {
    Object.assign(GlobalSettings, save.settings());
  },

  checkPlatform(): void {
    GlobalSettings.platform = 'okWeb';
    for (const line of ['Gorvane! New version for Android', '★ Good evening! ★', 'Platform: Android']) {
      console.log(`%c${line}`, 'color: #ffd23c; background: #1b1246; padding: 2px 8px');
    }
  },
};
