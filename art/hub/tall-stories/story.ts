// A tall story: one picture that explains itself without a word, and is true or is not.
import type { Draw } from '../../kit/sheet.ts';

export type Story = Draw<[]>;

/** By their numbers. */
export interface Stories {
  real: Record<number, Story>;
  fake: Record<number, Story>;
}
