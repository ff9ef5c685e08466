// Three upgrade lines for each ship, five grades each.

export type Line = 'grade1' | 'grade2' | 'grade3';

const BEST = 5;

/** What the next grade costs; nothing is better than the fifth. */
export const nextPrice = (grade: number): number | null => (grade < BEST ? 100 * (grade + 1) : null);
