// The hub's keys in the store. A missing key is written with its default when a screen first reads it.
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
  /** The quiz show's sound flag: 1 is on. */
  soundEnabled: 1,
};

/** Energy on a fresh device, by the screen that reads it first. What the menu gives never runs out. */
export const ENERGY = { inMenu: 999999999, inQuizzes: 40, inChests: 20, inTrivia: 20 };

type Key = keyof typeof DEFAULTS;

/** The stored text as it is, for the counters in the top bar. */
export const shown = (key: Key): string => deviceStore.readOr(key, DEFAULTS[key]);
export const shownEnergy = (whenMissing: number): string => deviceStore.readOr('energy', whenMissing);

export const count = (key: Key): number => deviceStore.readWhole(key, DEFAULTS[key]);
export const energy = (whenMissing: number): number => deviceStore.readWhole('energy', whenMissing);

export const keep = (key: Key | 'energy', value: number): void => void deviceStore.write(key, value);

/** The sound is on at 0. Any other number, or a text that is no number, means off. */
export const soundIsOn = (): boolean => Number(shown('soundSet')) === 0;

/** Starts the count of chest screens if none is stored. The quizzes call this: they lead to the chests. */
export const rememberChests = (): void => void chestScreens();

/** Adds a pet to the farm's record, if there is one. Pets that were won move there, bought ones don't. */
export function sendToFarm(pet: Pet): void {
  const record = farmRecordWith(pet.key, deviceStore.read('data'));
  if (record) deviceStore.write('data', record);
}

/** Switches the quiz show's sound on if its flag is missing. If the show opens first, it does so itself. */
export const rememberLadderQuizSound = (): void => void shown('soundEnabled');
