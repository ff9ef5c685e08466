// The collection below the cards: pets that were won answer to a tap, the others are shadows.
import type Phaser from 'phaser';
import { type OwnedPets, PETS, type Pet, type PetKey } from '../../kit/rules/pets.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { HubTexts } from '../texts.ts';
import { CAPTION } from './lettering.ts';
import { showPet } from './pet.ts';
import { NOT_OWNED } from './tints.ts';

const PLACES: Record<PetKey, [x: number, y: number]> = {
  cat: [101, 801],
  dog: [223, 801],
  cow: [333, 810],
  donkey: [451, 800],
};
/** How often a pet moves after a tap. */
const ROUNDS = { owned: 3, shadow: 7 };

export function showPetsRow(
  state: State,
  panel: Phaser.GameObjects.Container,
  owned: OwnedPets,
  { words, size }: HubTexts['collect'],
): void {
  panel.add(state.write(277, 710, words, CAPTION).setFontSize(size).setOrigin(0.5));
  for (const pet of PETS) panel.add(petInRow(state, pet, owned.has(pet.key)));
}

function petInRow(state: State, pet: Pet, owned: boolean): Phaser.GameObjects.Sprite {
  const { sounds } = state.page;
  const sprite = showPet(state, ...PLACES[pet.key], pet).stop();
  const moves = pet.frames > 1;
  if (!owned) sprite.setTint(NOT_OWNED);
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
