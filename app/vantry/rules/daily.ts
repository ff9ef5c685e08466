// The ladder of daily rewards: ten days, each counted once 24 hours have passed since the last.

export interface Ladder {
  /** The last counted visit, in Unix seconds. */
  questDate: number;
  /** The day last counted, from 1 on. */
  questCount: number;
}

const A_DAY = 86400;
const LAST_DAY = 10;

/** What each day gives: a level for the bank or a business, in the end another host. */
export const REWARDS = [
  'bank',
  'rest',
  'mall',
  'club',
  'hotel',
  'airport',
  'factory',
  'oil',
  'host2',
  'host3',
] as const;

/** The ladder after a visit at `now`, and whether the visit is rewarded. After two days away it restarts. */
export function visit(
  { questDate, questCount }: Partial<Ladder>,
  now: number,
): Ladder & { rewarded: boolean } {
  if (questCount === undefined) return { questDate: now, questCount: 1, rewarded: true };
  const away = now - (questDate ?? now);
  if (away < A_DAY) return { questDate: questDate ?? now, questCount, rewarded: false };
  return { questDate: now, questCount: away < 2 * A_DAY ? questCount + 1 : 1, rewarded: true };
}

/** The day to store once a day's reward is paid. After the last day this is 1, so that day 2 comes next. */
export const afterReward = (day: number): number => (day < LAST_DAY ? day : 1);
