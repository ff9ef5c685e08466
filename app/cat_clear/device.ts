// The leaderboard of the device. There is none yet: its list stays empty, and it takes scores without a word.

export interface ScoreLine {
  name: string;
  /** Address of a picture. */
  photo: string;
  money: number;
}

export const DeviceAPI = {
  highScoresInfo: [] as readonly ScoreLine[],
  /** The player's place. */
  fbiRank: 0,
  fbiUpdateAsync(_score: number): void {},
  fbiSetScoreAsync(_score: number): void {},
};
