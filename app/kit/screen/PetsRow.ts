// The pets of the collection in a row: those that were won answer to a tap, the others are shadows.
import type Phaser from 'phaser';
import { type OwnedPets, PETS, type Pet, type PetKey } from '../rules/pets.ts';
import { showPet } from './pet.ts';
import type { State } from './state.ts';
import { tap } from './tap.ts';

/** Where each pet stands. `lower` is how far its middle lies below that of the tallest pet. */
const PLACES: Record<PetKey, { x: number; lower: number }> = {
  cat: { x: 101, lower: 1 },
  dog: { x: 223, lower: 1 },
  cow: { x: 333, lower: 10 },
  donkey: { x: 451, lower: 0 },
};
/** How often a pet's animation runs after a tap. */
const ROUNDS = { owned: 3, shadow: 7 };
/** Soft, so that the shadows stay behind the pets that were won. */
const SHADOW = { colour: 0x000000, alpha: 0.75 };

export class PetsRow {
  private readonly pets = new Map<PetKey, Phaser.GameObjects.Sprite>();

  /** `y` is the height of the tallest pet's middle. */
  constructor(state: State, panel: Phaser.GameObjects.Container, y: number, owned: OwnedPets) {
    for (const pet of PETS) {
      const { x, lower } = PLACES[pet.key];
      const sprite = petInRow(state, x, y + lower, pet, owned.has(pet.key));
      this.pets.set(pet.key, sprite);
      panel.add(sprite);
    }
  }

  /** Shows a pet in its colours once it has been won. */
  light(pet: Pet): void {
    this.pets.get(pet.key)?.clearTint().setAlpha(1);
  }
}

function petInRow(state: State, x: number, y: number, pet: Pet, owned: boolean): Phaser.GameObjects.Sprite {
  const { sounds } = state.page;
  const sprite = showPet(state, x, y, pet).stop();
  const moves = pet.frames > 1;
  if (!owned) sprite.setTint(SHADOW.colour).setAlpha(SHADOW.alpha);
  if (!owned && !moves) return sprite;
  // The kitten purrs as long as it moves.
  if (pet.key === 'cat') sprite.on('animationcomplete', () => sounds.stop(pet.sound));
  return tap(sprite, pet.key, () => {
    if (moves) sprite.play({ key: pet.key, repeat: (owned ? ROUNDS.owned : ROUNDS.shadow) - 1 });
    if (!owned) return;
    sounds.stop(pet.sound);
    sounds.play(pet.sound);
  });
}
