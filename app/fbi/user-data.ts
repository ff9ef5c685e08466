// The player's own records. Whatever changes here is kept at once.
import { FriendsData } from './friends.ts';
import { HEARTS, mapOf, rollback } from './rules/progress.ts';
import * as save from './save.ts';
import { track } from './services/reports.ts';
import { system } from './services/system.ts';
import { session } from './session.ts';
import { Lang } from './texts/texts.ts';

type Counter = 'livesSpend' | 'adsToPlay' | 'backToPlay' | 'piggyDouble' | 'bankAds' | 'profit';

/** The player's records as another place keeps them: nobody knows how sound they are. */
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

  /** On a shared browser each player goes on from his own game. */
  belongTo(player: string): void {
    if (save.game.handTo(player)) Object.assign(UserData.game, save.game.load());
  },

  /** What comes from elsewhere takes the place of the device's, as far as it is sound. */
  take(records: Partial<Records>): void {
    const { game, settings, analytics, ed, fr } = save;
    // The page's first screen takes them from there.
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
    Object.assign(UserData.game, { lifes: HEARTS, map: mapOf(UserData.game.level) });
    UserData.saveData();
  },

  incrementAnalyticsParam(counter: Counter): void {
    UserData.analytics[counter] += 1;
    UserData.saveAnalytics();
  },

  /** Tells the makers how far he is, at each look at the map: the phone app its own server, a network that of its players. */
  putUser(): void {
    if (system.platform === 'mobile') track({ method: 'putUser', ...UserData.progress() });
    FriendsData.company?.putUser();
  },

  /** As the makers' servers count it. */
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

  rateApp(): void {
    UserData.settings.alreadyRate = 1;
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
