// The leaderboard of a social network. Its icon stays hidden where there is none.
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
