// The phone's own list of the best, where its game service is there and the player has signed in.
import { attempt } from '../../kit/outside/attempt.ts';
import { settings } from '../../kit/outside/settings.ts';

interface GameService {
  auth(): void;
  isSignedIn(listener: (reply: { isSignedIn: boolean }) => void): void;
  submitScore(entry: { score: number; leaderboardId: string }): void;
  showLeaderboard(list: { leaderboardId: string }): void;
}

const service = () => (window.plugins as { playGamesServices?: GameService } | undefined)?.playGamesServices;

const signedIn = (act: (service: GameService, leaderboardId: string) => void): void =>
  attempt(() => {
    const leaderboardId = settings.leaderboards.brainTeaser;
    const games = service();
    if (leaderboardId) games?.isSignedIn(({ isSignedIn }) => isSignedIn && act(games, leaderboardId));
  });

export const signIn = (): void => attempt(() => service()?.auth());

export const submitScore = (score: number): void =>
  signedIn((games, leaderboardId) => games.submitScore({ score, leaderboardId }));
