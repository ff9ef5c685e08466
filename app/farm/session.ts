// The running farm and its language. Both outlast a screen that is built anew.
import { attempt } from '../kit/outside/attempt.ts';
import type { Page } from '../kit/page/page.ts';
import { Game as Farm } from './rules/game.ts';
import { launchDataSaver } from './rules/saver.ts';
import { data } from './save.ts';
import { networkHooks } from './services/network-hooks.ts';
import { portsOf } from './services/ports.ts';
import { LanguageManager } from './texts/language-manager.ts';

export const language = new LanguageManager();

let farm: Farm | null = null;

/** Opens the farm as it was saved. Later calls, from a screen that is built anew, return the same farm. */
export function openFarm(page: Page): Farm {
  if (farm) return farm;
  farm = new Farm(portsOf(page, language), data.load().game);
  attempt(page.network.begin);
  farm.ads.commercialBreak();
  launchDataSaver(farm, {
    hasFocus: () => document.hasFocus(),
    keep(envelope) {
      networkHooks.keep(envelope);
      const isKept = data.keep(envelope);
      // The farm has no rounds and hardly changes its screen: any moment will do when nothing lies over it.
      if (isKept && farm?.popup.isFarmSeen) void page.reloadIfOutdated();
      return isKept;
    },
    reload: () => location.reload(),
  });
  return farm;
}
