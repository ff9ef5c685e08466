// The phone's own game service, with leaderboards and achievements for players who have signed in to it.
import { attempt } from './attempt.ts';

interface GameService {
  auth(): void;
  isSignedIn(listener: (reply: { isSignedIn: boolean }) => void): void;
  submitScore(entry: { score: number; leaderboardId: string }): void;
  showLeaderboard(list: { leaderboardId: string }): void;
  unlockAchievement(praise: { achievementId: string }): void;
}

const service = () => (window.plugins as { playGamesServices?: GameService } | undefined)?.playGamesServices;

export const signIn = (): void => attempt(() => service()?.auth());

/**
 * Calls `act` with the service, unless the phone has none or `id` is empty. For a player who hasn't signed in,
 * calls `otherwise` instead.
 */
export const withGameService = (
  id: string | undefined,
  act: (service: GameService, id: string) => void,
  otherwise = () => {},
): void =>
  attempt(() => {
    const games = service();
    if (id) games?.isSignedIn(({ isSignedIn }) => (isSignedIn ? act(games, id) : otherwise()));
  });
