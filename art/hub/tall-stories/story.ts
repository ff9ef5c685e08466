// A tall story: one picture that explains itself without a word. The player tells whether it is true.
import type { Draw } from '../../kit/sheet.ts';

export type Story = Draw<[]>;

/** True and untrue stories by their numbers. */
export interface Stories {
  real: Record<number, Story>;
  fake: Record<number, Story>;
}
