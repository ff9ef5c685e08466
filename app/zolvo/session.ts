// What the screens hand to one another while the page lives.
import type { Language } from '../kit/language.ts';
import { coinsOf, type Tally } from './rules/result.ts';
import { gradeOf, type ShipNumber } from './rules/ships.ts';
import { type Line, nextPrice } from './rules/upgrades.ts';
import * as save from './save.ts';

export const Settings = {
  userLang: 'en' as Language,
  /** Both start off, and no button of the menu turns them on. */
  sound: { music: false, sfx: false },
};

export const GameData = {
  money: 0,
  ships: save.newShips(),
  /** Chosen in the armory, for this visit. */
  currentShip: '1' as ShipNumber,

  login(): void {
    Object.assign(GameData, save.load());
  },

  putScore(tally: Tally): void {
    GameData.money += coinsOf(tally);
    save.bookFlight(coinsOf(tally), tally.asteroidsDestroyed, tally.score);
  },

  /** Buys the current ship's next grade, if the coins are there. */
  async upgrade(line: Line): Promise<void> {
    const ship = GameData.ships[GameData.currentShip];
    const grade = gradeOf(ship[line]);
    const price = nextPrice(grade);
    if (price === null || price > GameData.money) return;
    GameData.money -= price;
    ship[line] = String(grade + 1);
    save.keepUpgrades(GameData.money, GameData.ships);
  },
};
