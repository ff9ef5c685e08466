// Reports how far players get to the web counter that some networks bring into their pages.
import { attempt } from './attempt.ts';

type Counter = (number: number, what: 'reachGoal', goal: string, details?: object) => void;

/** Reports a goal that the player has reached. Does nothing if the counter has no number. */
export function reachGoal(number: string | undefined, goal: string, details?: object): void {
  const { ym } = globalThis as { ym?: Counter };
  if (number) attempt(() => ym?.(Number(number), 'reachGoal', goal, details));
}
