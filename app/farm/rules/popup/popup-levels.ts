// A new level is celebrated. What it brings waits in the list of levels, which opens next.
import { shown } from '../module.ts';
import { Panel } from './panel.ts';

export class PopupLevels extends shown('Level', ({ popup }) => popup.popupLevels) {
  readonly state = {
    active: true,
    /** The news is shared with a social network. */
    check: true,
  };
  private readonly panel = new Panel(this.game, {
    sound: 'levelNew',
    closeButton: 'none',
    rest: 1200,
    hide: () => this.hideLevel(),
  });

  /** There is no network to share it with. */
  preparePopupLevels(): void {
    this.state.check = false;
    this.view.checkMarkOff();
    this.view.hideCheckGroup();
  }

  showLevelPopup(level: number): void {
    this.view.changeLevel(level);
    this.panel.open(() => this.showLevel());
  }

  actionTapOk(): void {
    if (!this.state.active) return;
    this.panel.close({ rest: 'until lifted' });
    this.game.ports.timers.after(500, () => this.game.ui.uiLevels.openLevelPopup());
  }
}
