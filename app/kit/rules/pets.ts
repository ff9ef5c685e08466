// The four pets of the collection, always gained in this order.

export type PetKey = 'cat' | 'dog' | 'cow' | 'donkey';

export interface Pet {
  key: PetKey;
  /** The pet's flag in the store. */
  flag: 'isCat' | 'isDog' | 'isCow' | 'isDonkey';
  /** Chest screens that have to be finished before the pet can be won. */
  above: number;
  price: number;
  sound: string;
  /** The pet's name in reports to the analytics service. */
  prize: string;
  /** Number of frames in the pet's animation. With only one, the pet sits still. */
  frames: number;
}

export const PETS: readonly Pet[] = [
  { key: 'cat', flag: 'isCat', above: 0, price: 200, sound: 'soundCat2', prize: 'Cat', frames: 17 },
  { key: 'dog', flag: 'isDog', above: 10, price: 500, sound: 'soundDog', prize: 'Dog', frames: 7 },
  { key: 'cow', flag: 'isCow', above: 20, price: 1500, sound: 'soundCow', prize: 'Cow', frames: 1 },
  {
    key: 'donkey',
    flag: 'isDonkey',
    above: 55,
    price: 3000,
    sound: 'soundDonkey',
    prize: 'Donkey',
    frames: 1,
  },
];

export const petCalled = (key: PetKey): Pet => PETS.find((pet) => pet.key === key)!;

export type OwnedPets = ReadonlySet<PetKey>;

/** Returns the next pet to gain, or null once all four are owned. */
export function petOnOffer(owned: OwnedPets): Pet | null {
  return PETS.find((pet) => !owned.has(pet.key)) ?? null;
}

/** Returns the pet in the first chest, if enough chest screens have been finished for one. */
export function petInFirstChest(caseCount: number, owned: OwnedPets): Pet | null {
  return PETS.find((pet) => caseCount > pet.above && !owned.has(pet.key)) ?? null;
}
