// One visit to the nine chests: three to open, three more for an ad, then all that stayed closed are shown.
import { type Random, whole } from '../../kit/rules/chance.ts';
import { type OwnedPets, type Pet, type PetKey, petInFirstChest, petOnOffer } from '../../kit/rules/pets.ts';

export type Prize = { pet: Pet } | { energy: number };

export interface VisitStart {
  /** Chest screens finished so far, as stored. */
  caseCount: number;
  owned: OwnedPets;
  random: Random;
}

const CHESTS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const BEFORE_THE_OFFER = 3;
const WITH_THE_OFFER = 6;

/** A draw from 1 to 999 wins the energy of the first band whose `upTo` it doesn't exceed. */
const PRIZES = [
  { upTo: 500, energy: 5 },
  { upTo: 750, energy: 9 },
  { upTo: 950, energy: 12 },
  { upTo: 999, energy: 15 },
];
const CHESTS_NOT_CHOSEN = [
  { upTo: 500, energy: 5 },
  { upTo: 750, energy: 9 },
  { upTo: 999, energy: 10 },
];

export class ChestVisit {
  /** The pet shown at the top: the next one to gain. */
  petOnOffer: Pet | null;
  /** True once the visit's top prize is settled: a pet was won, or there is none left to win. */
  superPrize: boolean;
  private readonly opened = new Set<number>();

  constructor(private readonly start: VisitStart) {
    this.petOnOffer = petOnOffer(start.owned);
    this.superPrize = this.petOnOffer === null;
  }

  get tries(): number {
    return this.opened.size;
  }

  /** What the player's next step is once a chest has been opened. */
  get next(): 'open' | 'offer' | 'reveal' {
    if (this.tries === BEFORE_THE_OFFER) return 'offer';
    return this.tries < WITH_THE_OFFER ? 'open' : 'reveal';
  }

  open(chest: number): Prize {
    this.opened.add(chest);
    const pet = chest === 1 ? petInFirstChest(this.start.caseCount, this.start.owned) : null;
    if (!pet) return { energy: this.draw(PRIZES) };
    this.superPrize = true;
    this.petOnOffer = petOnOffer(new Set<PetKey>([...this.start.owned, pet.key]));
    return { pet };
  }

  /** Returns what the closed chests hold. If no pet was won, the pet on offer lies in the first of them. */
  reveal(): { chest: number; prize: Prize }[] {
    return CHESTS.filter((chest) => !this.opened.has(chest)).map((chest) => {
      const energy = this.draw(CHESTS_NOT_CHOSEN);
      if (this.superPrize || !this.petOnOffer) return { chest, prize: { energy } };
      this.superPrize = true;
      return { chest, prize: { pet: this.petOnOffer } };
    });
  }

  private draw(bands: typeof PRIZES): number {
    const drawn = whole(this.start.random, 1, 999);
    return bands.find((band) => drawn <= band.upTo)?.energy ?? 0;
  }
}
