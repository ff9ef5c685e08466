// What hub and brain-teaser keep together in the store: four pets, the chest screens that win them, and a draw by lot.
import { type OwnedPets, PETS, type Pet } from '../rules/pets.ts';
import { deviceStore } from './store.ts';

/** Whatever is missing is written with its default. */
export const ownedPets = (): OwnedPets =>
  new Set(PETS.filter((pet) => deviceStore.readWhole(pet.flag, 0) !== 0).map((pet) => pet.key));

export const ownPet = (pet: Pet): void => void deviceStore.write(pet.flag, 1);

/** Chest screens that were left through their continue label, counting from 1. */
export const chestScreens = (): number => deviceStore.readWhole('caseCount', 1);

export const countChestScreen = (): void => void deviceStore.write('caseCount', chestScreens() + 1);

/** The player's A/B group: drawn once for each device, by whichever page asks first. */
export function abGroup(draw: () => 0 | 1): 0 | 1 {
  if (deviceStore.read('ab') === null) deviceStore.write('ab', draw());
  return deviceStore.read('ab') === '1' ? 1 : 0;
}
