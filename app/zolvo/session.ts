// What all screens share while the page is open: settings, and what the player owns.
import { settings } from '../kit/outside/settings.ts';
import type { Person } from '../kit/outside/social/network.ts';
import type { Language } from '../kit/rules/language.ts';
import { coinsOf, type Tally } from './rules/result.ts';
import { gradeOf, type ShipNumber } from './rules/ships.ts';
import { type Line, nextPrice } from './rules/upgrades.ts';
import * as save from './save.ts';

export const Settings = {
  /** The shipped game runs as "tlg", which keeps everything on the device. */
  platform: settings.platforms.shooter as 'tlg' | 'vk' | 'mobile',
  userLang: 'en' as Language,
  /** Both start off, and no button of the menu turns them on. */
  sound: { music: false, sfx: false },
};

/** The score server of a social network: it grants upgrades, and keeps what the player owns. */
export interface ThingsKeeper {
  grants(ship: ShipNumber, line: Line, grade: number): Promise<boolean>;
  putScore(money: number, score: number, asteroids: number): void;
}

export const GameData = {
  money: 0,
  ships: save.newShips(),
  /** The ship chosen in the armory. The choice lasts until the page is left. */
  currentShip: '1' as ShipNumber,

  /** Friends from a social network, whom the player can invite. */
  inviteFriendsData: [] as readonly Person[],
  keeper: null as ThingsKeeper | null,

  login(): void {
    if (Settings.platform !== 'mobile') Object.assign(GameData, save.load());
  },

  putScore(tally: Tally): void {
    GameData.money += coinsOf(tally);
    const asteroids = save.bookFlight(coinsOf(tally), tally.asteroidsDestroyed, tally.score);
    GameData.keeper?.putScore(GameData.money, tally.score, asteroids);
  },

  /** Buys the current ship's next grade, if the player has the coins and the platform grants it. */
  async upgrade(line: Line): Promise<void> {
    const { currentShip, ships } = GameData;
    const grade = gradeOf(ships[currentShip][line]) + 1;
    const price = nextPrice(grade - 1);
    if (price === null || price > GameData.money) return;
    // The price is taken at once, so that another upgrade can't spend the same coins meanwhile.
    GameData.money -= price;
    if (await GameData.isGranted(currentShip, line, grade)) {
      ships[currentShip][line] = String(grade);
    } else {
      GameData.money += price;
    }
    save.keepUpgrades(GameData.money, ships);
  },

  isGranted: async (ship: ShipNumber, line: Line, grade: number): Promise<boolean> =>
    GameData.keeper ? GameData.keeper.grants(ship, line, grade) : Settings.platform !== 'mobile',
};
