// What the hub and the brain-teaser share in the store: the pets that the player owns, the count of chest
// screens, and the player's A/B group.
import { type OwnedPets, PETS, type Pet } from '../rules/pets.ts';
import { deviceStore } from './store.ts';

/** The pets that the player owns. Flags that are missing in the store are first written as 0. */
export const ownedPets = (): OwnedPets =>
  new Set(PETS.filter((pet) => deviceStore.readWhole(pet.flag, 0) !== 0).map((pet) => pet.key));

export const ownPet = (pet: Pet): void => void deviceStore.write(pet.flag, 1);

/** Number of the current chest screen, from 1. It rises when the player taps the button that leads on. */
export const chestScreens = (): number => deviceStore.readWhole('caseCount', 1);

export const countChestScreen = (): void => void deviceStore.write('caseCount', chestScreens() + 1);

/** The player's A/B group: drawn once for each device, by whichever page asks first. */
export function abGroup(draw: () => 0 | 1): 0 | 1 {
  if (deviceStore.read('ab') === null) deviceStore.write('ab', draw());
  return deviceStore.read('ab') === '1' ? 1 : 0;
}
