// Celebrates a new level. Its reward waits in the list of levels, which opens next.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from './farm-panel.ts';

/** Milliseconds until the news is shared: by then the player has seen the level's reward. */
const SHARES_AFTER = 4000;

export class PopupLevels extends withShowAndHide('Level', ({ popup }) => popup.popupLevels) {
  readonly state = {
    active: true,
    /** True if the news of the level will be shared with a social network. */
    check: true,
  };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'levelNew',
    closeButton: 'none',
    rest: 1200,
    hide: () => this.hideLevel(),
  });

  /** Hides the choice to share where no network takes such news. */
  preparePopupLevels(): void {
    if (this.game.ports.social.sharesLevels) return;
    this.state.check = false;
    this.view.checkMarkOff();
    this.view.hideCheckGroup();
  }

  actionTapCheck(): void {
    this.state.check = !this.state.check;
    if (this.state.check) this.view.checkMarkOn();
    else this.view.checkMarkOff();
  }

  showLevelPopup(level: number): void {
    this.view.changeLevel(level);
    // While one level is celebrated, another may follow: then only the number changes.
    if (!this.state.active) this.panel.open(() => this.showLevel());
  }

  actionTapOk(): void {
    if (!this.state.active) return;
    this.panel.close({ rest: 'until lifted' });
    const { ports, ui } = this.game;
    ports.timers.after(500, () => ui.uiLevels.openLevelPopup());
    if (!this.state.check) return;
    const { level } = ui.uiLevels.state;
    ports.timers.after(SHARES_AFTER, () => {
      const total = ui.uiIndicators.state.profitPerSec.short;
      ports.social.sharePost({ kind: 'level', level, total });
    });
  }
}
