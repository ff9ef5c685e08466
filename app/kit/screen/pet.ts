// A pet of the collection, moving if it can.
import type { Pet } from '../rules/pets.ts';
import { film } from './film.ts';
import type { State } from './state.ts';

export function showPet(state: State, x: number, y: number, pet: Pet) {
  return pet.frames > 1
    ? film(state, x, y, pet.key, { to: pet.frames - 1 })
    : state.add.sprite(x, y, pet.key);
}
