// Sends the player's score to the leaderboard of the phone's own game service.
import { withGameService } from '../../kit/outside/game-service.ts';
import { settings } from '../../kit/outside/settings.ts';

export const submitScore = (score: number): void =>
  withGameService(settings.leaderboards.brainTeaser, (games, leaderboardId) =>
    games.submitScore({ score, leaderboardId }),
  );
