// What the screens hand to one another while the page lives.
import type { Language } from '../kit/rules/language.ts';
import { PLATFORMS } from './platforms/platforms.ts';
import { coinsOf, type Tally } from './rules/result.ts';
import { gradeOf, type ShipNumber } from './rules/ships.ts';
import { type Line, nextPrice } from './rules/upgrades.ts';
import * as save from './save.ts';

export const Settings = {
  /** The shipped game runs as "tlg", which keeps everything on the device. */
  platform: 'tlg' as keyof typeof PLATFORMS,
  userLang: 'en' as Language,
  /** Both start off, and no button of the menu turns them on. */
  sound: { music: false, sfx: false },
};

export const GameData = {
  money: 0,
  ships: save.newShips(),
  /** Chosen in the armory, for this visit. */
  currentShip: '1' as ShipNumber,

  initPlatform(): Promise<void> {
    return PLATFORMS[Settings.platform].start((things) => Object.assign(GameData, things));
  },

  putScore(tally: Tally): void {
    GameData.money += coinsOf(tally);
    save.bookFlight(coinsOf(tally), tally.asteroidsDestroyed, tally.score);
  },

  /** Buys the current ship's next grade, if the coins are there and the platform grants it. */
  async upgrade(line: Line): Promise<void> {
    const { currentShip, ships } = GameData;
    const grade = gradeOf(ships[currentShip][line]) + 1;
    const price = nextPrice(grade - 1);
    if (price === null || price > GameData.money) return;
    // Paid at once, so that another line can't spend the same coins meanwhile.
    GameData.money -= price;
    if (await PLATFORMS[Settings.platform].upgrade(currentShip, line, grade)) {
      ships[currentShip][line] = String(grade);
    } else {
      GameData.money += price;
    }
    save.keepUpgrades(GameData.money, ships);
  },

  inviteFriend(id: number, message: string): void {
    PLATFORMS[Settings.platform].inviteFriend(id, message);
  },
};
