// The hub's keys in the store. Each is written with its default by the first screen that misses it.
import { chestScreens } from '../kit/page/collection.ts';
import { deviceStore } from '../kit/page/store.ts';
import { farmRecordWith } from '../kit/rules/farm-record.ts';
import type { Pet } from '../kit/rules/pets.ts';

export { abGroup, chestScreens, countChestScreen, ownedPets, ownPet } from '../kit/page/collection.ts';

const DEFAULTS = {
  /** Game launches from the menu's catalogue, counting from 1. */
  currentPlay: 1,
  /** Level of the picture quiz. */
  currentRound: 1,
  /** Level of real-or-fake. */
  currentRound_true: 1,
  /** Crystals. */
  kristal: 1,
  /** 0 is sound on, 1 is off. */
  soundSet: 0,
  /** 1 until the player has read the rules of the bonus trivia, then 2. */
  trivia_tutorial: 1,
  /** The ladder quiz's sound flag: 1 is on. */
  soundEnabled: 1,
};

/** Nobody ever runs out of what the menu gives on a fresh device; the other screens are thriftier. */
export const ENERGY = { inMenu: 999999999, inQuizzes: 40, inChests: 20, inTrivia: 20 };

type Key = keyof typeof DEFAULTS;

/** The text as it is stored, for the counters. */
export const shown = (key: Key): string => deviceStore.readOr(key, DEFAULTS[key]);
export const shownEnergy = (whenMissing: number): string => deviceStore.readOr('energy', whenMissing);

export const count = (key: Key): number => deviceStore.readWhole(key, DEFAULTS[key]);
export const energy = (whenMissing: number): number => deviceStore.readWhole('energy', whenMissing);

export const keep = (key: Key | 'energy', value: number): void => void deviceStore.write(key, value);

/** Whatever else stands there, a text that is no number too, means off. */
export const soundIsOn = (): boolean => Number(shown('soundSet')) === 0;

/** The quizzes lead to the chests: their count begins with whichever of them comes first. */
export const rememberChests = (): void => void chestScreens();

/** A pet that was won, not bought, also moves to the farm, if there is one. */
export function sendToFarm(pet: Pet): void {
  const record = farmRecordWith(pet.key, deviceStore.read('data'));
  if (record) deviceStore.write('data', record);
}

/** The ladder quiz's sound starts switched on; its flag is written by whichever of the two pages opens first. */
export const rememberLadderQuizSound = (): void => void shown('soundEnabled');
