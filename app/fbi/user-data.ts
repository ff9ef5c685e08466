// The player's records, read from the store when the page opens. Each function here saves what it changes.
import { FriendsData } from './friends.ts';
import { HEARTS, mapOf, rollback } from './rules/progress.ts';
import * as save from './save.ts';
import { track } from './services/reports.ts';
import { system } from './services/system.ts';
import { session } from './session.ts';
import { Lang } from './texts/texts.ts';

type Counter = 'livesSpend' | 'adsToPlay' | 'backToPlay' | 'piggyDouble' | 'bankAds' | 'profit';

/** The player's records as a network keeps them. Their values are unchecked. */
export type Records = Record<'game' | 'settings' | 'analytics' | 'ed' | 'fr', object>;

export const UserData = {
  game: save.game.load(),
  settings: save.settings.load(),
  analytics: save.analytics.load(),
  ed: save.ed.load(),

  saveData: () => save.game.keep(UserData.game),
  saveSettings: () => save.settings.keep(UserData.settings),
  saveAnalytics: () => save.analytics.keep(UserData.analytics),
  saveEd: () => save.ed.keep(UserData.ed),

  /** Switches to this player's own game record: several players may share a browser. */
  switchPlayer(player: string): void {
    if (save.game.switchPlayer(player)) Object.assign(UserData.game, save.game.load());
  },

  /** Replaces the device's records with those of a network. A damaged value becomes its default. */
  take(records: Partial<Records>): void {
    const { game, settings, analytics, ed, fr } = save;
    // `Boot` loads the friends from the store, later than this.
    if (records.fr) fr.keep(records.fr as never);
    for (const [name, kept] of Object.entries({ game, settings, analytics, ed })) {
      const record: object = UserData[name as 'game'];
      kept.keep({ ...record, ...records[name as keyof Records] } as never);
      Object.assign(record, kept.load());
    }
    UserData.game.map = mapOf(UserData.game.level);
    UserData.saveData();
  },

  records: (): Records => {
    const { game, settings, analytics, ed } = UserData;
    return { game, settings, analytics, ed, fr: FriendsData.fakes };
  },

  changeLangByCode(code: string): void {
    if (UserData.settings.lang !== code) {
      UserData.settings.lang = code;
      UserData.saveSettings();
    }
    Lang.reloadLang(code);
    document.documentElement.lang = code;
  },

  addCoins(coins: number): void {
    UserData.game.coins += coins;
    UserData.saveData();
  },

  /** Returns false, and spends nothing, when the player has fewer coins. */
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

  /** Gives a player without hearts new ones at the price of five levels. On level 1 they cost nothing. */
  rollback(): void {
    UserData.incrementAnalyticsParam('backToPlay');
    if (UserData.game.level === 1) UserData.game.lifes = 5;
    else rollback(UserData.game, session);
    UserData.saveData();
  },

  /** Refills the hearts, so that the player can go on with the level. */
  resume(): void {
    UserData.incrementAnalyticsParam('adsToPlay');
    Object.assign(UserData.game, { lifes: HEARTS, map: mapOf(UserData.game.level) });
    UserData.saveData();
  },

  incrementAnalyticsParam(counter: Counter): void {
    UserData.analytics[counter] += 1;
    UserData.saveAnalytics();
  },

  /** Reports the progress: from the phone app to the tracking server, in a network through `social`. */
  putUser(): void {
    if (system.platform === 'mobile') track({ method: 'putUser', ...UserData.progress() });
    FriendsData.social?.putUser();
  },

  /** The player's progress, under the names that our servers use. */
  progress() {
    const { level, coins, bonusCount } = UserData.game;
    const { coinsSpend, livesSpend, adsToPlay, backToPlay, piggyDouble, profit, bankAds } =
      UserData.analytics;
    return {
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
    };
  },

  skipTut(): void {
    Object.assign(UserData.settings, { training: 1, trainingContinue: 1 });
    UserData.saveSettings();
  },

  /** `rate`: how many stars the player gave; `finish`: the farmer has no more to say about them. */
  rateLevel(field: 'rate' | 'finish', value = 1): void {
    UserData.settings.rateLevel[field] = value;
    UserData.saveSettings();
  },

  rollbackSave(): void {
    UserData.settings.alreadyRollback = 1;
    UserData.saveSettings();
  },
};
