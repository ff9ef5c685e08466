// What the wheel of fortune stops at.

export const PRIZES = ['time', 'key', 'diamond', 'coin', 'moretime'] as const;

export type Prize = (typeof PRIZES)[number];

export const prizeOrNone = (stored: unknown): Prize | null =>
  PRIZES.find((prize) => prize === stored) ?? null;
