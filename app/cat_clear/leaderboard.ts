// Stands in for a leaderboard on the device, which doesn't exist yet: it is empty, and keeps no scores.

export interface ScoreLine {
  name: string;
  /** Address of a picture. */
  photo: string;
  money: number;
}

export const DeviceAPI = {
  highScoresInfo: [] as readonly ScoreLine[],
  /** The player's place in the leaderboard. */
  fbiRank: 0,
  fbiUpdateAsync(_score: number): void {},
  fbiSetScoreAsync(_score: number): void {},
};
