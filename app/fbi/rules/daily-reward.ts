// The daily reward: six rewards in turn, one a day, then the first again. A missed day takes nothing away.

export interface DailyReward {
  /** When the last reward was taken, in Unix seconds; 0 for never. */
  lastTime: number;
  /** Number of the next reward, 1 to 6. */
  day: number;
}

export const DAILY_COINS = [5, 15, 30, 50, 100, 200];
const DAY = 86_400;

export const isRewardDue = ({ lastTime }: DailyReward, now: number): boolean =>
  lastTime === 0 || lastTime + DAY <= now;

/** Returns today's coins, and moves on to the next reward. */
export function takeReward(reward: DailyReward, now: number): number {
  const coins = DAILY_COINS[reward.day - 1]!;
  reward.lastTime = now;
  reward.day = (reward.day % DAILY_COINS.length) + 1;
  return coins;
}
