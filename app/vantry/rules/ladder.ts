// The prize ladder: what each step pays, which prizes are safe, and which business cards a round brings.
import { LAST_STEP } from '../../kit/questions/trivia-draw.ts';

/** In dollars, by the step won. */
export const PRIZES = [
  100, 200, 300, 500, 1000, 2000, 4000, 8000, 16000, 32000, 64000, 125000, 250000, 500000, 1000000,
] as const;

/** A prize won at this step can't be lost any more. */
export const isSafe = (step: number): boolean => step % 5 === 0;

/** What a player who loses at this step keeps, in dollars: the last safe prize won before it. */
export const safePrize = (step: number): number =>
  PRIZES.filter((_, i) => i + 1 < step && isSafe(i + 1)).at(-1) ?? 0;

export type CardHolder = 'bank' | 'mall' | 'club' | 'hotel' | 'airport' | 'factory' | 'oil';

/** A round that gets to step `from` brings one card for the `business`. */
const CARDS: readonly { from: number; business: CardHolder }[] = [
  { from: 2, business: 'bank' },
  { from: 3, business: 'mall' },
  { from: 4, business: 'club' },
  { from: 5, business: 'hotel' },
  { from: 6, business: 'airport' },
  { from: 11, business: 'factory' },
  { from: LAST_STEP, business: 'oil' },
];

export const cardsWon = (step: number): CardHolder[] =>
  CARDS.filter(({ from }) => step >= from).map(({ business }) => business);
