// The leaderboard of instant games, where the game runs as one.

interface Entry {
  getRank(): number;
  getScore(): number;
  getPlayer(): { getName(): string; getPhoto(): string };
}

interface Leaderboard {
  getPlayerEntryAsync(): Promise<Entry | null>;
  getEntriesAsync(): Promise<Entry[]>;
  setScoreAsync(score: number): Promise<Entry>;
}

export interface InstantGames {
  getLeaderboardAsync(name: string): Promise<Leaderboard>;
}

export interface ScoreLine {
  name: string;
  photo: string;
  money: number;
}

const leaderboard = async (): Promise<Leaderboard | undefined> =>
  (globalThis as { FBInstant?: InstantGames }).FBInstant?.getLeaderboardAsync('Global');

export const DeviceAPI = {
  highScoresInfo: [] as ScoreLine[],
  /** The player's place, once it is known. */
  fbiRank: 0 as number | string,

  async fbiGetScoreAsync(): Promise<void> {
    DeviceAPI.highScoresInfo = [];
    const board = await leaderboard();
    const own = await board?.getPlayerEntryAsync();
    if (own) DeviceAPI.fbiRank = String(own.getRank());
    for (const entry of (await board?.getEntriesAsync()) ?? []) {
      const player = entry.getPlayer();
      DeviceAPI.highScoresInfo.push({
        name: player.getName(),
        photo: player.getPhoto(),
        money: entry.getScore(),
      });
    }
  },

  async fbiSetScoreAsync(score: number): Promise<void> {
    await (await leaderboard())?.setScoreAsync(score);
  },
};
