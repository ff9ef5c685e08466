// The map of all levels: which cards are open, which page shows, and what a tap on a card starts.
import { type Random, whole } from '../../kit/rules/chance.ts';

export const LEVELS = 105;
/** The levels that are duels. */
export const pvpLvl: readonly number[] = [7, 12, 24, 28, 39, 45, 55, 64, 67, 78, 88, 94, 105];

const CARDS_ON_A_PAGE = 8;
const DUEL_FACE = 7;

const pageOf = (level: number): number => Math.ceil(level / CARDS_ON_A_PAGE);
const LAST_PAGE = pageOf(LEVELS);

export interface Card {
  level: number;
  state: 'won' | 'open' | 'locked';
  isDuel: boolean;
  /** Frames of the card's face, and of the star that a won card shows. */
  face: number;
  star: number;
  /** How far the level's number is turned, in degrees. */
  angle: number;
}

export class LevelMap {
  /** The page on show, from 1. The map opens with the page of the first level not yet won. */
  cardsPlace: number;
  readonly cards: readonly Card[];

  constructor(
    private readonly data: { readonly level: number; readonly energy: number },
    random: Random,
  ) {
    this.cardsPlace = Math.min(pageOf(data.level), LAST_PAGE);
    this.cards = Array.from({ length: LEVELS }, (_, place) => this.card(place + 1, random));
  }

  /** The cards of the page on show. */
  get shown(): readonly Card[] {
    return this.cards.filter(({ level }) => pageOf(level) === this.cardsPlace);
  }

  get isFirstPage(): boolean {
    return this.cardsPlace === 1;
  }

  get isLastPage(): boolean {
    return this.cardsPlace === LAST_PAGE;
  }

  turn(pages: 1 | -1): void {
    this.cardsPlace = Math.min(Math.max(1, this.cardsPlace + pages), LAST_PAGE);
  }

  /** The screen that a tap on a level's card opens, or null if it opens none. */
  opens(level: number): 'Game' | 'Pvp' | null {
    const isShown = pageOf(level) === this.cardsPlace;
    if (!isShown || this.stateOf(level) === 'locked' || this.data.energy <= 0) return null;
    return pvpLvl.includes(level) ? 'Pvp' : 'Game';
  }

  private card(level: number, random: Random): Card {
    const isDuel = pvpLvl.includes(level);
    return {
      level,
      state: this.stateOf(level),
      isDuel,
      face: isDuel ? DUEL_FACE : whole(random, 0, DUEL_FACE - 1),
      star: whole(random, 0, 3),
      angle: whole(random, -5, 5),
    };
  }

  private stateOf(level: number): Card['state'] {
    if (level > this.data.level) return 'locked';
    return level < this.data.level ? 'won' : 'open';
  }
}
