// One visit to the nine chests: three are opened, then the others show what they held.
import { type Random, whole } from '../../kit/rules/chance.ts';
import type { OwnedPets, PetKey } from '../../kit/rules/pets.ts';

export type Prize = { pet: PetKey } | { coins: number } | null;

interface Revealed {
  chest: number;
  prize: Prize;
}

export interface VisitStart {
  /** Chest screens finished so far, on this page and in the hub. */
  caseCount: number;
  owned: OwnedPets;
  random: Random;
}

export const CHESTS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
export const CHESTS_TO_OPEN = 3;

/** The pets in the first chest. Each can be won when more than `above` chest screens have been finished. */
const PETS_ABOVE: readonly (readonly [pet: PetKey, above: number])[] = [
  ['cat', 100],
  ['dog', 500],
  ['cow', 1000],
  ['donkey', 2500],
];

/** Coins in an opened chest, by a random number from 1 to 999. A number between two rows gives one coin. */
const PRIZES = [
  { from: 1, to: 499, coins: 3 },
  { from: 502, to: 749, coins: 5 },
  { from: 752, to: 949, coins: 7 },
  { from: 952, to: 999, coins: 10 },
];
/** The same for chests that stay closed. A number between two rows repeats the coins drawn before. */
const CHESTS_NOT_CHOSEN = [
  { from: 1, to: 499, coins: 3 },
  { from: 502, to: 749, coins: 5 },
  { from: 752, to: 999, coins: 10 },
];

export class ChestVisit {
  private readonly opened = new Set<number>();
  private readonly owned: Set<PetKey>;
  private lastDrawn = 0;
  private hasShownPet = false;

  constructor(private readonly start: VisitStart) {
    this.owned = new Set(start.owned);
  }

  get isOver(): boolean {
    return this.opened.size >= CHESTS_TO_OPEN;
  }

  open(chest: number): NonNullable<Prize> {
    this.opened.add(chest);
    const coins = this.draw(PRIZES) ?? 1;
    this.lastDrawn = coins;
    const pet = chest === 1 ? this.petInFirstChest() : undefined;
    if (!pet) return { coins };
    this.owned.add(pet);
    this.hasShownPet = true;
    return { pet };
  }

  /**
   * Returns what the closed chests held: coins. But if this visit has won no pet, the first of them held the
   * next pet that the player lacks, or nothing if the player owns all.
   */
  reveal(): Revealed[] {
    return CHESTS.flatMap((chest): Revealed[] => {
      this.lastDrawn = this.draw(CHESTS_NOT_CHOSEN) ?? this.lastDrawn;
      if (this.opened.has(chest)) return [];
      if (this.hasShownPet) return [{ chest, prize: { coins: this.lastDrawn } }];
      this.hasShownPet = true;
      const next = PETS_ABOVE.find(([pet]) => !this.owned.has(pet));
      return [{ chest, prize: next ? { pet: next[0] } : null }];
    });
  }

  private petInFirstChest(): PetKey | undefined {
    return PETS_ABOVE.find(([pet, above]) => this.start.caseCount > above && !this.owned.has(pet))?.[0];
  }

  private draw(bands: typeof PRIZES): number | undefined {
    const drawn = whole(this.start.random, 1, 999);
    return bands.find(({ from, to }) => drawn >= from && drawn <= to)?.coins;
  }
}
