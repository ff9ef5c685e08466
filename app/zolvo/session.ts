// What the screens hand to one another while the page lives.
import type { Language } from '../kit/language.ts';
import type { ShipNumber } from './rules/ships.ts';
import type { Ships } from './save.ts';
import * as save from './save.ts';

export const Settings = {
  userLang: 'en' as Language,
  /** Both start off. */
  sound: { music: false, sfx: false },
};

export const GameData = {
  money: 0,
  ships: [{}] as unknown as Ships,
  /** Chosen in the armory, for this visit. */
  currentShip: '1' as ShipNumber,

  login(): void {
    Object.assign(GameData, save.load());
  },
};
