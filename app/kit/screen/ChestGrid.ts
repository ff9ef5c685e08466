// Nine chests in three rows: closed, opened by the player, or opened at the end to show what they held.
import type Phaser from 'phaser';
import type { Pet } from '../rules/pets.ts';
import { film } from './film.ts';
import { holdInMiddle, pop } from './motions.ts';
import { showPet } from './pet.ts';
import type { State } from './state.ts';
import { tap } from './tap.ts';

/** A pet, an amount of what the page pays in, or null for an empty chest. */
export type ChestContent = { pet: Pet } | { count: number } | null;

export interface ChestLook {
  /** Picture of an opened chest, behind a prize that the player has won. */
  won: string;
  /** Picture of an opened chest, behind a pet that the player has won. */
  pet: string;
  /** Picture of what the page pays in. */
  prize: string;
  /** Style of the number beside the prize. */
  count: Phaser.Types.GameObjects.Text.TextStyle;
  /** Whether prize and number stand side by side in the chest's middle, instead of each in its own place. */
  isCentred?: boolean;
}

type Spot = readonly [x: number, y: number];

/**
 * Where the things of each chest stand, from the middle of the panel: the closed chest, its
 * opened picture, the prize, its count, a pet.
 */
const CHESTS: Record<number, { chest: Spot; opened: Spot; prize: Spot; count: Spot; pet: Spot }> = {
  1: {
    chest: [-167, -170],
    opened: [-167, -168],
    prize: [-162, -154],
    count: [-138, -157],
    pet: [-171, -169],
  },
  2: { chest: [2, -170], opened: [2, -168], prize: [7, -154], count: [29, -157], pet: [3, -169] },
  3: { chest: [170, -170], opened: [170, -168], prize: [175, -154], count: [199, -157], pet: [171, -169] },
  4: { chest: [-167, -14], opened: [-167, -12], prize: [-162, -1], count: [-138, -1], pet: [-166, -8] },
  5: { chest: [2, -14], opened: [2, -12], prize: [7, 2], count: [29, -1], pet: [7, -8] },
  6: { chest: [170, -14], opened: [170, -12], prize: [175, 2], count: [199, -1], pet: [175, -8] },
  7: { chest: [-167, 141], opened: [-167, 139], prize: [-162, 153], count: [-138, 151], pet: [-162, 145] },
  8: { chest: [2, 141], opened: [2, 139], prize: [7, 153], count: [29, 151], pet: [7, 145] },
  9: { chest: [170, 141], opened: [170, 139], prize: [175, 153], count: [199, 151], pet: [175, 145] },
};
/** A pet that the player has won stands a little lower than one that is only shown. */
const WON_PET: Spot = [-171, -154];

/** The window of an opened chest: how far its middle lies below the chest's, and half its width. */
const WINDOW = { lower: 18, half: 56 };

const OPENED = { from: 0.5, peak: 1.1 };
/** Milliseconds until the prize comes out of the burst of stars. */
const OUT_OF_THE_BURST = 250;

export class ChestGrid {
  private readonly closed = new Map<number, Phaser.GameObjects.Sprite>();

  constructor(
    private readonly state: State,
    private readonly panel: Phaser.GameObjects.Container,
    private readonly look: ChestLook,
    onOpen: (chest: number) => void,
  ) {
    for (const [number, { chest }] of Object.entries(CHESTS)) {
      const sprite = film(state, ...chest, 'sunduk', { to: 44, skip: (Number(number) * 17) % 45 });
      const name = number === '1' ? 'sunduk' : `sunduk${number}`;
      this.closed.set(
        Number(number),
        tap(sprite, name, () => onOpen(Number(number))),
      );
      panel.add(sprite);
    }
  }

  /** Opens a chest that the player has chosen: the prize comes out of a burst of stars. */
  open(chest: number, content: NonNullable<ChestContent>): void {
    const [x, y] = CHESTS[chest]!.opened;
    this.removeChest(chest);
    const opened = this.state.add.image(x, y, 'pet' in content ? this.look.pet : this.look.won);
    const burst = film(this.state, x, y, 'boom', { to: 44, once: true });
    burst.once('animationcomplete', () => burst.destroy());
    this.panel.add([opened, burst]);
    pop(opened, OPENED);
    this.show(chest, content, WON_PET, OUT_OF_THE_BURST);
  }

  /** Opens a chest that the player hasn't chosen, to show what it held. */
  reveal(chest: number, content: ChestContent): void {
    this.removeChest(chest);
    const opened = this.state.add.image(...CHESTS[chest]!.opened, 'all_prize');
    this.panel.add(opened);
    pop(opened, OPENED);
    this.show(chest, content, CHESTS[chest]!.pet);
  }

  private show(chest: number, content: ChestContent, petSpot: Spot, delay = 0): void {
    if (!content) return;
    const parts =
      'pet' in content
        ? [showPet(this.state, ...petSpot, content.pet)]
        : this.showCount(chest, content.count);
    this.panel.add(parts);
    for (const part of parts) pop(part, { delay });
  }

  private showCount(chest: number, count: number) {
    const { state, look } = this;
    const spots = CHESTS[chest]!;
    const prize = state.add.image(...spots.prize, look.prize).setScale(1.4);
    const number = holdInMiddle(state.write(...spots.count, String(count), look.count));
    const [x, y] = spots.opened;
    if (look.isCentred) {
      const [left, right] = [prize.displayWidth, number.width];
      prize.setPosition(x - right / 2, y + WINDOW.lower);
      number.setPosition(x + left / 2, y + WINDOW.lower);
    } else {
      // A number of two digits would reach onto the frame.
      number.setX(Math.min(number.x, x + WINDOW.half - number.width / 2));
    }
    return [prize, number];
  }

  private removeChest(chest: number): void {
    this.closed.get(chest)?.destroy();
    this.closed.delete(chest);
  }
}
