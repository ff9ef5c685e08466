// A pet of the collection, moving if it can.

import type { Pet } from '../../kit/rules/pets.ts';
import { film } from '../../kit/screen/film.ts';
import type { State } from '../../kit/screen/state.ts';

export function showPet(state: State, x: number, y: number, pet: Pet) {
  return pet.frames > 1
    ? film(state, x, y, pet.key, { to: pet.frames - 1 })
    : state.add.sprite(x, y, pet.key);
}
