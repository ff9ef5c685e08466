// The prizes of the wheel of fortune.

export const PRIZES = ['time', 'key', 'diamond', 'coin', 'moretime'] as const;

export type Prize = (typeof PRIZES)[number];

export const prizeOrNone = (stored: unknown): Prize | null =>
  PRIZES.find((prize) => prize === stored) ?? null;
