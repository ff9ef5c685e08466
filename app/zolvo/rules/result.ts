// What a flight has earned, and how the result panel counts it over into coins.

export interface Tally {
  score: number;
  /** Coins from the crystals that were caught. */
  points: number;
  asteroidsDestroyed: number;
  secInGame: number;
}

/** One coin for each point, one for each asteroid. */
export const coinsOf = ({ points, asteroidsDestroyed }: Tally): number => points + asteroidsDestroyed;

/** Milliseconds for each coin: many are counted faster. */
const pace = (count: number): number => (count < 100 ? 50 : 20);

/** What the panel shows this long after it opened. First the points turn into coins, then the asteroids. */
export function countedOver({ points, asteroidsDestroyed }: Tally, milliseconds: number) {
  const first = Math.min(points, Math.floor(milliseconds / pace(points)));
  const left = Math.max(0, milliseconds - points * pace(points));
  const then = Math.min(asteroidsDestroyed, Math.floor(left / pace(asteroidsDestroyed)));
  return { coins: first + then, points: points - first, asteroidsDestroyed: asteroidsDestroyed - then };
}

/** Minutes and seconds, two digits each. */
export function formatTime(seconds: number): string {
  const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0').slice(-2);
  return `${twoDigits(seconds / 60)}:${twoDigits(seconds % 60)}`;
}
