// The web counter that some networks bring into their pages: the makers see there how far players get.
import { attempt } from './attempt.ts';

type Counter = (number: number, what: 'reachGoal', goal: string, details?: object) => void;

/** Without its number there is none. */
export function reachGoal(number: string | undefined, goal: string, details?: object): void {
  const { ym } = globalThis as { ym?: Counter };
  if (number) attempt(() => ym?.(Number(number), 'reachGoal', goal, details));
}
