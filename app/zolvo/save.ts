// The game's keys in the store.
import { deviceStore } from '../kit/page/store.ts';
import type { ShipGrades, ShipNumber } from './rules/ships.ts';

export type Ships = Record<ShipNumber, Required<ShipGrades>>;

const newShip = () => ({ grade1: '0', grade2: '0', grade3: '0' });
export const newShips = (): Ships => ({ '1': newShip(), '2': newShip(), '3': newShip() });

/** They are stored as a list in which each ship stands at its number, and nothing at 0. */
const listOf = (ships: Ships) => [{}, ships['1'], ships['2'], ships['3']];

/** What a player owns. */
export interface Things {
  money: number;
  ships: Ships;
}

/** What a newcomer has is written at once. */
export function load(): Things {
  deviceStore.readOr('asteroids', 0);
  deviceStore.readOr('best_score', 0);
  return { money: deviceStore.readWhole('money', 0), ships: loadShips() };
}

function loadShips(): Ships {
  const ships = newShips();
  const list = deviceStore.readRecord('ships', listOf(ships)) as object[] | null;
  for (const number of ['1', '2', '3'] as const) Object.assign(ships[number], list?.[Number(number)]);
  return ships;
}

/** Its score takes the last one's place, better or not. */
export function bookFlight(coins: number, asteroids: number, score: number): void {
  deviceStore.write('asteroids', deviceStore.readWhole('asteroids', 0) + asteroids);
  deviceStore.write('best_score', score);
  deviceStore.write('money', deviceStore.readWhole('money', 0) + coins);
}

export function keepUpgrades(money: number, ships: Ships): void {
  deviceStore.write('money', money);
  deviceStore.writeRecord('ships', listOf(ships));
}

export const rememberFirstFlight = (): void => void deviceStore.readOr('tutorialComplete', 1);
