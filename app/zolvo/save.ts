// The game's keys in the store.
import { recordUnder } from '../kit/page/records.ts';
import { deviceStore } from '../kit/page/store.ts';
import { places } from '../kit/rules/shape.ts';
import type { ShipGrades, ShipNumber } from './rules/ships.ts';

export type Ships = Record<ShipNumber, Required<ShipGrades>>;

const newShip = () => ({ grade1: '0', grade2: '0', grade3: '0' });
export const newShips = (): Ships => ({ '1': newShip(), '2': newShip(), '3': newShip() });

/** The ships' upgrades as a list: each ship stands at its number, and place 0 stays empty. */
const shipList = recordUnder(
  'ships',
  places(4, (number) => (number === 0 ? {} : newShip())),
);
const keepShips = (ships: Ships) => shipList.keep([{}, ships['1'], ships['2'], ships['3']]);

/** What the player owns. */
export interface Things {
  money: number;
  ships: Ships;
}

/** Reads what the player owns. Missing keys are written with their defaults at once. */
export function load(): Things {
  deviceStore.readOr('asteroids', 0);
  deviceStore.readOr('best_score', 0);
  return { money: deviceStore.readWhole('money', 0), ships: loadShips() };
}

function loadShips(): Ships {
  if (!shipList.isKept()) keepShips(newShips());
  const [, first, second, third] = shipList.load() as Ships[ShipNumber][];
  return { '1': first!, '2': second!, '3': third! };
}

/** Stores a flight, and returns the asteroids of all flights. `best_score` is really the last score. */
export function bookFlight(coins: number, asteroids: number, score: number): number {
  const total = deviceStore.readWhole('asteroids', 0) + asteroids;
  deviceStore.write('asteroids', total);
  deviceStore.write('best_score', score);
  deviceStore.write('money', deviceStore.readWhole('money', 0) + coins);
  return total;
}

export function keepUpgrades(money: number, ships: Ships): void {
  deviceStore.write('money', money);
  keepShips(ships);
}

export const rememberFirstFlight = (): void => void deviceStore.readOr('tutorialComplete', 1);
