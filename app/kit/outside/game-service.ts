// The phone's own game service: its lists of the best and its praise, once the player has signed in to it.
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

/** Nothing happens without the service, without its id for the thing, or to players who have not signed in. */
export const withGameService = (
  id: string | undefined,
  act: (service: GameService, id: string) => void,
): void =>
  attempt(() => {
    const games = service();
    if (id) games?.isSignedIn(({ isSignedIn }) => isSignedIn && act(games, id));
  });
