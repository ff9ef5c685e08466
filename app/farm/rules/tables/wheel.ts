// The prizes of the wheel of fortune, and what it costs.

export const PRIZES = ['time', 'key', 'diamond', 'coin', 'moretime'] as const;

export type Prize = (typeof PRIZES)[number];

export const prizeOrNone = (stored: unknown): Prize | null =>
  PRIZES.find((prize) => prize === stored) ?? null;

/** Price of a spin when no attempt is left, in gems. */
export const SPIN_PRICE = 5;
