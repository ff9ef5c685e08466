// A present a day, six in a row, and then from the first again. Missed days take nothing away.

export interface DailyReward {
  /** When the last one was taken, in whole seconds; 0 for never. */
  lastTime: number;
  /** The next present, 1 to 6. */
  day: number;
}

export const DAILY_COINS = [5, 15, 30, 50, 100, 200];
const DAY = 86_400;

export const isRewardDue = ({ lastTime }: DailyReward, now: number): boolean =>
  lastTime === 0 || lastTime + DAY <= now;

/** Gives today's coins, and waits for tomorrow. */
export function takeReward(reward: DailyReward, now: number): number {
  const coins = DAILY_COINS[reward.day - 1]!;
  reward.lastTime = now;
  reward.day = (reward.day % DAILY_COINS.length) + 1;
  return coins;
}
