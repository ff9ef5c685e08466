// The phone's own list of the best.
import { withGameService } from '../../kit/outside/game-service.ts';
import { settings } from '../../kit/outside/settings.ts';

export const submitScore = (score: number): void =>
  withGameService(settings.leaderboards.brainTeaser, (games, leaderboardId) =>
    games.submitScore({ score, leaderboardId }),
  );
