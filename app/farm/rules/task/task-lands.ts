// Introduces the daily tasks, once.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';

export class TaskLands extends withShowAndHide('TaskLand', ({ task }) => task.taskLands) {
  /** `unblock`: true once the player has seen the introduction. */
  readonly state = { ...this.game.saved.task.taskLands, active: true };
  private readonly panel = new FarmPanel(this.game, {
    sound: 'taskLands',
    blackout: false,
    closeButton: 'none',
    rest: 1000,
    hide: () => this.game.task.hideTask(),
  });

  open(): void {
    this.state.unblock = true;
    this.panel.open(() => {
      this.showTaskLand();
      this.game.task.taskPatterns.showTaskPattern();
    });
  }

  /** Closes the introduction and opens the tasks. */
  actionCloseTaskLandsPopup(): void {
    const { uiTasks } = this.game.ui;
    if (!this.state.active) return;
    this.panel.giveWay(2000);
    uiTasks.checkCompletedAims();
    uiTasks.openTaskPopup('taskLandsClose');
  }
}
