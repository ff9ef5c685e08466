// The card status of a kind: the more cards of it the player has, the more it earns once it is planted.

/** In the order in which a kind reaches them. "block": the player has no card of it yet. */
export const CARD_STATUSES = ['block', 'green', 'bronze', 'silver', 'gold', 'platinum'] as const;

export type CardStatus = (typeof CARD_STATUSES)[number];

interface Band {
  /** Number of cards, both ends included. */
  from: number;
  to: number;
  multiplier: number;
  status: CardStatus;
}

const bands: [from: number, multiplier: number, status: CardStatus][] = [
  [0, 0, 'block'],
  [1, 1, 'green'],
  [6, 2, 'bronze'],
  [16, 6, 'silver'],
  [31, 26, 'gold'],
  [61, 201, 'platinum'],
  [121, 801, 'platinum'],
  [241, 1401, 'platinum'],
  [491, 2001, 'platinum'],
  [991, 2601, 'platinum'],
  [10990, 1000001, 'platinum'],
];

const MOST = 1000000;

export const CardStatusTable: readonly Band[] = bands.map(([from, multiplier, status], place) => ({
  from,
  to: (bands[place + 1]?.[0] ?? MOST + 1) - 1,
  multiplier,
  status,
}));

/** Returns what so many cards bring. The last band stays full, however many cards follow. */
export function recount(cards: number): { multiplier: number; part: string; status: CardStatus } {
  const { from, to, multiplier, status } = CardStatusTable.filter((band) => band.from <= cards).at(-1)!;
  const length = to + 1 - from;
  return { multiplier, part: `${Math.min(cards - from, length)}/${length}`, status };
}
