// The collection below the cards: pets that were won answer to a tap, the others are shadows.
import type Phaser from 'phaser';
import type { State } from '../../kit/state.ts';
import { tap } from '../../kit/tap.ts';
import { type OwnedPets, PETS, type Pet, type PetKey } from '../rules/pets.ts';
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

export class PetsRow {
  constructor(
    private readonly state: State,
    panel: Phaser.GameObjects.Container,
    owned: OwnedPets,
    { words, size }: HubTexts['collect'],
  ) {
    panel.add(state.write(277, 710, words, CAPTION).setFontSize(size).setOrigin(0.5));
    for (const pet of PETS) panel.add(this.showPet(pet, owned.has(pet.key)));
  }

  private showPet(pet: Pet, owned: boolean): Phaser.GameObjects.Sprite {
    const sprite = showPet(this.state, ...PLACES[pet.key], pet).stop();
    if (!owned) sprite.setTint(NOT_OWNED);
    if (!owned && pet.frames === 1) return sprite;
    const { sounds } = this.state.page;
    const rounds = owned ? ROUNDS.owned : ROUNDS.shadow;
    // The kitten purrs as long as it moves.
    sprite.on('animationcomplete', () => pet.key === 'cat' && sounds.stop(pet.sound));
    return tap(sprite, pet.key, () => {
      if (pet.frames > 1) sprite.play({ key: pet.key, repeat: rounds - 1 });
      if (!owned) return;
      sounds.stop(pet.sound);
      sounds.play(pet.sound);
    });
  }
}
