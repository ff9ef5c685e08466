// The cards of the games on the main menu.
import type Phaser from 'phaser';
import type { Language } from '../../kit/rules/language.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { faceOf, type GameCard } from '../catalogue.ts';
import { COMING } from './tints.ts';

/** A card's title: its place and size in parts of the card's height, its room in parts of the width. */
const TITLE = { below: 0.345, room: 0.86, size: 0.135 };

export function showCard(
  state: State,
  card: GameCard,
  language: Language,
  onTap: () => void,
): Phaser.GameObjects.Container {
  const { frame, title } = faceOf(card, language);
  const picture = state.add.image(0, 0, 'icons', frame).setScale(card.scale);
  const shown = state.add.container(card.x, card.y, picture);
  shown.setSize(picture.displayWidth, picture.displayHeight);
  if (title) {
    const size = Math.round(picture.displayHeight * TITLE.size);
    const words = state
      .write(0, picture.displayHeight * TITLE.below, title, {
        font: `bold ${size}px Neucha`,
        color: '#FFFFFF',
        stroke: '#3b2148',
        strokeThickness: size / 5,
      })
      .setOrigin(0.5);
    shown.add(fitLine(words, picture.displayWidth * TITLE.room));
  }
  return tap(shown, card.name, onTap);
}

/** Dims a card while its game is loading, or brightens it again. */
export function dimCard(card: Phaser.GameObjects.Container, isComing: boolean): void {
  for (const part of card.list as (Phaser.GameObjects.Image | Phaser.GameObjects.Text)[]) {
    if (isComing) part.setTint(COMING);
    else part.clearTint();
  }
}
