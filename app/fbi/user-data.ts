// The player's own records. Whatever changes here is kept at once.
import { mapOf, rollback } from './rules/progress.ts';
import * as save from './save.ts';
import { track } from './services/reports.ts';
import { system } from './services/system.ts';
import { session } from './session.ts';

type Counter = 'livesSpend' | 'adsToPlay' | 'backToPlay' | 'piggyDouble' | 'bankAds' | 'profit';

export const UserData = {
  game: save.game.load(),
  settings: save.settings.load(),
  analytics: save.analytics.load(),
  ed: save.ed.load(),

  saveData: () => save.game.keep(UserData.game),
  saveSettings: () => save.settings.keep(UserData.settings),
  saveAnalytics: () => save.analytics.keep(UserData.analytics),
  saveEd: () => save.ed.keep(UserData.ed),

  addCoins(coins: number): void {
    UserData.game.coins += coins;
    UserData.saveData();
  },

  /** False, and nothing is spent, when the purse doesn't hold that much. */
  spendCoins(coins: number): boolean {
    if (UserData.game.coins < coins) return false;
    UserData.game.coins -= coins;
    UserData.analytics.coinsSpend += coins;
    UserData.saveAnalytics();
    UserData.saveData();
    return true;
  },

  addLife(): void {
    UserData.game.lifes += 1;
    UserData.saveData();
  },

  /** Out of hearts, and back to the map: five levels are lost, but the first one can't be. */
  rollback(): void {
    UserData.incrementAnalyticsParam('backToPlay');
    if (UserData.game.level === 1) UserData.game.lifes = 5;
    else rollback(UserData.game, session);
    UserData.saveData();
  },

  /** New hearts, and on with the level. */
  resume(): void {
    UserData.incrementAnalyticsParam('adsToPlay');
    UserData.game.map = mapOf(UserData.game.level);
    UserData.saveData();
  },

  incrementAnalyticsParam(counter: Counter): void {
    UserData.analytics[counter] += 1;
    UserData.saveAnalytics();
  },

  /** Tells the makers how far he is; the phone app does so at each look at the map. */
  putUser(): void {
    const { level, coins, bonusCount } = UserData.game;
    const { coinsSpend, livesSpend, adsToPlay, backToPlay, piggyDouble, profit, bankAds } =
      UserData.analytics;
    if (system.platform !== 'mobile') return;
    track({
      method: 'putUser',
      lvl: level,
      gold: coins,
      gold_spend: coinsSpend,
      spend_life: livesSpend,
      ads_to_play: adsToPlay,
      back_to_play: backToPlay,
      piggy_count: bonusCount,
      piggy_double: piggyDouble,
      profit,
      bank_ads: bankAds,
    });
  },

  skipTut(): void {
    Object.assign(UserData.settings, { training: 1, trainingContinue: 1 });
    UserData.saveSettings();
  },

  rateApp(): void {
    UserData.settings.alreadyRate = 1;
    UserData.saveSettings();
  },

  rollbackSave(): void {
    UserData.settings.alreadyRollback = 1;
    UserData.saveSettings();
  },
};
