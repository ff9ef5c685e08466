// Three upgrade lines for each ship, five grades each.

export type Line = 'grade1' | 'grade2' | 'grade3';

const BEST = 5;

/** The price of the next grade, in coins. Null after the fifth grade, which is the best. */
export const nextPrice = (grade: number): number | null => (grade < BEST ? 100 * (grade + 1) : null);
