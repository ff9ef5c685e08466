// The goods that coins buy, and the levels at which start boosters open.

interface Trade {
  price: number;
  /** The purchase's name on our game server. */
  event: string;
  /** How many of each start booster the player gets. */
  busters?: readonly number[];
  /** True when all lives come back. */
  hasLives?: boolean;
  /** Seconds in which levels need no life. */
  unlimited?: number;
  /** Moves for a level that has just run out of them. */
  moves?: number;
}

const TRADES = {
  bust1: { price: 900, event: 'buyBusters', busters: [3, 0, 0] },
  bust2: { price: 900, event: 'buyBusters', busters: [0, 3, 0] },
  bust3: { price: 1900, event: 'buyBusters', busters: [0, 0, 3] },
  steps5: { price: 600, event: 'buySteps5', moves: 5 },
  steps10: { price: 900, event: 'buySteps10', moves: 10 },
  lives5: { price: 900, event: 'buyLives', hasLives: true },
  lives5hours: { price: 1500, event: 'buyLivesUnlimit', unlimited: 18_000 },
} satisfies Record<string, Trade>;

export type Goods = keyof typeof TRADES;
export const GOODS: Readonly<Record<Goods, Trade>> = TRADES;

/** The last levels at which each start booster is locked. */
const LVL_OPEN_BUST = [11, 19, 23];

export const isOpen = (kind: number, level: number): boolean => level > LVL_OPEN_BUST[kind]!;

/** The start booster that opens with this level, if the player has none of it yet. */
export function boosterUnlocked(level: number, owned: readonly number[]): number | undefined {
  const kind = LVL_OPEN_BUST.indexOf(level - 1);
  return kind >= 0 && owned[kind] === 0 ? kind : undefined;
}
