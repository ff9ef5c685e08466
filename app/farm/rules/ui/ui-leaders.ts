// The icon of a social network's leaderboard, hidden where there is no leaderboard.
import { shown } from '../module.ts';

export class UiLeaders extends shown('Leader', ({ ui }) => ui.uiLeaders) {
  readonly state = { active: true };

  addCurrentLeaders(): void {
    if (!this.game.ports.social.hasLeaderboard) this.iconHide();
  }

  actionIconTap(): void {
    this.game.ports.social.showLeaderBoardBox(this.game.ui.uiLevels.state.points);
    this.game.audio.playSound('leaderTap');
  }
}
