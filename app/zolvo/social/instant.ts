// The leaderboard of the shooter as an instant game on Facebook. It needs Facebook's kit on the page.
import { attempt } from '../../kit/outside/attempt.ts';
import { withTimeout } from '../../kit/outside/timeout.ts';

/** A line in `ScoresFrame`. */
export interface ScoreLine {
  name: string;
  /** Address of a picture. */
  photo: string;
  money: number;
}

interface Entry {
  getRank(): number;
  getScore(): number;
  getPlayer(): { getName(): string; getPhoto(): string };
}

interface Leaderboard {
  /** Null before the player's first score. */
  getPlayerEntryAsync(): Promise<Entry | null>;
  getEntriesAsync(): Promise<Entry[]>;
  setScoreAsync(score: number): Promise<unknown>;
}

async function leaderboard(): Promise<Leaderboard> {
  const kit = (globalThis as { FBInstant?: { getLeaderboardAsync(name: string): Promise<Leaderboard> } })
    .FBInstant;
  if (!kit) throw new Error('FBInstant not found');
  return withTimeout('Facebook', kit.getLeaderboardAsync('Global'));
}

export const DeviceAPI = {
  highScoresInfo: [] as readonly ScoreLine[],
  /** The player's own rank, as text. */
  fbiRank: '0',

  async fbiGetScoreAsync(): Promise<void> {
    const board = await leaderboard();
    const own = await withTimeout('Facebook', board.getPlayerEntryAsync());
    DeviceAPI.fbiRank = String(own?.getRank() ?? 0);
    DeviceAPI.highScoresInfo = (await withTimeout('Facebook', board.getEntriesAsync())).map((entry) => {
      const player = entry.getPlayer();
      return { name: player.getName(), photo: player.getPhoto(), money: entry.getScore() };
    });
  },

  fbiSetScoreAsync(score: number): void {
    attempt(async () => (await leaderboard()).setScoreAsync(score));
  },
};
