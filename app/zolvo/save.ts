// The game's keys in the store.
import { deviceStore } from '../kit/store.ts';
import type { ShipGrades } from './rules/ships.ts';

/** Upgrades by ship number; nothing stands at 0. */
export type Ships = [Record<string, never>, ...Required<ShipGrades>[]];

const newShip = (): Required<ShipGrades> => ({ grade1: '0', grade2: '0', grade3: '0' });
const newShips = (): Ships => [{}, newShip(), newShip(), newShip()];

/** What a newcomer has is written at once. */
export function load(): { money: number; ships: Ships } {
  deviceStore.readOr('asteroids', 0);
  deviceStore.readOr('best_score', 0);
  return { money: deviceStore.readWhole('money', 0), ships: loadShips() };
}

function loadShips(): Ships {
  const stored = deviceStore.readOr('ships', JSON.stringify(newShips()));
  try {
    const [, ...ships] = JSON.parse(stored) as Ships;
    return [
      {},
      ...newShips()
        .slice(1)
        .map((ship, i) => ({ ...ship, ...ships[i] })),
    ] as Ships;
  } catch {
    deviceStore.write('ships_unreadable', stored);
    return newShips();
  }
}

/** Books a flight; its score takes the last one's place, better or not. */
export function bookFlight(coins: number, asteroids: number, score: number): void {
  deviceStore.write('asteroids', deviceStore.readWhole('asteroids', 0) + asteroids);
  deviceStore.write('best_score', score);
  deviceStore.write('money', deviceStore.readWhole('money', 0) + coins);
}

export function keepUpgrades(money: number, ships: Ships): void {
  deviceStore.write('money', money);
  deviceStore.write('ships', JSON.stringify(ships));
}

export const rememberFirstFlight = (): void => void deviceStore.readOr('tutorialComplete', 1);
