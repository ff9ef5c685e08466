// The icon of a social network's leaderboard, hidden where there is no leaderboard.
import { withShowAndHide } from '../module.ts';

export class UiLeaders extends withShowAndHide('Leader', ({ ui }) => ui.uiLeaders) {
  readonly state = { active: true };

  addCurrentLeaders(): void {
    if (!this.game.ports.social.hasLeaderboard) this.iconHide();
  }

  actionIconTap(): void {
    this.game.ports.social.showLeaderBoardBox(this.game.ui.uiLevels.state.points);
    this.game.audio.playSound('leaderTap');
  }
}
